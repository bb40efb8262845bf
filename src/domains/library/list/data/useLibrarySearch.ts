import { useSearchText } from '#/core/search/useSearchText';
import { keyboard } from '#/platform/keyboard';

const TypingPauseMs = 300;

/** An emptied field counts at once. */
export function useLibrarySearch() {
  const { text, setText, searchPattern, clear } = useSearchText(TypingPauseMs);

  function clearSearchValue() {
    keyboard.dismiss();
    clear();
  }
  return {
    searchValue: text,
    debouncedSearchValue: searchPattern,
    setSearchValue: (value: string) => (value ? setText(value) : clear()),
    clearSearchValue,
  };
}
