/*
 * Draws the controls for comparing two versions of a sound: a play and pause button, and a switch
 * between Original and Master. It keeps no state of its own. What it shows comes in through the
 * props and presses go out through the callbacks, so the switch changes sides only when the parent
 * passes another `playingType`.
 */
import { StyleSheet, Switch, View } from 'react-native';
import { PauseFilled, PlayerIconContainer } from '#/core/player';
import { isSmallScreen, palette, PlayFilled, spacing, Text } from '#/designsystem';
import type { PlayingType } from './useABPlayer';

const SwitchColors = {
  trackColor: { false: palette.neutral[500], true: palette.primary[500] },
  thumbColor: palette.neutral[100],
  // The browser's switch has a colour of its own for the thumb while it is on.
  activeThumbColor: palette.neutral[100],
};

type Props = {
  isPlaying: boolean;
  playingType: PlayingType;
  onPlayPausePress: () => unknown;
  /**
   * Typed without the switch's new value, so the parent has to work out the other side from the
   * one it holds.
   */
  onSwitchValueChange: () => void;
};

export function ABPlayerContent({ isPlaying, playingType, onPlayPausePress, onSwitchValueChange }: Props) {
  // The icon and its label name what a press will do, not what is happening now.
  const Icon = isPlaying ? PauseFilled : PlayFilled;
  // Any value other than 'Master' shows as Original, with the switch off.
  const isMaster = playingType === 'Master';
  return (
    <View style={styles.controls}>
      <PlayerIconContainer
        size={isSmallScreen ? 60 : 80}
        accessibilityLabel={isPlaying ? 'Pause' : 'Play'}
        onPress={onPlayPausePress}
      >
        <Icon size={36} color={palette.neutral[900]} />
      </PlayerIconContainer>
      <View style={styles.choice}>
        <Text size="lg" contrast={isMaster ? 'low' : 'base'} style={[styles.side, styles.left]}>
          Original
        </Text>
        <Switch {...SwitchColors} aria-label="Master" value={isMaster} onValueChange={onSwitchValueChange} />
        <Text size="lg" contrast={isMaster ? 'base' : 'low'} style={styles.side}>
          Master
        </Text>
      </View>
    </View>
  );
}

/**
 * Both labels take an equal part of the row, which keeps the switch in the middle although the
 * words differ in length.
 */
const styles = StyleSheet.create({
  controls: { alignSelf: 'stretch', alignItems: 'center', gap: isSmallScreen ? spacing.md : spacing.xl },
  choice: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  side: { flex: 1 },
  left: { textAlign: 'right' },
});
