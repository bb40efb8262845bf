import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, type DerivedValue } from 'react-native-reanimated';
import { playedBarCount } from './geometry';

type Props = PropsWithChildren<{ share: DerivedValue<number>; barCount: number; pitch: number }>;

/**
 * Shows only the played bars of its content. The window slides in from the left while the content slides
 * back by as much, so playing moves two views and draws nothing.
 */
export function PlayedWindow({ share, barCount, pitch, children }: Props) {
  const hiddenWidth = useDerivedValue(() => (barCount - playedBarCount(share.get(), barCount)) * pitch);
  const window = useAnimatedStyle(() => ({ transform: [{ translateX: -hiddenWidth.get() }] }));
  const content = useAnimatedStyle(() => ({ transform: [{ translateX: hiddenWidth.get() }] }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { overflow: 'hidden' }, window]}>
      <Animated.View style={[StyleSheet.absoluteFill, content]}>{children}</Animated.View>
    </Animated.View>
  );
}
