/*
 * Draws one segment of the carousel's progress row, which is full for cards already passed, empty
 * for those to come and partly filled for the active one.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { palette } from '#/designsystem';

type Props = { index: number; activeIndex: SharedValue<number>; progress: SharedValue<number> };

export function ProgressBarUnit({ index, activeIndex, progress }: Props) {
  const filled = useAnimatedStyle(() => {
    // Capped because steps of 0.01 need not add up to exactly 1. With card 1 active at 0.4, the
    // segments 0, 1 and 2 get 1, 0.4 and 0.
    const share =
      index === activeIndex.get() ? Math.min(progress.get(), 1) : Number(index < activeIndex.get());
    return { transform: [{ scaleX: share }] };
  });
  return (
    <View style={styles.track}>
      <Animated.View testID="showcase-progress" style={[styles.fill, filled]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flex: 1,
    marginHorizontal: 2,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: palette.neutral[600],
  },
  fill: { height: 3, transformOrigin: 'left', backgroundColor: palette.neutral[0] },
});
