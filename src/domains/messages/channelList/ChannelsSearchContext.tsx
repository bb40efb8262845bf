/*
 * Shares one search text with everything below the provider. The state lives in the provider, and
 * setting an empty text also dismisses the keyboard.
 */
import { createContext, use, type PropsWithChildren } from 'react';
import { useSearchText, type SearchText } from '#/core/search/useSearchText';
import { keyboard } from '#/platform/keyboard';

const SettleMs = 300;

function useChannelsSearch() {
  const search = useSearchText(SettleMs);

  function setSearchValue(text: string) {
    if (!text) keyboard.dismiss();
    search.setSearchValue(text);
  }
  return { ...search, setSearchValue };
}

const ChannelsSearchContext = createContext<SearchText | undefined>(undefined);

export function ChannelsSearchContextProvider({ children }: PropsWithChildren) {
  return <ChannelsSearchContext value={useChannelsSearch()}>{children}</ChannelsSearchContext>;
}

export function useChannelsSearchContext() {
  const search = use(ChannelsSearchContext);
  // The context's default is undefined, so a component outside the provider fails at once instead
  // of searching without effect.
  if (!search)
    throw new Error('"useChannelsSearchContext" should be used inside a "ChannelsSearchContextProvider"');
  return search;
}
