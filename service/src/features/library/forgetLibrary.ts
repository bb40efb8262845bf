import { removeFrom } from '../../kit/removeFrom';
import type { World } from '../../kit/world';
import { removeItems } from './changes';
import { shares } from './sharing';
import { itemsOf, shelf } from './shelf';

export function forgetLibrary(world: World, userId: string) {
  removeItems(world, itemsOf(world, userId));
  const { deleted } = shelf(world);
  removeFrom(shares(world), ({ assetId }) => deleted[assetId] === userId);
  for (const [id, ownerId] of Object.entries(deleted)) if (ownerId === userId) delete deleted[id];
}
