import { useEffect, useState } from 'react';

const SettleMs = 400;

/** `searchInput` follows the typed text once that has come to rest, and at once when it is cleared. */
export function useSearchText(defaultValue = '') {
  const [text, setText] = useState(defaultValue);
  const [searchInput, setSearchInput] = useState(defaultValue);
  const [touches, setTouches] = useState(0);

  useEffect(() => {
    const timer = setTimeout(() => setSearchInput(text), SettleMs);
    return () => clearTimeout(timer);
  }, [text, touches]);

  function clear() {
    setText('');
    setSearchInput('');
  }

  /** For the view around the results: they must not give way to the next ones under a finger that has just come down. */
  function onStartShouldSetResponderCapture() {
    if (text !== searchInput) setTouches(touches + 1);
    return false;
  }

  return { text, setText, searchInput, clear, resultsProps: { onStartShouldSetResponderCapture } };
}

export type SearchText = ReturnType<typeof useSearchText>;
