import { useEffect, useState } from 'react';

const SettleMs = 400;

/** `searchInput` follows the typed text once that has come to rest, and at once when it is cleared. */
export function useSearchText(defaultValue = '') {
  const [text, setText] = useState(defaultValue);
  const [searchInput, setSearchInput] = useState(defaultValue);

  useEffect(() => {
    const timer = setTimeout(() => setSearchInput(text), SettleMs);
    return () => clearTimeout(timer);
  }, [text]);

  function clear() {
    setText('');
    setSearchInput('');
  }

  return { text, setText, searchInput, clear };
}

export type SearchText = ReturnType<typeof useSearchText>;
