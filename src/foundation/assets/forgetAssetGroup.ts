import { EventIds, log } from '#/foundation/logging';
import { getOrCreateAssetManager } from './getOrCreateAssetManager';

/** Never fails: files that stay behind only take room. */
export async function forgetAssetGroup(id: string) {
  try {
    await getOrCreateAssetManager().delete(id);
  } catch (error) {
    log.error('Failed to delete an asset group', EventIds.AssetManagerError, error);
  }
}
