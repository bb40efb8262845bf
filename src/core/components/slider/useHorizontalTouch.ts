import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

/** Each gets the horizontal position in the view, which lies outside it when the finger does. */
export type HorizontalTouchHandlers = Record<
  'onStart' | 'onMove' | 'onEnd' | 'onCancel',
  (x: number) => void
>;

/** The props of a view that follows a finger or the mouse from the moment it comes down. */
export function useHorizontalTouch(touch: HorizontalTouchHandlers, isDisabled = false) {
  // Once the finger has left the view, Android measures `locationX` from whichever view lies under it.
  const pointer = useRef({ pageLeft: 0, x: 0 });
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    pointer.current.x = nativeEvent.pageX - pointer.current.pageLeft;
    return pointer.current.x;
  };
  return {
    pointerEvents: 'box-only',
    onStartShouldSetResponder: () => !isDisabled,
    onResponderTerminationRequest: () => false,
    onResponderGrant(event) {
      pointer.current.pageLeft = event.nativeEvent.pageX - event.nativeEvent.locationX;
      touch.onStart(follow(event));
      // Keeps an Android scroll view around it from taking the drag away.
      return true;
    },
    onResponderMove: (event) => touch.onMove(follow(event)),
    onResponderRelease: (event) => touch.onEnd(follow(event)),
    onResponderTerminate: () => touch.onCancel(pointer.current.x),
  } satisfies ViewProps;
}
