/** What the service takes as a name, for the field of a form. */
export const NameRules = {
  maxLength: { value: 255, message: '255 characters maximum' },
  validate: (name: string) => !!name.trim() || 'Name is required',
};
