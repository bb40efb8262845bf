/*
 * Holds the typed text and passes it on as debouncedSearchValue once it has stayed the same for
 * 500 ms.
 */
import { useEffect, useState } from 'react';

const TypingPauseMs = 500;

export function useSearchText() {
  const [text, setText] = useState<string>();
  const [debouncedSearchValue, setPattern] = useState<string>();

  useEffect(() => {
    const timer = setTimeout(() => setPattern(text), TypingPauseMs);
    // Each change cancels the running timer, so only the last text gets through.
    return () => clearTimeout(timer);
  }, [text]);

  return {
    searchValue: text ?? '',
    debouncedSearchValue,
    setSearchValue: (value: string) => setText(value),
    clearSearchValue: () => setText(undefined),
  };
}
