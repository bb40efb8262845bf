import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ListRef } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';

type Refresh = { refreshTimestamp: number | undefined; refresh: () => void; isRefreshing: boolean };

/** A press on the list's tab shows its top. So does a push notification's new time stamp, with a refresh. */
export function useListRef({ refreshTimestamp, refresh, isRefreshing }: Refresh) {
  const listRef = useRef<ListRef<LibraryItemFragment>>(null);
  const isHeadingForTop = useRef(false);
  useScrollToTop(listRef);

  // The fresh rows stop a scroll that is under way, because the list holds the rows in view still.
  useEffect(() => {
    if (isRefreshing || !isHeadingForTop.current) return;
    isHeadingForTop.current = false;
    listRef.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isRefreshing]);

  const showNewest = useEffectEvent(() => {
    isHeadingForTop.current = true;
    refresh();
    listRef.current?.scrollToOffset({ offset: 0, animated: true });
  });
  useEffect(() => {
    if (refreshTimestamp) showNewest();
  }, [refreshTimestamp]);

  return listRef;
}
