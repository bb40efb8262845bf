import { joinPath } from '#/foundation/files';

/** What is left of a group once it has been stored and read back. */
type StoredGroup = { id: string; assets: readonly { id: string }[] };

export class AssetGroupCacheMetadata {
  readonly relativeUri: string;
  readonly assetsRelativeUris: string[];

  constructor(
    readonly assetGroup: StoredGroup,
    readonly sizeOnDiskInBytes: number,
  ) {
    this.relativeUri = assetGroup.id;
    this.assetsRelativeUris = AssetGroupCacheMetadata.assetGroupToUris(assetGroup);
  }

  static assetGroupToUris({ id, assets }: StoredGroup) {
    return assets.map((asset) => joinPath(id, asset.id));
  }
}
