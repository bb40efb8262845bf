import { Asset, AssetResolveResult } from '#/foundation/assets';
import { Config } from '#/foundation/config';
import { randomUUID } from '#/platform/crypto';

export class SimpleAsset extends Asset {
  constructor(
    id: string,
    readonly url: string,
    readonly sizeInBytes: number,
  ) {
    super(id);
  }

  override async resolveUrl() {
    return new AssetResolveResult(this);
  }
}

export const createDemoAsset = () =>
  new SimpleAsset(`asset-${randomUUID().slice(0, 18)}`, Config.demoAudioUrl, 3_594_975);
