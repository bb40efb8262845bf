/*
 * Supplies the track and the fill of a plain seek bar. Both take their thickness from the same
 * hook, so they grow and shrink together when pressed, from 8 to 16 high within 75 ms. The fill's
 * length follows `share` as a percentage of the track, apart from the thickness.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming, type DerivedValue } from 'react-native-reanimated';
import { palette, toFraction } from '#/designsystem';

const ELEMENT_HEIGHT = 8;
const BORDER_RADIUS = 6;
const HEIGHT_CHANGE_DURATION = 75;

/**
 * A shared value and not a boolean prop, so a press animates the bar without a render.
 */
type Pressed = { shouldUpdateDesign: DerivedValue<boolean> };

function useThickness(shouldUpdateDesign: DerivedValue<boolean>) {
  return useAnimatedStyle(() => {
    const scale = shouldUpdateDesign.get() ? 2 : 1;
    const timing = { duration: HEIGHT_CHANGE_DURATION, easing: Easing.linear };
    return {
      height: withTiming(ELEMENT_HEIGHT * scale, timing),
      borderRadius: withTiming(BORDER_RADIUS * scale, timing),
    };
  });
}

export function AnimatedContainer({ shouldUpdateDesign, children }: PropsWithChildren<Pressed>) {
  const thickness = useThickness(shouldUpdateDesign);
  return <Animated.View style={[styles.track, thickness]}>{children}</Animated.View>;
}

export function AnimatedProgressBar({
  shouldUpdateDesign,
  share,
}: Pressed & { share: DerivedValue<number> }) {
  const thickness = useThickness(shouldUpdateDesign);
  // Under a finger the length has to follow closely, hence 30 ms. Otherwise 200 ms smooth the
  // jumps between two updates of the progress.
  const length = useAnimatedStyle(() => ({
    width: withTiming(`${100 * toFraction(share.get())}%` as const, {
      duration: shouldUpdateDesign.get() ? 30 : 200,
      easing: Easing.linear,
    }),
  }));
  return <Animated.View style={[styles.fill, thickness, length]} />;
}

const styles = StyleSheet.create({
  track: { width: '100%', overflow: 'hidden', backgroundColor: palette.neutral[800] },
  fill: { backgroundColor: palette.primary[500] },
});
