import type { StyleProp, ViewStyle } from 'react-native';
import { palette } from '../tokens';
import { ProgressSpinner } from './ProgressSpinner';

type Props = {
  /** From 0 to 1. Without it the ring turns. */
  progress?: number;
  size?: number;
  strokeColor?: string;
  style?: StyleProp<ViewStyle>;
};

export function LoadingIndicator({ progress, size = 30, strokeColor, style }: Props) {
  const isIndeterminate = !Number.isFinite(progress);
  return (
    <ProgressSpinner
      size={size}
      strokeWidth={Math.min(Math.max(size / 12, 1.5), 3.6)}
      progress={progress}
      isIndeterminateProgress={isIndeterminate}
      accessibilityLabel={isIndeterminate ? 'Loading' : 'Progress'}
      strokeColor={strokeColor ?? palette.neutral[50]}
      unfilledColor={isIndeterminate ? 'rgba(249, 250, 251, 0.24)' : undefined}
      style={style}
    />
  );
}
