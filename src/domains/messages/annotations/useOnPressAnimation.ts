/*
 * Keeps the opacity in a shared value, so a press changes the style without a React render.
 */
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Dims at once under the finger, and recovers slowly. */
export function useOnPressAnimation({ startValue, endValue }: { startValue: number; endValue: number }) {
  const animationValue = useSharedValue(startValue);
  return {
    startAnimation: () => animationValue.set(endValue),
    // A new press during these 150 ms replaces the running animation and dims at once.
    reverseAnimation: () => animationValue.set(withTiming(startValue, { duration: 150 })),
    opacityStyle: useAnimatedStyle(() => ({ opacity: animationValue.get() })),
  };
}
