/*
 * Draws the header of a track: mute and solo switches, the name and a gain slider. It holds no
 * state of its own. A press or a drag calls the engine, and the new look comes back through the
 * `track` prop. An engine call that throws ends as a toast instead of breaking the row.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Slider } from '#/core/components/slider/Slider';
import {
  getTransparentColor,
  palette,
  spacing,
  Text,
  TouchableIcon,
  type IconComponent,
} from '#/designsystem';
import { HeadphonesOutlined, VolumeXOutlined } from '../../components/icons';
import { withFailureToast, type AudioEngineActions } from '../../engine';
import { SCENE_VIEW_ROW_HEIGHT } from '../constants';
import { haveSameTrackProps, type StudioTrack } from './studioTracks';

const { neutral } = palette;
/**
 * Half of the 80 px row, so the two stacked buttons fill its height.
 */
const ButtonSize = SCENE_VIEW_ROW_HEIGHT / 2;

/**
 * The lit colours apply only while the switch is on. The label is what screen readers say and what
 * the tests look for.
 */
type Look = { label: string; Icon: IconComponent; litBackground: string; litColor: string };

const Mute: Look = {
  label: 'Mute',
  Icon: VolumeXOutlined,
  litBackground: palette.danger[600],
  litColor: neutral[300],
};
const Solo: Look = {
  label: 'Solo',
  Icon: HeadphonesOutlined,
  litBackground: palette.warning[500],
  litColor: neutral[900],
};

/**
 * Reports the opposite of `isOn` and does not flip by itself, so a call that fails leaves the
 * switch as it was.
 */
function TrackButton({
  look,
  isOn,
  onChange,
}: {
  look: Look;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}) {
  // The two buttons touch each other, so a larger hit area would reach into the neighbour.
  return (
    <TouchableIcon
      accessibilityRole="switch"
      accessibilityLabel={look.label}
      aria-checked={isOn}
      Icon={look.Icon}
      size={20}
      color={isOn ? look.litColor : neutral[300]}
      doNotIncreaseHitSlop
      onPress={() => withFailureToast(() => onChange(!isOn))}
      style={[styles.button, isOn && { borderRadius: spacing.sm, backgroundColor: look.litBackground }]}
    />
  );
}

type Props = { track: StudioTrack; audioEngineActions: AudioEngineActions };

/**
 * Redrawn only when a compared track field or another prop differs. `audioEngineActions` is
 * compared by identity, so a parent that builds a new object per render would defeat the memo.
 */
export const TrackInfoView = memo(function TrackInfoView({ track, audioEngineActions: engine }: Props) {
  const { id, name, color } = track;
  // `TrackView` uses the same test ID for the waveform row of this track, so where both are drawn
  // a lookup by it finds two.
  return (
    <View role="group" aria-label={name} testID={`${name}-track`} style={styles.header}>
      <View style={styles.buttons}>
        <TrackButton look={Mute} isOn={track.mute} onChange={(mute) => engine.setTrackMute(id, mute)} />
        <TrackButton look={Solo} isOn={track.solo} onChange={(solo) => engine.setTrackSolo(id, solo)} />
      </View>
      <View style={[styles.info, track.isGrayed && styles.grayed]}>
        <Text color={color} numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Slider
          accessibilityLabel="Track gain"
          value={track.gain}
          onValueChange={(gain) => withFailureToast(() => engine.setTrackGain(id, gain))}
          color={color}
          trackColor={neutral[1000]}
          thumbSize={12}
        />
      </View>
    </View>
  );
}, haveSameTrackProps);

const panel = {
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: neutral[700],
  backgroundColor: neutral[800],
};

/**
 * `grayed` has to come after `info` in the style list, since it overrides the border and
 * background colours that `info` takes from `panel`.
 */
const styles = StyleSheet.create({
  header: { height: SCENE_VIEW_ROW_HEIGHT, flexDirection: 'row', gap: spacing.xs },
  buttons: {
    ...panel,
    width: ButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.sm,
  },
  button: { width: ButtonSize, height: ButtonSize, alignItems: 'center', justifyContent: 'center' },
  info: {
    ...panel,
    flex: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.xs,
    borderTopLeftRadius: spacing.sm,
    borderBottomLeftRadius: spacing.sm,
  },
  grayed: { borderColor: neutral[800], backgroundColor: getTransparentColor(neutral[900], 0.75) },
  name: { marginHorizontal: spacing.xxs, fontWeight: '500', userSelect: 'none' },
});
