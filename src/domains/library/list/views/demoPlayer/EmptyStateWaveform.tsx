import type { DerivedValue } from 'react-native-reanimated';
import { SeekProgressBar, useShownShare } from '#/core/components';
import { OriginalMasterWaveformRender } from '#/core/components/waveform/OriginalMasterWaveformRender';
import { mastered, original } from './demoWaveforms';
import { EMPTY_STATE_WAVEFORM_DURATION_IN_SECONDS as Duration, type PlayingType } from './useABPlayer';

type Drawn = { playingType: PlayingType; playbackProgress: DerivedValue<number> };

function StaticWaveform({ playingType, playbackProgress }: Drawn) {
  return (
    <OriginalMasterWaveformRender
      originalWaveformData={original}
      masterWaveformData={mastered}
      hideMaster={playingType === 'Original'}
      playbackDuration={Duration}
      playbackRelativePosition={useShownShare(playbackProgress)}
    />
  );
}

type Props = Drawn & { isDisabled?: boolean; onPress: (share: number) => void };

export function EmptyStateWaveform({ playingType, playbackProgress, isDisabled, onPress }: Props) {
  return (
    <SeekProgressBar
      height={90}
      progress={playbackProgress}
      durationSeconds={Duration}
      isDisabled={isDisabled}
      onPress={onPress}
    >
      <StaticWaveform playingType={playingType} playbackProgress={playbackProgress} />
    </SeekProgressBar>
  );
}
