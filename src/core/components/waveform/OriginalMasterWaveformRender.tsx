/*
 * Draws the original waveform over an optional master one, both resampled to the measured width
 * and played up to the same share. `useWaveformCalculations` supplies the bars and their common
 * scale, and `useTouchHandlers` turns positions into shares and seconds for the seek callbacks. A
 * spinner stands in for everything until the duration is known and any download has ended. The
 * order of drawing matters: master, original, then the touch area over both.
 */
import { useEffect, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
  type DerivedValue,
} from 'react-native-reanimated';
import { Loading, palette, useComponentSize } from '#/designsystem';
import { SeekArea } from '../seekBar/SeekArea';
import { WaveFormDefaultDrawingConfig } from './geometry';
import { useTouchHandlers, type SeekCallbacks } from './useTouchHandlers';
import { useWaveformCalculations, type WaveformSources } from './useWaveformCalculations';
import { Waveform } from './Waveform';

/** Without the seek callbacks it only draws, as inside a seek bar, which takes the touches itself. */
type Props = WaveformSources &
  Partial<SeekCallbacks> & {
    /**
     * Replaces the maximum found in the data, for both layers.
     */
    waveformMaxOverride?: number;
    hideMaster?: boolean;
    /**
     * Undefined and 0 both mean not known yet and keep the spinner up.
     */
    playbackDuration: number | undefined;
    playbackRelativePosition: number | DerivedValue<number>;
  };

/**
 * Hides its content by squashing it to no height, not by removing it, so the bars stay mounted and
 * can grow back.
 */
function Stretching({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
  // Starts at 0, so a master that is shown from the outset also grows in over the 200 ms.
  const scale = useSharedValue(0);
  useEffect(() => scale.set(withTiming(isShown ? 1 : 0, { duration: 200 })), [isShown, scale]);
  const stretch = useAnimatedStyle(() => ({ transform: [{ scaleY: scale.get() }] }));
  return (
    <Animated.View testID="master-waveform" style={[StyleSheet.absoluteFill, stretch]}>
      {children}
    </Animated.View>
  );
}

export function OriginalMasterWaveformRender(props: Props) {
  // `internalSeekEnd` decides whether there is a touch area at all; the other two seek callbacks
  // have no effect without it.
  const { playbackRelativePosition: position, hideMaster, internalSeekEnd } = props;
  const duration = props.playbackDuration ?? 0;
  const [{ width, height }, onLayout] = useComponentSize();
  // Gives both layers and the touch area one kind of value, whether the caller passes a plain
  // number or an animated one.
  const share = useDerivedValue(() => (typeof position === 'number' ? position : position.get()));
  const seeking = useTouchHandlers(width, duration, props);
  const calculated = useWaveformCalculations({
    containerWidth: width,
    waveBarWidth: WaveFormDefaultDrawingConfig.barWidth,
    waveBarGap: WaveFormDefaultDrawingConfig.barGap,
    originalWaveformUrl: props.originalWaveformUrl,
    originalWaveformData: props.originalWaveformData,
    masterWaveformData: props.masterWaveformData,
  });
  const { masteredInterpolatedWaveformData: master, originalInterpolatedWaveformData: original } = calculated;
  // Both layers get the same scale, so their heights can be compared. An override of 0 counts too,
  // since `??` passes over only null and undefined.
  const scale = { height, waveformMax: props.waveformMaxOverride ?? calculated.waveformMax };
  // A download that is under way hides the waveforms even if the caller has also passed data.
  const isLoading = !duration || calculated.isInProgress;

  return (
    <View testID="WaveformElementsContainer-id" style={styles.container} onLayout={onLayout}>
      {isLoading && <Loading loaderStyle={styles.spinner} />}
      {!isLoading && master && (
        <Stretching isShown={!hideMaster}>
          <Waveform
            {...scale}
            waveformData={master}
            barColor={palette.neutral[700]}
            progress={{ value: share, barColor: palette.primary[300] }}
          />
        </Stretching>
      )}
      {!isLoading && original && (
        <View style={StyleSheet.absoluteFill}>
          <Waveform {...scale} waveformData={original} progress={{ value: share }} />
        </View>
      )}
      {!isLoading && internalSeekEnd && (
        <SeekArea {...seeking} style={StyleSheet.absoluteFill} progress={share} durationSeconds={duration} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
  spinner: { margin: 0 },
});
