/*
 * Draws the playback bar under the timeline: back to the start, play or pause, mute and master
 * volume. It keeps no state of its own. What it shows follows from `masterGain` and `isPlaying`,
 * and each press or slide becomes a call to the audio engine, made through `withFailureToast`.
 */
import { StyleSheet, View } from 'react-native';
import { Slider } from '#/core/components/slider/Slider';
import { PauseFilled, PreviousFilled } from '#/core/player';
import { Button, palette, PlayFilled, spacing, TouchableIcon } from '#/designsystem';
import { Volume2Outlined, VolumeXOutlined } from '../components/icons';
import { withFailureToast, type AudioEngineActions } from '../engine';

const IconSize = 24;
/**
 * The volume group starts from the icon, the gap and this width, 24 + 150 plus `spacing.xs`, and
 * shrinks from there in a narrow bar.
 */
const GroupWidth = 150;

type Props = {
  masterGain: number;
  isPlaying: boolean;
  audioEngineActions: AudioEngineActions;
  onResetPosition?: () => void;
};

export function ActionBar({ masterGain, isPlaying, audioEngineActions: engine, onResetPosition }: Props) {
  // There is no separate mute flag: dragging the slider to 0 shows the muted icon too, and the
  // next press then asks the engine to unmute.
  const isMuted = masterGain === 0;

  // The position moves first, so if that throws, the view isn't told of a reset that didn't
  // happen.
  function reset() {
    engine.setPositionMs(0);
    onResetPosition?.();
  }

  // `engine.pause` and `engine.play` are handed over as bare functions, so they must not rely on
  // `this`.
  return (
    <View role="toolbar" aria-label="Playback" style={styles.bar}>
      <View style={styles.group}>
        <Button
          accessibilityLabel="Reset position"
          variant="ghost"
          isRounded
          icon={{ Element: PreviousFilled, size: IconSize }}
          onPress={() => withFailureToast(reset)}
        />
        <Button
          accessibilityLabel={isPlaying ? 'Pause' : 'Play'}
          variant="secondary"
          isRounded
          icon={{ Element: isPlaying ? PauseFilled : PlayFilled, size: IconSize }}
          onPress={() => withFailureToast(isPlaying ? engine.pause : engine.play)}
        />
      </View>
      <View style={[styles.group, styles.volume]}>
        <TouchableIcon
          accessibilityLabel={isMuted ? 'Unmute' : 'Mute'}
          Icon={isMuted ? VolumeXOutlined : Volume2Outlined}
          size={IconSize}
          color={palette.neutral[300]}
          onPress={() => withFailureToast(() => engine.setMasterMute(!isMuted))}
        />
        <Slider
          accessibilityLabel="Master gain"
          value={masterGain}
          onValueChange={(gain) => withFailureToast(() => engine.setMasterGain(gain))}
          color={palette.neutral[50]}
          trackColor={palette.neutral[600]}
          thumbSize={16}
          style={styles.slider}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 90,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
    backgroundColor: palette.neutral[1000],
  },
  group: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  // On the narrowest phones the slider gives way, so that nothing leaves the screen.
  volume: { flexBasis: IconSize + spacing.xs + GroupWidth, flexShrink: 1 },
  slider: { flex: 1 },
});
