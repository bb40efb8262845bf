import { assetGroupFromAsset, type AssetManager } from '#/foundation/assets';
import { joinPath, type OnTransferProgress } from '#/foundation/files';
import { ensureAssetManagerTruth } from './ensureAssetManagerTruth';
import { createDemoAsset, type SimpleAsset } from './SimpleAsset';
import { fileManagerInstance, getCurrentManager } from './testCache';

export type Entry = { asset: SimpleAsset; lastUsed: string; expectedRelativeUri: string };

const usedNow = (asset: SimpleAsset): Entry => ({
  asset,
  lastUsed: new Date().toISOString(),
  expectedRelativeUri: joinPath('.', asset.id),
});

let abortController = new AbortController();

export const cancelDownload = () => abortController.abort();

/** False when it was cancelled. */
async function download(manager: AssetManager, asset: SimpleAsset, onProgress: OnTransferProgress) {
  abortController = new AbortController();
  const uris = await manager.downloadIfNeededAndGetLocalUris(
    assetGroupFromAsset(asset),
    onProgress,
    abortController.signal,
  );
  return uris.length > 0;
}

async function refreshed(manager: AssetManager, assetsDump: Entry[]) {
  const cacheUsedSize = await manager.sizeOnDiskInBytes();
  await fileManagerInstance.deletions;
  await ensureAssetManagerTruth(fileManagerInstance, assetsDump, cacheUsedSize);
  return { assetsDump, cacheUsedSize };
}

export async function touchAsset(list: Entry[], asset: SimpleAsset, onProgress: OnTransferProgress) {
  const manager = await getCurrentManager();
  await download(manager, asset, onProgress);
  return refreshed(
    manager,
    list.map((entry) => (entry.asset === asset ? usedNow(asset) : entry)),
  );
}

export async function removeAsset(list: Entry[], asset: SimpleAsset) {
  const manager = await getCurrentManager();
  await manager.delete(asset.id);
  return refreshed(
    manager,
    list.filter((entry) => entry.asset !== asset),
  );
}

export async function addDemoAsset(list: Entry[], onProgress: OnTransferProgress) {
  const manager = await getCurrentManager();
  const asset = createDemoAsset();
  const isKept = await download(manager, asset, onProgress).catch(async (error: unknown) => {
    // Left behind, its folder would fail every later check.
    await fileManagerInstance.delete([asset.id]);
    throw error;
  });
  if (!isKept) {
    // Takes its turn after the cancelled transfer has cleared up.
    await manager.delete(asset.id);
    return refreshed(manager, [...list]);
  }
  const isHeld = await Promise.all(
    list.map((entry) => manager.isLocallyAvailable(assetGroupFromAsset(entry.asset))),
  );
  return refreshed(manager, [usedNow(asset), ...list.filter((_, place) => isHeld[place])]);
}
