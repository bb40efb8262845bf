/*
 * Turns touches and steps into requests to seek, and tells assistive technology where playback is.
 * Touches go through the gesture to the handlers in `touch`, while steps by keyboard or screen
 * reader are converted to a share for `onStep`. The announced value is derived from `progress` as
 * an animated prop, so it changes without a render.
 */
import type { PropsWithChildren } from 'react';
import type { ViewProps } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedProps, useDerivedValue, type DerivedValue } from 'react-native-reanimated';
import { toFraction } from '#/designsystem';
import { sliderStepProps, sliderValueProps } from '#/platform/slider';
import { useHorizontalTouch, type HorizontalTouchHandlers } from '../slider/useHorizontalTouch';
import { formatTime } from './formatTime';

const StepSeconds = 5;

export type SeekTouchHandlers = HorizontalTouchHandlers;

type Props = PropsWithChildren<
  Pick<ViewProps, 'style' | 'hitSlop' | 'onLayout' | 'testID' | 'aria-label'>
> & {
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
  const gesture = useHorizontalTouch(touch, isDisabled);
  // Seconds become a share of the whole: a direction of 1 from the middle of 100 seconds adds 0.05
  // and passes on 0.55.
  const step = (direction: number) => {
    // Without a duration there is no share to compute, as dividing by 0 would give Infinity.
    if (isDisabled || !durationSeconds) return;
    onStep(progress.get() + (direction * StepSeconds) / durationSeconds);
  };

  // Cut to whole seconds, so that the props below change only when another second is reached and
  // not with every small move of `progress`.
  const second = useDerivedValue(() => Math.floor(toFraction(progress.get()) * durationSeconds));
  const value = useAnimatedProps(() =>
    sliderValueProps({
      now: second.get(),
      max: Math.floor(durationSeconds),
      text: `${formatTime(second.get())} of ${formatTime(durationSeconds)}`,
    }),
  );

  // The order of the props matters: `view` brings the children and can replace the default label,
  // but not the role or the step handlers after it. `box-only` makes the area itself the target of
  // touches instead of its children, and `pan-y` leaves vertical scrolling to the browser.
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View
        collapsable={false}
        pointerEvents="box-only"
        aria-label="Playback position"
        {...view}
        {...sliderStepProps(step)}
        role="slider"
        aria-disabled={isDisabled}
        animatedProps={value}
        style={[style, { cursor: isDisabled ? 'auto' : 'pointer' }]}
      />
    </GestureDetector>
  );
}
