import type { Asker, Context } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { World } from '../../kit/world';
import type { AssetIdentification, MutationResolvers } from '../../schema.generated';
import { addItem, changeItem, removeItems, requireName } from './changes';
import type { Item } from './items';
import { present } from './present';
import { ancestorsOf, findItem, ownItem, withDescendants } from './shelf';

const ownItems = (asker: Asker, assets: AssetIdentification[]) =>
  assets.map(({ assetId }) => ownItem(asker, assetId));

function rename({ world }: Asker, item: Item, name: string) {
  return present(world, changeItem(world, item, { name: requireName(name) }));
}

/** Without a target, the top of the library. */
function requireMovable(world: World, items: Item[], target: Item | undefined) {
  const targetAndAbove = target ? [...ancestorsOf(world, target), target] : [];
  for (const item of items) {
    if (targetAndAbove.includes(item)) throw problem('CannotMoveFolderIntoItself');
    if (item.type === 'Folder' && target?.forbidsSubFolders) throw problem('SubFoldersNotAllowed');
    if (findItem(world, item.parentId)?.type === 'Album') throw problem('CannotMoveAlbumTrack');
  }
}

function move(world: World, items: Item[], target: Item | undefined) {
  requireMovable(world, items, target);
  for (const item of items) changeItem(world, item, { parentId: target?.id });
}

/** All or nothing. */
function remove(world: World, items: Item[]) {
  const doomed = items.flatMap((item) => withDescendants(world, item));
  if (doomed.some(({ isReleased }) => isReleased)) throw problem('CannotDeleteReleasedAudio');
  return { deletedAssets: removeItems(world, doomed) };
}

export const mutations: MutationResolvers<Context> = {
  createFolder(_, { name, assetIds, parentId }, asker) {
    const { world, userId: ownerId } = asker;
    const parent = parentId ? ownItem(asker, parentId, 'Folder') : undefined;
    if (parent?.forbidsSubFolders) throw problem('SubFoldersNotAllowed');
    const content = (assetIds ?? []).map((id) => ownItem(asker, id));
    requireMovable(world, content, parent);
    const folder = addItem(world, { ownerId, type: 'Folder', name: requireName(name), parentId: parent?.id });
    move(world, content, folder);
    return present(world, folder);
  },
  renameAssetV2: (_, { asset, name }, asker) => rename(asker, ownItem(asker, asset.assetId), name),
  renameFolder: (_, { folderId, name }, asker) => rename(asker, ownItem(asker, folderId, 'Folder'), name),
  moveToFolder(_, { folderId, assets }, asker) {
    const target = ownItem(asker, folderId, 'Folder');
    move(asker.world, ownItems(asker, assets), target);
    return present(asker.world, target);
  },
  moveToRootFolder(_, { folderId, assets }, asker) {
    const named = ownItem(asker, folderId, 'Folder');
    const items = ownItems(asker, assets);
    // A folder moved from its own screen names itself rather than its parent.
    const source = findItem(asker.world, items[0]?.parentId) ?? named;
    move(asker.world, items, undefined);
    return present(asker.world, source);
  },
  deleteAssets: (_, { assets }, asker) => remove(asker.world, ownItems(asker, assets)),
  deleteFolders: (_, { assetIds }, asker) =>
    remove(
      asker.world,
      assetIds.map((id) => ownItem(asker, id, 'Folder')),
    ),
};
