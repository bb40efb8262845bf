import { useEffect, useState, useSyncExternalStore } from 'react';
import { animateViewsOnNextLayout } from '#/core/rows';
import { joinRefetchStore, registerRefetch } from '../channelSheets/join/joinChannelBottomSheetStore';
import type { ChatClient } from '../client/types';
import { useChatEvent } from '../connection';
import type { ListKind } from './channelFilter';
import { useChannelsSearchContext } from './ChannelsSearchContext';
import { createChannelList } from './createChannelList';

export function useChannelList(client: ChatClient, show: ListKind) {
  const search = useChannelsSearchContext();
  const { searchValue, debouncedSearchValue = '' } = search;
  const [list] = useState(() => createChannelList(client, show));
  const { answeredText, ...state } = useSyncExternalStore(list.subscribe, list.getState);

  useEffect(() => list.follow(), [list]);
  useEffect(() => void list.search(debouncedSearchValue), [list, debouncedSearchValue]);
  useEffect(() => registerRefetch({ refetchChannelsList: list.refreshList }), [list]);
  useChatEvent('channel.hidden', animateViewsOnNextLayout);
  useChatEvent('channel.visible', animateViewsOnNextLayout);

  async function onRefresh() {
    await list.refreshList();
    if (show === 'channels') await joinRefetchStore.getState().refetchChannelRecommendations?.();
  }

  return {
    ...state,
    answeredText,
    show,
    search,
    isSearching: !!searchValue && searchValue !== answeredText,
    /** The rows are those of a search, also for a moment after its text has been cleared. */
    isFiltered: !!answeredText,
    loadNextPage: list.loadNextPage,
    reloadList: list.reloadList,
    onRefresh,
  };
}

export type ChannelListViewState = ReturnType<typeof useChannelList>;
