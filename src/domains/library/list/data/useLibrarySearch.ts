import { useEffect, useState } from 'react';
import { keyboard } from '#/platform/keyboard';

const TypingPauseMs = 300;

/** A text counts once the typing pauses; an emptied field counts at once. */
export function useSearchText() {
  const [searchValue, setText] = useState('');
  const [debouncedSearchValue, setPattern] = useState<string>();

  useEffect(() => {
    if (!searchValue) return undefined;
    const timer = setTimeout(() => setPattern(searchValue), TypingPauseMs);
    return () => clearTimeout(timer);
  }, [searchValue]);

  function setSearchValue(text: string) {
    setText(text);
    if (!text) setPattern(undefined);
  }

  function clearSearchValue() {
    keyboard.dismiss();
    setSearchValue('');
  }
  return { searchValue, debouncedSearchValue, setSearchValue, clearSearchValue };
}
