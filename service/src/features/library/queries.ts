/*
 * Answers the library's read queries. Each resolver first settles what the asker owns, through
 * `ownItem` or `ownAudio`, which throw for anything else; then it gathers items from the shelf,
 * and `feedOf` presents one page of them. The root and folder listings share `listFolder`, where
 * filtering comes before paging, so pages are cut from the matches alone.
 */
import type { Asker, Context } from '../../kit/feature';
import type { World } from '../../kit/world';
import type { FilterAssetType, QueryLibraryArgs, QueryResolvers } from '../../schema.generated';
import { downloadUrl } from '../storage/addresses';
import type { Item } from './items';
import { AlbumOrder, NewestFirst, pageOf } from './paging';
import { fileNameOf, present } from './present';
import { ancestorsOf, childrenOf, groupOf, itemsOf, ownAudio, ownItem } from './shelf';

/** Neither case nor accents count in a search. */
const plain = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize()
    .toLowerCase();

/**
 * Master is no item type but a property: a master has the type Audio and so matches both kinds.
 */
const isOfKind = (item: Item, kind: FilterAssetType) =>
  kind === 'Master' ? Boolean(item.master) : item.type === kind;

function liesBelow(world: World, item: Item, folderId: string | undefined) {
  // Ancestors come outermost first, so the last is the direct parent. Tracks inside an album are
  // left out, and without a folder the whole library counts as below.
  const ancestors = ancestorsOf(world, item);
  return ancestors.at(-1)?.type !== 'Album' && (!folderId || ancestors.some(({ id }) => id === folderId));
}

function feedOf(world: World, { items, pageInfo }: ReturnType<typeof pageOf>) {
  return { items: items.map((item) => present(world, item)), pageInfo };
}

function listFolder({ world, userId }: Asker, folderId: string | undefined, asked: QueryLibraryArgs) {
  const { paging, type, sort, searchPattern, hasDeepFilters } = asked;
  // A search for " CAFÉ " becomes "cafe"; one of blanks alone becomes empty and filters nothing.
  const pattern = plain(searchPattern?.trim() ?? '');
  // Without a type or pattern the listing stays shallow even when deep filters are asked for;
  // otherwise plain browsing would show the contents of all subfolders at once.
  const isDeep = hasDeepFilters && (type || pattern);
  const found = itemsOf(world, userId).filter(
    (item) =>
      (isDeep ? liesBelow(world, item, folderId) : item.parentId === folderId) &&
      (!type || isOfKind(item, type)) &&
      (!pattern || plain(item.name).includes(pattern)),
  );
  return feedOf(world, pageOf(found, paging, sort ?? NewestFirst));
}

export const queries: QueryResolvers<Context> = {
  library: (_, asked, asker) => listFolder(asker, undefined, asked),
  folderContent: (_, asked, asker) => listFolder(asker, ownItem(asker, asked.folderId, 'Folder').id, asked),
  folderInfo(_, { folderId }, asker) {
    const folder = ownItem(asker, folderId, 'Folder');
    return {
      id: folder.id,
      canHaveSubFolders: !folder.forbidsSubFolders,
      libraryItem: present(asker.world, folder),
    };
  },
  albumContent(_, { albumId, paging, sort }, asker) {
    const tracks = childrenOf(asker.world, ownItem(asker, albumId, 'Album'));
    return feedOf(asker.world, pageOf(tracks, paging, sort ?? AlbumOrder));
  },
  albumInfo: (_, { albumId }, asker) => ({
    id: albumId,
    libraryItem: present(asker.world, ownItem(asker, albumId, 'Album')),
  }),
  assetById: (_, { assetId }, asker) => present(asker.world, ownItem(asker, assetId)),
  // Starting from a master or from its original gives the same group, the item asked for included.
  assetGroupById: (_, { assetId }, asker) =>
    groupOf(asker.world, ownAudio(asker, assetId)).map((item) => present(asker.world, item)),
  audioFileDownloadUrl(_, { audioId }, asker) {
    const item = ownAudio(asker, audioId);
    return { downloadLink: downloadUrl(asker.world, item.audio.key, fileNameOf(item)) };
  },
};
