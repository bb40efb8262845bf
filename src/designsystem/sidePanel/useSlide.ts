import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { SIDE_PANEL_ANIMATION_DURATION } from './SidePanelViewProvider';

/** A length that starts at `from` and follows `target` at the pace of the side panels. */
export function useSlide(target: number, from = target) {
  const length = useSharedValue(from);
  useEffect(
    () => length.set(withTiming(target, { duration: SIDE_PANEL_ANIMATION_DURATION })),
    [length, target],
  );
  return length;
}
