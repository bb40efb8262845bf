import { randomUUID } from 'node:crypto';
import { problem } from '../../kit/problems';
import type { World } from '../../kit/world';
import type { PreviewState } from '../../schema.generated';
import { discardJobs } from '../pending/steps';
import { removeObjectsOf } from '../storage/objects';
import type { Item, NewItem } from './items';
import { itemUpdates, present, previewUpdates } from './present';
import { findItem, shelf } from './shelf';

export const MaxNameLength = 255;

export function requireName(name: string) {
  const trimmed = name.trim();
  if (!trimmed || Array.from(trimmed).length > MaxNameLength) throw problem('InvalidName');
  return trimmed;
}

export const announce = (world: World, { id, ownerId, originalId = id }: Item) =>
  itemUpdates.publish(world, ownerId, { id, originalId });

/** It is newer than all others, so that a list asking for newer items finds it. If its folder is gone, it lands at the top. */
export function shelveItem(world: World, { id = randomUUID(), parentId, ...rest }: NewItem) {
  const kept = shelf(world);
  kept.lastCreationMs = Math.max(Date.now(), kept.lastCreationMs + 1);
  const time = new Date(kept.lastCreationMs).toISOString();
  const item: Item = {
    ...rest,
    id,
    parentId: findItem(world, parentId)?.id,
    creationTime: time,
    lastModifiedTime: time,
  };
  return (kept.items[id] = item);
}

export function addItem(world: World, newItem: NewItem) {
  const item = shelveItem(world, newItem);
  announce(world, item);
  return item;
}

export function changeItem(world: World, item: Item, changes: Partial<Item>) {
  Object.assign(item, changes, { lastModifiedTime: new Date().toISOString() });
  announce(world, item);
  return item;
}

export function setPreviewState(world: World, item: Item, state: PreviewState) {
  const now = new Date().toISOString();
  item.preview =
    state === 'Processing' ? { state, creationTime: now } : { creationTime: now, ...item.preview, state };
  previewUpdates.publish(world, item.ownerId, present(world, item));
}

type RemovalListener = (world: World, items: Item[]) => void;
const removalListeners: RemovalListener[] = [];

/** For features that show library items elsewhere. Runs when the items are gone. */
export const onItemsRemoved = (listener: RemovalListener) => void removalListeners.push(listener);

export function removeItems(world: World, items: Item[]) {
  const ids = new Set(items.map(({ id }) => id));
  discardJobs(world, (job) => ids.has(job.originalAssetId));
  for (const item of items) {
    delete shelf(world).items[item.id];
    shelf(world).deleted[item.id] = item.ownerId;
  }
  removeObjectsOf(world, [...ids]);
  for (const item of items.filter(({ parentId = '' }) => !ids.has(parentId))) announce(world, item);
  removalListeners.forEach((listener) => listener(world, items));
  return [...ids];
}
