/*
 * Gathers the pending items query, the discard actions and the sheet's visibility into one object
 * of state and actions for the tray and the sheet. Using it also starts two effects: the sheet is
 * dismissed once it is empty, and the master preview may open by itself for the items in progress.
 */
import { useEffect } from 'react';
import type { PendingItem } from './mapRequiredPendingItemsData';
import { openMasterPreview, useAutoOpenMasterPreview } from './openMasterPreview';
import {
  dismissPendingItemsBottomSheet,
  openPendingItemsBottomSheet,
  usePendingItemsBottomActionSheetStoreValues,
} from './pendingItemsBottomSheetStore';
import { useDiscardPendingItems } from './useDiscardPendingItems';
import { useLibraryPendingItemsQuery } from './useLibraryPendingItemsQuery';

/** Long enough to see that the list has become empty. */
const EmptySheetStaysMs = 500;

function useDismissSheetWhenEmpty(hasPendingItems: boolean, isVisible: boolean) {
  useEffect(() => {
    // Starts the timer just for a visible sheet with nothing in it. An item that arrives within
    // the 500 ms changes the dependencies, and the cleanup then cancels the dismissal.
    if (hasPendingItems || !isVisible) return undefined;
    const timer = setTimeout(() => void dismissPendingItemsBottomSheet(), EmptySheetStaysMs);
    return () => clearTimeout(timer);
  }, [hasPendingItems, isVisible]);
}

export function usePendingLibraryItemsStore() {
  // The list and refetch are taken out by name; whatever else the query hook returns goes into the
  // state as it is. A new field there therefore shows up here, and the mocks must follow.
  const { itemsInProgress, refetch, ...flags } = useLibraryPendingItemsQuery();
  const { discardPendingItem, discardAllPendingItems, isDiscarding } = useDiscardPendingItems();
  const { isVisible } = usePendingItemsBottomActionSheetStoreValues();
  useDismissSheetWhenEmpty(flags.hasPendingItems, isVisible);
  useAutoOpenMasterPreview(itemsInProgress);

  return {
    state: {
      ...flags,
      workInProgressItems: itemsInProgress,
      isBottomSheetVisible: isVisible,
      isCancelInProgress: isDiscarding,
      isCancelingAllInProgress: isDiscarding,
    },
    actions: {
      // Works as a toggle, by the visibility at the last render.
      onPendingItemProcessingTrayCTA: () =>
        isVisible ? dismissPendingItemsBottomSheet() : openPendingItemsBottomSheet(),
      dismissBottomSheet: dismissPendingItemsBottomSheet,
      refetch,
      cancelPendingItem: discardPendingItem,
      cancelAll: discardAllPendingItems,
      // Takes the row's item first and returns the press handler, so a list can bind it while
      // drawing.
      onRowPress:
        ({ item }: { item: PendingItem }) =>
        () =>
          openMasterPreview(item),
      // Its one caller passes asset ids, under which the service knows no pending item.
      cancelPendingItemsByIds: async (_ids: string[]) => {},
    },
  };
}

export type PendingLibraryItemsStore = ReturnType<typeof usePendingLibraryItemsStore>;
