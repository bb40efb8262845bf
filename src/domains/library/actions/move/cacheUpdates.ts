/*
 * Updates the cached library lists after a move. Items are taken out of the root lists or the
 * folder lists, a folder's item count can be lowered, and whole cached queries can be dropped.
 * Both move functions go through removeFromLists, which spares the lists that still find the item
 * at its new place.
 */
import type { ApolloCache, Reference } from '@apollo/client';
import type { ModifierDetails } from '@apollo/client/cache';
import { animateViewsOnNextLayout } from '#/core/rows';
import type { AssetIdentification } from '#/identity/schema.generated';
import {
  getAssetIdsFromAssetIdentification,
  updateLibraryItemAmountCacheUpdate,
  withoutItems,
} from '../../cache';

const Root = 'ROOT_QUERY';

type Queries = { cache: ApolloCache; queryName: string; queryParameter?: { name: string; value: string } };

export function removeQueriesFromCache({ cache, queryName, queryParameter }: Queries) {
  // Builds the text that Apollo writes into the stored field name, for example "folderId":"a1".
  // The closing quote belongs to it, so a1 doesn't match a12.
  const pair = queryParameter ? `"${queryParameter.name}":${JSON.stringify(queryParameter.value)}` : '';
  cache.modify({
    id: Root,
    fields: {
      [queryName]: (list, { storeFieldName, DELETE }) => (storeFieldName.includes(pair) ? DELETE : list),
    },
  });
  cache.gc();
}

type FieldReader = Pick<ModifierDetails, 'readField'>;

/**
 * An item whose id can't be read counts as not excluded and stays in its list.
 */
export function isReferenceExcluded(ids: readonly string[], item: Reference, { readField }: FieldReader) {
  const id = readField<string>('id', item);
  return !!id && ids.includes(id);
}

type ListArguments = { folderId?: string; type?: string; searchPattern?: string; hasDeepFilters?: boolean };

/** A search or a filter looks into folders, so it still finds an item that has moved to somewhere below it. */
function findsItemsIn(storeFieldName: string, path: readonly string[]) {
  // The arguments are read back from the field name: folderContent({"folderId":"a"}) gives
  // folderId a, and a name without braces gives no arguments.
  const { folderId, type, searchPattern, hasDeepFilters } = JSON.parse(
    /{.*}/s.exec(storeFieldName)?.[0] ?? '{}',
  ) as ListArguments;
  // With the path a, b, a deep list filtered by type is kept for folder a or for no folder, but
  // not for folder c. A search pattern of blanks counts as no search.
  return hasDeepFilters && (type || searchPattern?.trim()) && (!folderId || path.includes(folderId));
}

type Move = {
  assets: AssetIdentification | AssetIdentification[];
  cache: ApolloCache;
  /** The folders in which the items lie now, outermost first. */
  path: readonly string[];
};

function removeFromLists(field: 'library' | 'folderContent', { assets, cache, path }: Move) {
  const ids = getAssetIdsFromAssetIdentification(assets);
  const hasChanged = cache.modify({
    id: Root,
    fields: {
      [field]: (list, details) =>
        findsItemsIn(details.storeFieldName, path)
          ? list
          : withoutItems(list, (item) => isReferenceExcluded(ids, item, details)),
    },
  });
  // modify gives true only if a field has changed, so lists kept as they were start no animation.
  if (hasChanged) animateViewsOnNextLayout();
}

type MoveFromFolder = Move & { fromFolderId: string; doNotUpdateFolderItemAmount?: boolean };

export function moveAudioFileFromFolderCacheUpdate(move: MoveFromFolder) {
  const { fromFolderId, assets, cache, doNotUpdateFolderItemAmount } = move;
  removeFromLists('folderContent', move);
  if (doNotUpdateFolderItemAmount) return;
  // Takes one asset or several: a single one gives -1, an array of three gives -3.
  updateLibraryItemAmountCacheUpdate({ assetId: fromFolderId, cache, amount: -[assets].flat().length });
}

export const moveAudioFileFromLibraryCacheUpdate = (move: Move) => removeFromLists('library', move);
