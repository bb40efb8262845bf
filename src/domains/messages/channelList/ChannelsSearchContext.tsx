import { createContext, use, useEffect, useState, type PropsWithChildren } from 'react';
import { keyboard } from '#/platform/keyboard';

const SettleMs = 300;

function useChannelsSearch() {
  const [searchValue, setText] = useState('');
  const [debouncedSearchValue, setDebounced] = useState('');

  useEffect(() => {
    const timer = setTimeout(() => setDebounced(searchValue), SettleMs);
    return () => clearTimeout(timer);
  }, [searchValue]);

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
