import { StyleSheet, View } from 'react-native';
import { PauseFilled, PlayerIconContainer } from '#/core/player';
import { isSmallScreen, palette, PlayFilled, spacing, Text } from '#/designsystem';
import { Switch } from '#/designsystem/chips/Switch';
import type { PlayingType } from './useABPlayer';

type Props = {
  isPlaying: boolean;
  playingType: PlayingType;
  onPlayPausePress: () => unknown;
  onSwitchValueChange: () => void;
};

export function ABPlayerContent({ isPlaying, playingType, onPlayPausePress, onSwitchValueChange }: Props) {
  const Icon = isPlaying ? PauseFilled : PlayFilled;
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
        <Switch accessibilityLabel="Master" value={isMaster} onValueChange={onSwitchValueChange} />
        <Text size="lg" contrast={isMaster ? 'base' : 'low'} style={styles.side}>
          Master
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { alignSelf: 'stretch', alignItems: 'center', gap: isSmallScreen ? spacing.md : spacing.xl },
  choice: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
  side: { flex: 1 },
  left: { textAlign: 'right' },
});
