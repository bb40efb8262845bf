import type { GestureResponderEvent } from 'react-native';

export type Place = { x: number; y: number };

/** Long enough to see what has come. A second tap by habit, or by impatience, is over by then. */
export const NoticedAfterMs = 500;

let lastPress: Place | undefined;
let pressedAt = 0;

export const getLastPress = () => lastPress;

/** Absent if whatever happens now is no answer to a press. */
export const getFreshPress = () => (Date.now() - pressedAt < NoticedAfterMs ? lastPress : undefined);

export const placeOf = ({ nativeEvent }: GestureResponderEvent): Place => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});

/** A second tap lands a little beside the first. */
export const Drift = 24;

/** Whether a finger that comes back to the place may hit the target, which is a box or another place. */
export const isWithinReach = (place: Place, target: Place & { width?: number; height?: number }) =>
  place.x > target.x - Drift &&
  place.x < target.x + (target.width ?? 0) + Drift &&
  place.y > target.y - Drift &&
  place.y < target.y + (target.height ?? 0) + Drift;

/** For the root view's `onStartShouldSetResponderCapture`, which hears of every press before its button does. */
export function notePress(event: GestureResponderEvent) {
  lastPress = placeOf(event);
  pressedAt = Date.now();
  return false;
}
