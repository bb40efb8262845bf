import type { DerivedValue } from 'react-native-reanimated';
import { OriginalMasterWaveformRender, useShownShare } from '#/core/components';
import { masterWaveformFrom, waveformsMaxValue, type PreviewData, type Selection } from './previewSounds';

type Props = Selection & {
  playbackDuration: number;
  playbackPosition: DerivedValue<number>;
  data: PreviewData;
};

export function ABPlayerWaveform({
  selectedType,
  selectedStyle,
  selectedLoudness,
  playbackDuration,
  playbackPosition,
  data,
}: Props) {
  return (
    <OriginalMasterWaveformRender
      originalWaveformData={data.previews.Original.waveform}
      masterWaveformData={masterWaveformFrom({
        data,
        masteringSetup: { style: selectedStyle, loudness: selectedLoudness },
      })}
      // Where no master has a waveform, the original is drawn on its own scale.
      waveformMaxOverride={waveformsMaxValue(data) || undefined}
      hideMaster={selectedType === 'Original'}
      playbackDuration={playbackDuration}
      playbackRelativePosition={useShownShare(playbackPosition)}
    />
  );
}
