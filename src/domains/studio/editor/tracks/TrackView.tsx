import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue, type DerivedValue } from 'react-native-reanimated';
import { getInterpolatedDataPoints, Waveform } from '#/core/components';
import { getTransparentColor, spacing, useComponentSize } from '#/designsystem';
import {
  SCENE_VIEW_ROW_HEIGHT,
  TRACK_VIEW_BORDER_WIDTH,
  WAVEFORM_BARS_PER_SECOND,
  WIDTH_PER_SECOND,
} from '../constants';
import { haveSameTrackProps, type StudioTrack } from './studioTracks';

const WaveformHeight = 48;

type Props = { track: StudioTrack; visibleStartTime: DerivedValue<number>; maxDurationInMs: number };

type BarsProps = Omit<Props, 'track'> & Pick<StudioTrack, 'waveform' | 'color'>;

/** Apart from its row, so that a change of gain resamples and draws no bar. */
function TrackWaveform({ waveform, color, visibleStartTime, maxDurationInMs }: BarsProps) {
  const [{ width }, onLayout] = useComponentSize();
  // Rounded down: one bar more would stop the waveform short of the ruler at the end of the project.
  const nbVisibleBars = useDerivedValue(() =>
    Math.floor((width / WIDTH_PER_SECOND) * WAVEFORM_BARS_PER_SECOND),
  );
  const barCount = Math.ceil((maxDurationInMs * WAVEFORM_BARS_PER_SECOND) / 1000);
  const bars = getInterpolatedDataPoints(barCount, waveform ?? []);
  return (
    <View testID="track-waveform" onLayout={onLayout}>
      <Waveform
        waveformData={bars}
        height={WaveformHeight}
        barColor={color}
        dynamicScrollConfig={{ visibleStartTime, barsPerSecond: WAVEFORM_BARS_PER_SECOND, nbVisibleBars }}
      />
    </View>
  );
}

export const TrackView = memo(function TrackView({ track: { name, color, waveform }, ...timeline }: Props) {
  const tint = {
    backgroundColor: getTransparentColor(color, 0.1),
    borderColor: getTransparentColor(color, 0.2),
  };
  return (
    <View testID={`${name}-track`} style={[styles.row, tint]}>
      <TrackWaveform
        waveform={waveform}
        color={color}
        visibleStartTime={timeline.visibleStartTime}
        maxDurationInMs={timeline.maxDurationInMs}
      />
    </View>
  );
}, haveSameTrackProps);

const styles = StyleSheet.create({
  row: {
    height: SCENE_VIEW_ROW_HEIGHT,
    justifyContent: 'center',
    // The inside of the border begins where the ruler and the playhead have their zero.
    marginHorizontal: -TRACK_VIEW_BORDER_WIDTH,
    borderWidth: TRACK_VIEW_BORDER_WIDTH,
    borderTopRightRadius: spacing.sm,
    borderBottomRightRadius: spacing.sm,
  },
});
