import { useRef, type PropsWithChildren } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import Animated, { useAnimatedProps, useDerivedValue, type DerivedValue } from 'react-native-reanimated';
import { sliderStepProps, sliderValueProps } from '#/platform/slider';
import { formatTime } from './formatTime';

const StepSeconds = 5;

/** Each gets the horizontal position in the area, which lies outside it when the finger does. */
export type SeekTouchHandlers = Record<'onStart' | 'onMove' | 'onEnd' | 'onCancel', (x: number) => void>;

type Props = PropsWithChildren<Pick<ViewProps, 'style' | 'hitSlop' | 'onLayout' | 'testID'>> & {
  progress: DerivedValue<number>;
  durationSeconds: number;
  isDisabled?: boolean;
  touch: SeekTouchHandlers;
  /** A step by keyboard or screen reader, as the share it leads to, which can lie outside 0 to 1. */
  onStep: (share: number) => void;
};

/** A slider without a look of its own, for finger, mouse, keyboard and screen reader. */
export function SeekArea({
  progress,
  durationSeconds,
  isDisabled = false,
  touch,
  onStep,
  style,
  ...view
}: Props) {
  // Once the finger has left the view, Android measures `locationX` from whichever view lies under it.
  const pointer = useRef({ pageLeft: 0, x: 0 });
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    pointer.current.x = nativeEvent.pageX - pointer.current.pageLeft;
    return pointer.current.x;
  };
  const start = (event: GestureResponderEvent) => {
    pointer.current.pageLeft = event.nativeEvent.pageX - event.nativeEvent.locationX;
    touch.onStart(follow(event));
  };
  const step = (direction: number) => {
    if (isDisabled || !durationSeconds) return;
    onStep(progress.get() + (direction * StepSeconds) / durationSeconds);
  };

  const second = useDerivedValue(() =>
    Math.floor(Math.min(Math.max(progress.get(), 0), 1) * durationSeconds),
  );
  const value = useAnimatedProps(() =>
    sliderValueProps({
      now: second.get(),
      max: Math.floor(durationSeconds),
      text: `${formatTime(second.get())} of ${formatTime(durationSeconds)}`,
    }),
  );

  return (
    <Animated.View
      {...view}
      {...sliderStepProps(step)}
      role="slider"
      aria-label="Playback position"
      aria-disabled={isDisabled}
      animatedProps={value}
      style={[style, { cursor: isDisabled ? 'auto' : 'pointer' }]}
      pointerEvents="box-only"
      onStartShouldSetResponder={() => !isDisabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={start}
      onResponderMove={(event) => touch.onMove(follow(event))}
      onResponderRelease={(event) => touch.onEnd(follow(event))}
      onResponderTerminate={() => touch.onCancel(pointer.current.x)}
    />
  );
}
