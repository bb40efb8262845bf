import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming, type DerivedValue } from 'react-native-reanimated';
import { progressStyles } from './progressStyles';
import { toFraction } from './toFraction';

type Props = {
  progress?: number;
  /** Wins over `progress`, and may change many times a second without redrawing anything. */
  sharedProgress?: Pick<DerivedValue<number>, 'get'>;
};

const Steady = { duration: 300, easing: Easing.linear };

export function ProgressBar({ progress = 0, sharedProgress }: Props) {
  const width = useAnimatedStyle(() => {
    const percent = 100 * toFraction(sharedProgress ? sharedProgress.get() : progress);
    return { width: withTiming(`${percent}%` as const, Steady) };
  });
  return (
    <View
      accessible
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={sharedProgress ? undefined : Math.round(100 * toFraction(progress))}
      style={progressStyles.track}
    >
      <Animated.View style={[progressStyles.fill, width]} />
    </View>
  );
}
