/*
 * Pulses an opacity through a shared value that the animated style reads.
 */
import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

export function useSkeletonAnimatedStyles({ shouldBeAnimated }: { shouldBeAnimated: boolean }) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    if (!shouldBeAnimated) return undefined;
    // -1 repeats without end and `true` plays every other run backwards, so a full pulse takes
    // 2000 ms.
    opacity.set(withRepeat(withTiming(0.5, { duration: 1000, easing: Easing.ease }), -1, true));
    // Setting a plain value also stops the endless animation.
    return () => opacity.set(1);
  }, [opacity, shouldBeAnimated]);

  return { animatedStyles: useAnimatedStyle(() => ({ opacity: opacity.get() })) };
}
