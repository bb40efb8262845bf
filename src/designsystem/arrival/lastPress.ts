import type { GestureResponderEvent } from 'react-native';

export type Place = { x: number; y: number };

let lastPress: Place | undefined;

export const getLastPress = () => lastPress;

export const placeOf = ({ nativeEvent }: GestureResponderEvent): Place => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});

/** For the root view's `onStartShouldSetResponderCapture`, which hears of every press before its button does. */
export function notePress(event: GestureResponderEvent) {
  lastPress = placeOf(event);
  return false;
}

/** A second tap lands a little beside the first. */
const Drift = 24;

/** Whether a finger that comes back to the place may hit the target, which is a box or another place. */
export const isWithinReach = (place: Place, target: Place & { width?: number; height?: number }) =>
  place.x > target.x - Drift &&
  place.x < target.x + (target.width ?? 0) + Drift &&
  place.y > target.y - Drift &&
  place.y < target.y + (target.height ?? 0) + Drift;
