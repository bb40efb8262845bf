import { createContext, use, type PropsWithChildren } from 'react';
import { useSearchText } from '#/core/search/useSearchText';
import { keyboard } from '#/platform/keyboard';

const SettleMs = 300;

function useChannelsSearch() {
  const { text: searchValue, setText, searchInput: debouncedSearchValue } = useSearchText(SettleMs);

  function setSearchValue(text: string) {
    if (searchValue && !text) keyboard.dismiss();
    setText(text);
  }

  return {
    searchValue,
    debouncedSearchValue,
    setSearchValue,
    clearSearchInputAndFilters: () => setSearchValue(''),
  };
}

export type ChannelsSearch = ReturnType<typeof useChannelsSearch>;

const ChannelsSearchContext = createContext<ChannelsSearch | undefined>(undefined);

export function ChannelsSearchContextProvider({ children }: PropsWithChildren) {
  return <ChannelsSearchContext value={useChannelsSearch()}>{children}</ChannelsSearchContext>;
}

export function useChannelsSearchContext() {
  const search = use(ChannelsSearchContext);
  if (!search)
    throw new Error('"useChannelsSearchContext" should be used inside a "ChannelsSearchContextProvider"');
  return search;
}
