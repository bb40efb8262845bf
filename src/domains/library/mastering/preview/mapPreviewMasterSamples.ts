import { EventIds, log } from '#/foundation/logging';
import { masterKey, PreviewABPlayerSoundTypeEnum, type PreviewMap } from '../comparison/previewSounds';
import type { AssetStandardMasteringPreviewFragment } from './preview.generated';

type Samples = Partial<Pick<AssetStandardMasteringPreviewFragment, 'masterSamples' | 'originalSample'>>;

const MasterSampleCount = 9;

export function mapPreviewMasterSamples({ masterSamples, originalSample }: Samples): PreviewMap | undefined {
  const masters = (masterSamples ?? []).flatMap(({ mp3Url: uri, volumeRatio, style, intensity, waveform }) =>
    uri && volumeRatio && style && intensity
      ? [{ uri, volumeRatio, style, intensity, waveform: waveform?.data }]
      : [],
  );
  const hasNotEnoughMasterData =
    masterSamples?.length !== MasterSampleCount || masters.length !== MasterSampleCount;

  if (hasNotEnoughMasterData || !originalSample?.mp3Url) {
    log.warn('[Preview] Not enough preview data', EventIds.PreviewABPlayerResponseError, undefined, {
      hasNotEnoughMasterData,
      hasNotEnoughOriginalData: !originalSample?.mp3Url,
      masterSamples,
      originalSample,
    });
    return undefined;
  }
  return {
    [PreviewABPlayerSoundTypeEnum.Original]: {
      uri: originalSample.mp3Url,
      waveform: originalSample.waveform?.data,
    },
    ...Object.fromEntries(masters.map((master) => [masterKey(master.style, master.intensity), master])),
  };
}
