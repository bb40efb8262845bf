/*
 * Discards pending library items, one by one or together, and keeps in a shared store which
 * requests are running. Both actions end in the same function, which stops the local uploads,
 * sends the mutation and then refetches the list. Running work is asked about in a confirmation
 * sheet first, while failed items go at once.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { openConfirmBottomSheet } from '#/designsystem';
import { EventIds } from '#/foundation/logging';
import { createStore } from '#/foundation/store';
import { logErrorOrWarnIfNetworkIssue } from '#/identity';
import { stopUpload } from '../upload/stopUpload';
import { getConfirmationBottomSheetCopy } from './getConfirmationBottomSheetCopy';
import { hasFailed, type CancellableItem } from './mapRequiredPendingItemsData';
import { DiscardLibraryPendingItemsMutation } from '../cache/pendingItems.generated';
import { refetchPendingItems } from '../cache/pendingItemsFeed';
import { useLibraryPendingItemsQueryData } from './useLibraryPendingItemsQueryData';

/** Whether a request runs, by its list of ids. */
export const [discardsStore, useDiscards] = createStore<Record<string, boolean>>('pendingDiscardsStore', {});

/** An empty list is never sent: the service would discard everything, also what another device is sending. */
async function discard(client: ApolloClient, ids: string[]) {
  // The same ids in the same order give the same key, so a second press during the request does
  // nothing. Discarding 'a' and discarding 'a,b' have different keys and may overlap.
  const key = ids.join();
  if (ids.length === 0 || discardsStore.getState()[key]) return;
  discardsStore.set('start', { [key]: true });
  // Uploads are stopped before the request, and they stay stopped if it fails.
  ids.forEach(stopUpload);
  try {
    await client.mutate({ mutation: DiscardLibraryPendingItemsMutation, variables: { ids } });
    await refetchPendingItems(client);
  } catch (error) {
    // The error ends here, so callers see a resolved promise whether or not the items were
    // discarded.
    logErrorOrWarnIfNetworkIssue(
      'Failed to discard pending items',
      EventIds.PendingItemsCancelUploadFailed,
      error,
    );
  } finally {
    // Runs after a failure too; otherwise the key would stay taken and the same discard could not
    // be tried again.
    discardsStore.set('end', { [key]: false });
  }
}

export function useDiscardPendingItems() {
  const client = useApolloClient();
  const { getLibraryPendingItemsFromCache } = useLibraryPendingItemsQueryData();
  // A finished request leaves its key behind with false, so the values are looked at and not the
  // number of keys.
  const isDiscarding = useDiscards((running) => Object.values(running).includes(true));

  const discardPendingItem = (item: CancellableItem) => async () => {
    const discardItem = () => discard(client, [item.id]);
    // For a failed item the promise lasts until the discard is over. Otherwise it resolves as soon
    // as the sheet is open, before an answer is given.
    if (hasFailed(item)) return discardItem();
    openConfirmBottomSheet({
      ...getConfirmationBottomSheetCopy(item),
      submitButton: { text: 'Yes', onPress: discardItem },
      cancelButton: { text: 'No' },
    });
  };

  async function discardAllPendingItems() {
    // The ids are read when this runs, which may be well after the sheet opened, so the request
    // follows the list as it is at the confirming press.
    const discardAll = () =>
      discard(
        client,
        getLibraryPendingItemsFromCache().itemsInProgress.map(({ id }) => id),
      );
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
