import type { ApolloCache, Reference } from '@apollo/client';
import type { ModifierDetails } from '@apollo/client/cache';
import { animateViewsOnNextLayout } from '#/core/rows';
import type { AssetIdentification } from '#/identity/schema.generated';
import { getAssetIdsFromAssetIdentification, updateLibraryItemAmountCacheUpdate } from '../../cache';

const Root = 'ROOT_QUERY';

type Queries = { cache: ApolloCache; queryName: string; queryParameter?: { name: string; value: string } };

export function removeQueriesFromCache({ cache, queryName, queryParameter }: Queries) {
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

export function isReferenceExcluded(ids: readonly string[], item: Reference, { readField }: FieldReader) {
  const id = readField<string>('id', item);
  return !!id && ids.includes(id);
}

type CachedList = { items: readonly Reference[] } | null | undefined;

/** Tells whether any list of that field held one of the items. */
function removeFromLists(cache: ApolloCache, field: 'library' | 'folderContent', ids: readonly string[]) {
  function without(list: CachedList, reader: FieldReader) {
    const items = list?.items.filter((item) => !isReferenceExcluded(ids, item, reader));
    return items?.length === list?.items.length ? list : { ...list, items };
  }
  return cache.modify({
    id: Root,
    fields: { [field]: (list, reader) => without(list as CachedList, reader) },
  });
}

type Move = { assets: AssetIdentification | AssetIdentification[]; cache: ApolloCache };
type MoveFromFolder = Move & { fromFolderId: string; doNotUpdateFolderItemAmount?: boolean };

/** Tells whether the items were listed in a folder. */
export function moveAudioFileFromFolderCacheUpdate(move: MoveFromFolder) {
  const { fromFolderId, assets, cache, doNotUpdateFolderItemAmount } = move;
  const ids = getAssetIdsFromAssetIdentification(assets);
  if (!removeFromLists(cache, 'folderContent', ids)) return false;
  // A folder that is moved from its own screen has lost none of its files.
  if (doNotUpdateFolderItemAmount || ids.includes(fromFolderId)) animateViewsOnNextLayout();
  else updateLibraryItemAmountCacheUpdate({ assetId: fromFolderId, cache, amount: -ids.length });
  return true;
}

export function moveAudioFileFromLibraryCacheUpdate({ assets, cache }: Move) {
  if (removeFromLists(cache, 'library', getAssetIdsFromAssetIdentification(assets)))
    animateViewsOnNextLayout();
}
