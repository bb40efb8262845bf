/*
 * Draws the vertical line with a dot that marks the current time. The position is in px from the
 * left edge of the parent, and moves the line by a transform, without a React render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type DerivedValue } from 'react-native-reanimated';
import { palette } from '#/designsystem';

const DotSize = 5;

export function Playhead({ playheadPosition }: { playheadPosition: DerivedValue<number> }) {
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: playheadPosition.get() }] }));
  return (
    <Animated.View testID="playhead" style={[styles.line, moved]}>
      <View style={styles.dot} />
    </Animated.View>
  );
}

/**
 * The dot is wider than the 1 px line and is centred on it by `alignItems`.
 */
const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: 25,
    bottom: 0,
    left: 0,
    width: 1,
    zIndex: 1,
    alignItems: 'center',
    backgroundColor: palette.neutral[50],
    pointerEvents: 'none',
  },
  dot: {
    top: -2,
    width: DotSize,
    height: DotSize,
    borderRadius: DotSize,
    backgroundColor: palette.neutral[50],
  },
});
