import { Gesture } from 'react-native-gesture-handler';

/** Each gets the horizontal position in the view, which lies outside it when the finger does. */
export type HorizontalTouchHandlers = Record<
  'onStart' | 'onMove' | 'onEnd' | 'onCancel',
  (x: number) => void
>;

const DecidesAfter = 10;
/** A finger may rest on a slider before it leaves. */
const LongestTapMs = 60_000;

/** A gesture for a tap and for a sideways drag. One up or down belongs to the list around the view. */
export function useHorizontalTouch(touch: HorizontalTouchHandlers, isDisabled = false) {
  const drag = Gesture.Pan()
    .withTestId('sideways drag')
    .runOnJS(true)
    .enabled(!isDisabled)
    .activeOffsetX([-DecidesAfter, DecidesAfter])
    .failOffsetY([-DecidesAfter, DecidesAfter])
    .onStart(({ x }) => touch.onStart(x))
    .onUpdate(({ x }) => touch.onMove(x))
    .onEnd(({ x }, isReleased) => (isReleased ? touch.onEnd(x) : touch.onCancel(x)));

  const tap = Gesture.Tap()
    .runOnJS(true)
    .enabled(!isDisabled)
    .maxDuration(LongestTapMs)
    .maxDeltaY(DecidesAfter)
    .onEnd(({ x }, isTap) => {
      if (!isTap) return;
      touch.onStart(x);
      touch.onEnd(x);
    });
  return Gesture.Race(drag, tap);
}
