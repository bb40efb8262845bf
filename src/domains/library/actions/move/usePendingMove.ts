import { skipToken, useQuery } from '@apollo/client/react';
import { ItemParentsQuery } from '../itemParents.generated';
import { useLibraryMoveToPickerStoreValues } from './libraryMoveToPickerItemsStore';

/**
 * What is to be moved, and from where. A search, a filter and the player show items that lie elsewhere,
 * so the folder on the screen is taken for the item's only when the service can't be asked.
 */
export function usePendingMove() {
  const { data } = useLibraryMoveToPickerStoreValues();
  const { libraryItem: item, currentFolderId } = data ?? {};
  const parents = useQuery(
    ItemParentsQuery,
    item ? { variables: { assetId: item.id }, fetchPolicy: 'no-cache' } : skipToken,
  );
  const asset = parents.data?.assetById;
  const parentId = asset ? asset.parents?.at(-1)?.id : currentFolderId;
  return { data, item, currentFolderId, parentId, isLocating: parents.loading };
}
