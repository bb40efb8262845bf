export class AssetResolveResult {
  readonly url: string;
  readonly sizeInBytes: number;
  readonly fileName?: string;

  constructor({ url, sizeInBytes, fileName }: AssetResolveResult) {
    if (!Number.isInteger(sizeInBytes) || sizeInBytes <= 0) {
      throw new Error('sizeInBytes must be a positive integer');
    }
    this.url = url;
    this.sizeInBytes = sizeInBytes;
    this.fileName = fileName;
  }
}

/** One downloadable file. Each kind knows how to get its address. */
export class Asset {
  constructor(readonly id: string) {}

  /** `isRenewal`: the storage has refused the last address, so a remembered one won't do. */
  async resolveUrl(_options?: { isRenewal?: boolean }): Promise<AssetResolveResult> {
    throw new Error('Not implemented, should be done by subclasses');
  }
}

/** Files that are cached and dropped together. The id also names their folder. */
export type AssetGroup = { id: string; assets: readonly Asset[] };

export const assetGroupFromAsset = (asset: Asset): AssetGroup => ({ id: asset.id, assets: [asset] });
