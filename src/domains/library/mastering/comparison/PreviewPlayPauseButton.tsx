import { PauseFilled, PlayerIconContainer } from '#/core/player';
import { LoadingIndicator, palette, PlayFilled } from '#/designsystem';

type Props = {
  isLoading: boolean;
  isPlaying: boolean;
  isDisabled: boolean;
  onPress: () => unknown;
  size?: number;
};

export function PreviewPlayPauseButton({ isLoading, isPlaying, isDisabled, onPress, size = 90 }: Props) {
  const Icon = isPlaying ? PauseFilled : PlayFilled;
  const color = palette.neutral[900];
  return (
    <PlayerIconContainer
      size={size}
      isWithShadow
      isDisabled={isDisabled}
      accessibilityLabel={isPlaying ? 'Pause' : 'Play'}
      onPress={onPress}
    >
      {isLoading ? <LoadingIndicator strokeColor={color} /> : <Icon size={40} color={color} />}
    </PlayerIconContainer>
  );
}
