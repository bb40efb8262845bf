/*
 * Draws an animated bar in place of a subtitle; the single blank inside SubtitleText gives the bar
 * the height of one line of text.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSkeletonAnimatedStyles } from '#/core/rows';
import { palette, spacing } from '#/designsystem';
import { SubtitleText } from './SubtitleText';

export function LoadingSkeleton() {
  const { animatedStyles } = useSkeletonAnimatedStyles({ shouldBeAnimated: true });
  return (
    <Animated.View testID="subtitle-skeleton" style={[styles.bar, animatedStyles]}>
      <SubtitleText text=" " />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: palette.neutral[700], borderRadius: spacing.xxs },
});
