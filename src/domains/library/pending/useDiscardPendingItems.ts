import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { openConfirmBottomSheet } from '#/designsystem';
import { EventIds } from '#/foundation/logging';
import { createStore } from '#/foundation/store';
import { logErrorOrWarnIfNetworkIssue } from '#/identity';
import { libraryUploadsStore } from '../upload/libraryUploadsStore';
import { stopUpload } from '../upload/stopUpload';
import { getConfirmationBottomSheetCopy } from './getConfirmationBottomSheetCopy';
import { hasFailed, isRunning, type CancellableItem } from './mapRequiredPendingItemsData';
import { DiscardLibraryPendingItemsMutation } from './pendingItems.generated';
import { readPendingItems, refetchPendingItems } from './pendingItemsFeed';
import { useLibraryPendingItemsQueryData } from './useLibraryPendingItemsQueryData';

/** Whether a request runs, by its list of ids. */
const [discardsStore, useDiscards] = createStore<Record<string, boolean>>('pendingDiscardsStore', {});

/** An empty list asks the service to discard everything. */
async function discard(client: ApolloClient, ids: string[]) {
  const key = ids.join();
  if (discardsStore.getState()[key]) return;
  discardsStore.set('start', { [key]: true });
  (ids.length > 0 ? ids : [...libraryUploadsStore.getState().uploadFiles.keys()]).forEach(stopUpload);
  try {
    await client.mutate({ mutation: DiscardLibraryPendingItemsMutation, variables: { ids } });
    await refetchPendingItems(client);
  } catch (error) {
    logErrorOrWarnIfNetworkIssue(
      'Failed to discard pending items',
      EventIds.PendingItemsCancelUploadFailed,
      error,
    );
  } finally {
    discardsStore.set('end', { [key]: false });
  }
}

/** "All" means what the user sees: an upload that another device is sending must survive. */
async function discardShown(client: ApolloClient, shown: CancellableItem[]) {
  const shownIds = shown.map(({ id }) => id);
  const hidesRunningItem = readPendingItems(client)?.some(
    (item) => isRunning(item) && !shownIds.includes(item.id),
  );
  if (shownIds.length > 0) await discard(client, hidesRunningItem ? shownIds : []);
}

export function useDiscardPendingItems() {
  const client = useApolloClient();
  const { getLibraryPendingItemsFromCache } = useLibraryPendingItemsQueryData();
  const isDiscarding = useDiscards((running) => Object.values(running).includes(true));

  const discardPendingItem = (item: CancellableItem) => async () => {
    const discardItem = () => discard(client, [item.id]);
    if (hasFailed(item)) return discardItem();
    openConfirmBottomSheet({
      ...getConfirmationBottomSheetCopy(item),
      submitButton: { text: 'Yes', onPress: discardItem },
      cancelButton: { text: 'No' },
    });
  };

  async function discardAllPendingItems() {
    const discardAll = () => discardShown(client, getLibraryPendingItemsFromCache().itemsInProgress);
    if (!getLibraryPendingItemsFromCache().hasItemsInProgress) return discardAll();
    openConfirmBottomSheet({
      title: 'Cancel all progress',
      text: 'You are about to cancel the multiple progress. This cannot be undone.',
      submitButton: { text: 'Cancel all progress', onPress: discardAll },
      cancelButton: { text: 'Back' },
    });
  }

  return { discardPendingItem, discardAllPendingItems, isDiscarding };
}
