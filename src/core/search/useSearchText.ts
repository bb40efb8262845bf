import { useEffect, useState } from 'react';

/** What a search field takes, and what its list searches for. */
export function useSearchText(pauseMs: number, defaultValue = '') {
  const [searchValue, setText] = useState(defaultValue);
  const [pattern, setPattern] = useState(defaultValue);
  const [touches, setTouches] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setPattern(searchValue), pauseMs);
    return () => clearTimeout(timer);
  }, [searchValue, touches, pauseMs]);

  function setSearchValue(text: string) {
    setText(text);
    if (!text) setPattern(text);
  }

  /** For the view around the results: they must not give way to the next ones under a finger that has just come down. */
  function onStartShouldSetResponderCapture() {
    if (searchValue !== pattern) setTouches(touches + 1);
    return false;
  }

  return {
    searchValue,
    /** Follows once the typing has paused, and an emptied field at once. Absent while there is nothing to search for. */
    debouncedSearchValue: pattern || undefined,
    setSearchValue,
    clearSearchValue: () => setSearchValue(''),
    resultsProps: { onStartShouldSetResponderCapture },
  };
}

export type SearchText = ReturnType<typeof useSearchText>;
