import { StyleSheet, View } from 'react-native';
import { formatTime } from '#/core/components/seekBar/formatTime';
import { OriginalMasterWaveformRender } from '#/core/components/waveform/OriginalMasterWaveformRender';
import { spacing, Text } from '#/designsystem';
import type { PlayerItem } from '../items';
import { timesOf, usePlayerStore } from '../store/playerStore';
import { CustomSlider } from './CustomSlider';
import { useSeeking } from './useSeeking';

/** Lets the waveform show before the real duration is known. */
const PlaceholderDuration = 100;

type Props = { item: PlayerItem | undefined };

function TimeLabel({ item, of }: Props & { of: 'playbackPosition' | 'playbackDuration' }) {
  const text = usePlayerStore((state) => formatTime(timesOf(item?.id, state)[of]));
  return (
    <Text testID={`${of}-label`} contrast="low" style={styles.time}>
      {text}
    </Text>
  );
}

function PositionControl({ item }: Props) {
  const duration = usePlayerStore((state) => timesOf(item?.id, state).playbackDuration);
  const seeking = useSeeking(duration > 0);
  const waveform = item?.libraryItem?.waveform;
  const data = waveform?.original?.data ?? waveform?.current ?? item?.waveformData;
  if (!data && !item?.waveformUrl) return <CustomSlider {...seeking} playbackDuration={duration} />;
  return (
    <OriginalMasterWaveformRender
      originalWaveformData={data}
      originalWaveformUrl={item?.waveformUrl}
      masterWaveformData={waveform?.mastered?.data}
      playbackDuration={duration || PlaceholderDuration}
      playbackRelativePosition={seeking.share}
      onValueChange={seeking.dragTo}
      internalSeekEnd={duration ? seeking.seekTo : undefined}
    />
  );
}

/** The item's waveform, or a plain slider, over its times. While it isn't the current item it rests. It fills its parent. */
export function AudioSlider({ item }: Props) {
  return (
    <View style={styles.slider}>
      <PositionControl key={item?.id} item={item} />
      <View style={styles.times}>
        <TimeLabel item={item} of="playbackPosition" />
        <TimeLabel item={item} of="playbackDuration" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { flex: 1, width: '100%', justifyContent: 'center', gap: spacing.xs },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { fontSize: 11, lineHeight: 16, fontVariant: ['tabular-nums'] },
});
