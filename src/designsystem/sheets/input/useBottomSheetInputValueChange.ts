import { useState } from 'react';
import { validateInput, type InputRules } from './validateInput';

/** A field that nobody has touched shows no error. The first `defaultValue` that is not empty counts as typed. */
export function useBottomSheetInputValueChange(options: InputRules & { defaultValue?: string } = {}) {
  const { defaultValue } = options;
  const [text, handleInputChange] = useState(defaultValue || undefined);
  const [isInitialised, setInitialised] = useState(Boolean(defaultValue));
  if (defaultValue && !isInitialised) {
    setInitialised(true);
    handleInputChange(defaultValue);
  }

  const inputValue = text ?? '';
  const inputError = text === undefined ? undefined : validateInput(text, options);
  return { inputValue, inputError, handleInputChange: handleInputChange as (text: string) => void };
}
