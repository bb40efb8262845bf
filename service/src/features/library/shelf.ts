/*
 * Holds the library's items in one flat record by id and answers questions about their tree and
 * ownership. Folders and albums store no lists: `parentId` alone links an item to its container
 * and `originalId` to what it was made from, so children and groups are found by scanning the
 * owner's items.
 */
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { defineState, type World } from '../../kit/world';
import { demonstrationItems } from './demonstration';
import { hasAudio, isContainer, type Item } from './items';

export const shelf = defineState('libraryItems', () => ({
  items: Object.fromEntries(demonstrationItems().map((item) => [item.id, item])),
  /** The former owner of each deleted item, who is told that it is deleted rather than unknown. */
  deleted: {} as Record<string, string>,
  lastCreationMs: 0,
}));

export function findItem(world: World, id: string | undefined) {
  const { items } = shelf(world);
  // Checking for an own property keeps an id such as "constructor" from reaching what the record
  // inherits.
  return id && Object.hasOwn(items, id) ? items[id] : undefined;
}

export const itemsOf = (world: World, userId: string) =>
  Object.values(shelf(world).items).filter((item) => item.ownerId === userId);

export const childrenOf = (world: World, { id, ownerId }: Item) =>
  itemsOf(world, ownerId).filter((item) => item.parentId === id);

export const withDescendants = (world: World, item: Item): Item[] =>
  isContainer(item)
    ? [item, ...childrenOf(world, item).flatMap((child) => withDescendants(world, child))]
    : [item];

/** Outermost first. */
export function ancestorsOf(world: World, item: Item): Item[] {
  // Recursion ends at an item without a parent that can be found, so moves must never put a folder
  // below itself.
  const parent = findItem(world, item.parentId);
  return parent ? [...ancestorsOf(world, parent), parent] : [];
}

/**
 * With masters B and C of original A, asking for A, B or C compares against A and gives all three.
 * The group holds together even once A is deleted.
 */
export function groupOf(world: World, { id, ownerId, originalId = id }: Item) {
  return itemsOf(world, ownerId).filter((item) => (item.originalId ?? item.id) === originalId);
}

/** Someone else's item is refused exactly like one that never was. */
export function ownItem({ world, userId }: Asker, id: string, type?: Item['type']) {
  const item = findItem(world, id);
  // Without a requested type the item is compared with its own, which always matches.
  if (item?.ownerId === userId && item.type === (type ?? item.type)) return item;
  // A folder is reported as not found even where the asker deleted it; the distinction below is
  // for other requests.
  if (type === 'Folder') throw problem('FolderNotFound');
  throw problem(shelf(world).deleted[id] === userId ? 'AssetDeleted' : 'AssetNotFound');
}

export function ownAudio(asker: Asker, id: string) {
  const item = ownItem(asker, id);
  if (!hasAudio(item)) throw problem('AudioNotFound');
  return item;
}
