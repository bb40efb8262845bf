import type { GestureResponderEvent } from 'react-native';
import { swallowClickOfPress } from '#/platform/dragClick';

export type Place = { x: number; y: number };

/** Long enough to see what has come. A second tap by habit, or by impatience, is over by then. */
export const NoticedAfterMs = 500;

type Press = Place & { time: number };

let lastPress: Press | undefined;
/** It took a screen away, and its second half is to press nothing. */
let firstHalf: Press | undefined;

export const getLastPress = () => lastPress;

export const placeOf = ({ nativeEvent }: GestureResponderEvent): Place => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});

/** A second tap lands a little beside the first. */
const Drift = 24;

/** Whether a finger that comes back to the place may hit the target, which is a box or another place. */
export const isWithinReach = (place: Place, target: Place & { width?: number; height?: number }) =>
  place.x > target.x - Drift &&
  place.x < target.x + (target.width ?? 0) + Drift &&
  place.y > target.y - Drift &&
  place.y < target.y + (target.height ?? 0) + Drift;

/** Call as a press takes a screen away. Its second half would hit what lies beneath, which is there already. */
export const ignoreSecondTap = () => void (firstHalf = lastPress);

/** For the root view's `onStartShouldSetResponderCapture`, which hears of every press before its button does. */
export function notePress(event: GestureResponderEvent) {
  // The finger's own time: while a screen changes, a slow phone hears of a press long after it.
  const press = { ...placeOf(event), time: event.nativeEvent.timestamp };
  const isIgnored =
    !!firstHalf && press.time - firstHalf.time < NoticedAfterMs && isWithinReach(firstHalf, press);
  lastPress = press;
  if (isIgnored) swallowClickOfPress();
  return isIgnored;
}
