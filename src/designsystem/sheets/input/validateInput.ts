export type InputRules = {
  isOptional?: boolean;
  maxLength?: number;
  /** A value that is not empty must match one of these. */
  regExpList?: readonly RegExp[];
  validationErrorMessage?: string;
};

export function validateInput(text: string, rules: InputRules) {
  const { isOptional, maxLength = 255, regExpList, validationErrorMessage = 'Value is required' } = rules;
  if (text.length > maxLength) return `${maxLength} characters maximum`;
  if (!text.trim()) return isOptional ? undefined : validationErrorMessage;
  // `search`, because `test` remembers its position in a global pattern and then fails every other time.
  const fitsPatterns = !regExpList?.length || regExpList.some((pattern) => text.search(pattern) >= 0);
  return fitsPatterns ? undefined : validationErrorMessage;
}
