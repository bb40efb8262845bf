/*
 * Loads the pending items from the network and combines them with the uploads known on this
 * device. While the combined list has work in progress it polls every ten seconds, and it stops
 * when that work ends or the component unmounts. Two successive answers are compared to ask for
 * more library items and to recount folders.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { appEvents } from '#/foundation/events';
import { LibraryInternalEvent } from '../events';
import { useUploadFilesFromLibraryUploadsStore } from '../upload/libraryUploadsStore';
import { mapRequiredPendingItemsData, type PendingItem } from './mapRequiredPendingItemsData';
import { LibraryPendingItemsQuery } from '../cache/pendingItems.generated';
import { refetchPendingItems } from '../cache/pendingItemsFeed';
import { useRecountFolders } from './useRecountFolders';

const PollIntervalMs = 10_000;

function useFetchMoreLibraryItemsOnPendingItemChange(previous?: PendingItem[], current?: PendingItem[]) {
  useEffect(() => {
    // Compared by content, order included, so an equal answer in a new array emits nothing. The
    // first answer has no predecessor and is passed over, as is a list that has become empty.
    if (previous && current?.length && JSON.stringify(previous) !== JSON.stringify(current)) {
      appEvents.emit(LibraryInternalEvent.FetchMore);
    }
  }, [previous, current]);
}

export function useLibraryPendingItemsQuery() {
  const { client, data, previousData, loading, startPolling, stopPolling } = useQuery(
    LibraryPendingItemsQuery,
    {
      fetchPolicy: 'network-only',
      notifyOnNetworkStatusChange: false,
      // An answer that is already on its way may be older than the change that asks for a new one.
      context: { queryDeduplication: false },
    },
  );
  const items = data?.libraryPendingItems?.items;
  const { uploadFiles } = useUploadFilesFromLibraryUploadsStore();
  const pending = mapRequiredPendingItemsData(items, uploadFiles);
  const { hasItemsInProgress } = pending;

  useFetchMoreLibraryItemsOnPendingItemChange(previousData?.libraryPendingItems?.items, items);
  useRecountFolders(client, previousData?.libraryPendingItems?.items, items);

  useEffect(() => {
    if (!hasItemsInProgress) return undefined;
    startPolling(PollIntervalMs);
    // As the effect's cleanup this runs when the flag turns false and on unmount, so no poll
    // outlives its reason.
    return stopPolling;
  }, [hasItemsInProgress, startPolling, stopPolling]);

  async function refetch() {
    await refetchPendingItems(client);
  }
  // Loading counts just until there is data, so a later refetch does not bring the loading state
  // back.
  return { ...pending, isPendingItemsLoading: loading && !data, refetch };
}
