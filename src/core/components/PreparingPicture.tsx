/*
 * Draws a decorative waiting picture from plain views: a row of bars in a disc, with rings that
 * grow out from its edge. Diameters and bar heights follow `size`, whereas bar widths, gaps and
 * borders are fixed. The motion is declared as keyframes in the styles, so there is no state,
 * effect or timer to keep in step.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { palette } from '#/designsystem';

/** The height of each bar at its peak, as a share of the picture. */
const Bars = [0.08, 0.16, 0.3, 0.22, 0.4, 0.26, 0.34, 0.18, 0.08];
const RingCount = 3;
/**
 * One ring's whole journey. The delays are negative, so the rings begin 0, 1200 and 2400 ms into
 * it, and a new one sets out every 1200 ms from the first frame on.
 */
const RingMs = 3600;

/**
 * Played back and forth, so a bar shrinks to 35 % and grows again. The first four bars take 520,
 * 690, 860 and 630 ms, which keeps the row from moving as one.
 */
const Swing = { from: { transform: [{ scaleY: 1 }] }, to: { transform: [{ scaleY: 0.35 }] } };
/**
 * Starts at 0.66, the share of the disc, and is invisible at full size, which hides the jump back
 * to the start.
 */
const Spread = {
  from: { opacity: 0.7, transform: [{ scale: 0.66 }] },
  to: { opacity: 0, transform: [{ scale: 1 }] },
};

/** A waveform that breathes inside spreading rings. It runs on the animation thread, without being drawn again. */
export function PreparingPicture({ size }: { size: number }) {
  // A radius of `size` is more than half of any side made here, so the view is round for each
  // share.
  const circle = (share: number) => ({ width: size * share, height: size * share, borderRadius: size });
  return (
    <View aria-hidden style={[styles.centred, circle(1)]}>
      {Array.from({ length: RingCount }, (_, index) => (
        <Animated.View
          key={index}
          style={[
            styles.ring,
            circle(1),
            {
              animationName: Spread,
              animationDuration: RingMs,
              animationDelay: (-index * RingMs) / RingCount,
              animationIterationCount: 'infinite',
              animationTimingFunction: 'linear',
            },
          ]}
        />
      ))}
      <View style={[styles.centred, styles.disc, circle(0.66)]}>
        {Bars.map((share, index) => (
          <Animated.View
            key={index}
            style={[
              styles.bar,
              {
                height: size * share,
                animationName: Swing,
                animationDuration: 520 + ((index * 170) % 400),
                animationDelay: -index * 130,
                animationDirection: 'alternate',
                animationIterationCount: 'infinite',
                animationTimingFunction: 'ease-in-out',
              },
            ]}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderWidth: 1.5, borderColor: palette.primary[500] },
  disc: {
    flexDirection: 'row',
    gap: 6,
    backgroundColor: palette.neutral[900],
    borderWidth: 1.5,
    borderColor: palette.primary[700],
  },
  bar: { width: 6, borderRadius: 3, backgroundColor: palette.primary[400] },
});
