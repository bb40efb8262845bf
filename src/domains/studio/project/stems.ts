import { Asset, AssetResolveResult, forgetAssetGroup, getOrCreateAssetManager } from '#/foundation/assets';
import { dirnameFromPath, type OnTransferProgress } from '#/foundation/files';
import { files } from '#/platform/files';
import type { StudioProjectLoadQuery } from './project.generated';

export type StudioProject = StudioProjectLoadQuery['studioProject'];

export class StudioAsset extends Asset {
  constructor(
    id: string,
    readonly url: string,
    readonly sizeInBytes: number,
    readonly name: string,
  ) {
    super(id);
  }

  override async resolveUrl() {
    return new AssetResolveResult({ url: this.url, sizeInBytes: this.sizeInBytes, fileName: this.name });
  }
}

/** Half a WAV file still plays, and would fall silent in the middle of the song. */
async function requireWhole(projectId: string, assets: StudioAsset[], folder: string) {
  const sizes = new Map((await files.list(folder)).map(({ name, size }) => [name, size ?? 0]));
  const cutOff = assets.find(({ id, sizeInBytes }) => (sizes.get(id) ?? 0) < sizeInBytes);
  if (!cutOff) return;
  await forgetAssetGroup(projectId);
  throw new Error(`The stem "${cutOff.name}" is incomplete`);
}

/** The addresses of the stems on the device, in the project's order; none when `signal` ended the download. */
export async function fetchStems(
  { id, content }: StudioProject,
  onProgress: OnTransferProgress,
  signal: AbortSignal,
) {
  const assets = content.assets.map(
    (stem) => new StudioAsset(stem.id, stem.audioUrl, stem.fileSizeBytes, stem.type),
  );
  const cache = getOrCreateAssetManager();
  const wasCached = await cache.isLocallyAvailable({ id, assets });
  const uris = await cache.downloadIfNeededAndGetLocalUris({ id, assets }, onProgress, signal);
  if (!wasCached && uris[0]) await requireWhole(id, assets, dirnameFromPath(uris[0]));
  return uris;
}
