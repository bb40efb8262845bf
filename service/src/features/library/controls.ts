import type { World } from '../../kit/world';
import type { PreviewState } from '../../schema.generated';
import { Alex } from '../identity/accounts';
import { addItem, announce, changeItem, removeItems, setPreviewState, shelveItem } from './changes';
import { NumberedTracks, toneTrack, withoutStream } from './demonstration';
import type { Item } from './items';
import { present } from './present';
import { itemsOf, ownItem, withDescendants } from './shelf';

type Place = { userId?: string; folderId?: string };
type NewTrack = Place & { name: string; trackNumber?: number; hasStream?: boolean };
type Target = { userId?: string; id: string };

/** The first number that the demonstration data leaves free. */
const SpareTrackNumber = 48;

export const libraryControls = {
  /** "Item 0001" is the newest, so the list reads in rising order. */
  addItems(world: World, { userId = Alex, folderId, count }: Place & { count: number }) {
    const added = Array.from({ length: count }, (_, index) => count - index).map((number) =>
      shelveItem(world, {
        ownerId: userId,
        parentId: folderId,
        name: `Item ${String(number).padStart(4, '0')}`,
        ...toneTrack(((number - 1) % NumberedTracks) + 1),
      }),
    );
    if (added.length > 0) announce(world, added.at(-1)!);
  },
  addItem(
    world: World,
    { userId = Alex, folderId, name, trackNumber = SpareTrackNumber, hasStream = true }: NewTrack,
  ) {
    const track = { ownerId: userId, parentId: folderId, name, ...toneTrack(trackNumber) };
    return present(world, addItem(world, hasStream ? track : withoutStream(track)));
  },
  changeItem: (world: World, { userId = Alex, id, ...changes }: Target & Partial<Item>) =>
    present(world, changeItem(world, ownItem({ world, userId }, id), changes)),
  deleteItem: (world: World, { userId = Alex, id }: Target) =>
    removeItems(world, withDescendants(world, ownItem({ world, userId }, id))),
  setPreviewState: (world: World, { userId = Alex, id, state }: Target & { state: PreviewState }) =>
    setPreviewState(world, ownItem({ world, userId }, id), state),
  libraryItems: (world: World, { userId = Alex }: { userId?: string } = {}) =>
    structuredClone(itemsOf(world, userId)),
};
