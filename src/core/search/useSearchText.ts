import { useEffect, useState } from 'react';

/** `searchInput` follows the typed `text` once the typing has paused, and at once on `clear`. */
export function useSearchText(pauseMs: number, defaultValue?: string) {
  const [text, setText] = useState(defaultValue);
  const [searchPattern, setPattern] = useState(defaultValue);
  const [touches, setTouches] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setPattern(text), pauseMs);
    return () => clearTimeout(timer);
  }, [text, touches, pauseMs]);

  function clear() {
    setText(undefined);
    setPattern(undefined);
  }

  /** For the view around the results: they must not give way to the next ones under a finger that has just come down. */
  function onStartShouldSetResponderCapture() {
    if (text !== searchPattern) setTouches(touches + 1);
    return false;
  }

  return {
    text: text ?? '',
    setText,
    searchInput: searchPattern ?? '',
    /** The same for a query: none at all before any typing and after a clearing. */
    searchPattern,
    clear,
    resultsProps: { onStartShouldSetResponderCapture },
  };
}

export type SearchText = ReturnType<typeof useSearchText>;
