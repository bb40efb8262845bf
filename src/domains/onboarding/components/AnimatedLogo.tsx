/*
 * Draws the mark from plain views, two overlapping rings with a row of bars in the middle, all
 * measured from the one size it is given. Each bar's timing comes from its index, so the bars
 * drift apart instead of moving as one.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { palette } from '#/designsystem';

// The mark's measures, as shares of its width.
const Ring = 0.79;
/**
 * Also the gap between bars: at size 100 it is 4.2, so five bars and four gaps span 37.8.
 */
const Stroke = 0.042;
const Bars = [0.12, 0.27, 0.43, 0.24, 0.12];

/**
 * The scale works from the bar's centre, and alternating the direction brings it back without a
 * jump.
 */
const Beat = { from: { transform: [{ scaleY: 1 }] }, to: { transform: [{ scaleY: 0.5 }] } };

/**
 * The remainder keeps durations between 620 and 949 ms but out of order: the five bars get 620,
 * 790, 630, 800 and 640, starting 110 ms apart.
 */
const beat = (index: number) => ({
  animationName: Beat,
  animationDuration: 620 + ((index * 170) % 330),
  animationDelay: index * 110,
  animationDirection: 'alternate' as const,
  animationIterationCount: 'infinite' as const,
  animationTimingFunction: 'ease-in-out' as const,
});

/** The application's mark, with its level bars moving as if to music. */
export function AnimatedLogo({ size }: { size: number }) {
  // With reduced motion the bars get no animation and stand at full height.
  const isStill = useReducedMotion();
  const stroke = size * Stroke;
  // A radius of the full size is more than half the ring's width, so the ring is a circle.
  const ring = { width: size * Ring, height: size * Ring, borderRadius: size, borderWidth: stroke };

  return (
    <View role="img" aria-label="TAVRO" style={[styles.logo, { width: size, height: size, gap: stroke }]}>
      <View style={[styles.leftRing, ring]} />
      <View style={[styles.rightRing, ring]} />
      {Bars.map((height, index) => (
        <Animated.View
          key={index}
          style={[styles.bar, { width: stroke, height: size * height }, !isStill && beat(index)]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  leftRing: { position: 'absolute', left: 0, borderColor: palette.primary[500] },
  rightRing: { position: 'absolute', right: 0, borderColor: palette.primary[300] },
  bar: { borderRadius: 100, backgroundColor: palette.neutral[50] },
});
