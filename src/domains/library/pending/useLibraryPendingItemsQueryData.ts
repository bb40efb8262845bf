import { useApolloClient } from '@apollo/client/react';
import { libraryUploadsStore } from '../upload/libraryUploadsStore';
import { mapRequiredPendingItemsData } from './mapRequiredPendingItemsData';
import { readPendingItems } from '../cache/pendingItemsFeed';

/** For actions that need the list as it is when they run, not as it was when they were drawn. */
export function useLibraryPendingItemsQueryData() {
  const client = useApolloClient();
  return {
    getLibraryPendingItemsFromCache: () =>
      mapRequiredPendingItemsData(readPendingItems(client), libraryUploadsStore.getState().uploadFiles),
  };
}
