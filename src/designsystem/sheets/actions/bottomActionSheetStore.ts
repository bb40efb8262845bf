import { EventIds, log } from '#/foundation/logging';
import { showFailure } from '../../toasts';
import { BottomSheetKeys } from '../BottomSheetKeys';
import { createSheetStore } from '../createSheetStore';
import type { ActionItem } from './actionItems';

const [store, useActionSheet] = createSheetStore<readonly ActionItem[]>(
  'bottomActionSheetStore',
  BottomSheetKeys.ACTIONS,
  {
    keepsData: true,
  },
);

export function openActionsBottomSheet(items: readonly ActionItem[] | undefined) {
  if (items?.length) return store.open(items);
  if (!items) log.error('No items provided for bottom action sheet', EventIds.BottomSheetNoItems);
  showFailure();
}

export const closeActionsBottomSheet = store.close;

export const bottomActionSheetStore = { ...store, open: openActionsBottomSheet };

export { useActionSheet };

export function useBottomActionSheetStoreValues() {
  const { isVisible, data: items = [] } = useActionSheet();
  return { isVisible, items };
}
