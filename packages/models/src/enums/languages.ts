/**
 * Maps language names to their codes; the constant and the type share one name.
 */
export const Languages = {
  English: 'en',
  French: 'fr',
  German: 'de',
  Italian: 'it',
  Japanese: 'ja',
  Portuguese: 'pt',
  Spanish: 'es',
} as const;
/**
 * As a type, Languages is the union 'en' | 'fr' | 'de' and so on. It depends on `as const` above:
 * without that the codes would widen to string and any text would pass.
 */
export type Languages = (typeof Languages)[keyof typeof Languages];

export const DefaultLanguage = Languages.English;
