/*
 * Draws the scrolling ruler and lets the user seek on it, by a tap or by slider steps, which both
 * end in `onTapOnPosition`. The strip follows the visible start on the animation thread, while
 * React renders batches again only when another one comes into view or the width changes. Nothing
 * is drawn on the strip until the layout has given a width.
 */
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedProps,
  useAnimatedStyle,
  useDerivedValue,
  type DerivedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { formatTime, useMirroredValue } from '#/core/components';
import { palette, useComponentSize } from '#/designsystem';
import { sliderStepProps, sliderValueProps } from '#/platform/slider';
import { PLAYBACK_TIMELINE_HEIGHT, WIDTH_PER_SECOND } from '../constants';
import { batchesFrom, batchStartOf, positionMsAt } from './geometry';
import { RulerBatch } from './RulerBatch';

const KeyStepSeconds = 5;

type Props = {
  visibleStartTime: DerivedValue<number>;
  /**
   * Takes milliseconds, whereas `visibleStartTime` and `currentTime` are in seconds.
   */
  onTapOnPosition: (positionMs: number) => void;
  /** These two make the ruler a slider for keyboards and screen readers. */
  currentTime: DerivedValue<number>;
  maxDurationInMs: number;
};

/** Each batch has a fixed place on the strip, so a new one that is drawn late moves nothing. */
function Batches({
  visibleStartTime,
  visibleSeconds,
}: Pick<Props, 'visibleStartTime'> & { visibleSeconds: number }) {
  // Changes only when the view crosses a multiple of `visibleSeconds`: with 10 s in view, any
  // start from 20 to just under 30 gives 10, and so the batches at 10, 20 and 30.
  const currentBatch = useDerivedValue(() => batchStartOf(visibleStartTime.get(), visibleSeconds));
  // The initial value is what `batchStartOf` gives for a view that starts at 0.
  const first = useMirroredValue(currentBatch, -visibleSeconds);
  return batchesFrom(first, visibleSeconds).map((from) => (
    <RulerBatch key={from} from={from} seconds={visibleSeconds} />
  ));
}

export function TimelineView({ visibleStartTime, onTapOnPosition, currentTime, maxDurationInMs }: Props) {
  const [{ width }, onLayout] = useComponentSize();
  // Rounded up, so that a batch is never narrower than the column: 656 px are 20.5 s and give
  // batches of 21 s.
  const visibleSeconds = Math.ceil(width / WIDTH_PER_SECOND);
  const scrolled = useAnimatedStyle(() => ({
    transform: [{ translateX: -visibleStartTime.get() * WIDTH_PER_SECOND }],
  }));

  const tap = Gesture.Tap().onEnd(({ x }, isTap) => {
    'worklet';
    // The gesture ends on the animation thread, but the callback is an ordinary function that has
    // to run on the React Native one.
    if (isTap) scheduleOnRN(onTapOnPosition, positionMsAt(x, visibleStartTime.get()));
  });
  // Held at the beginning: one step back from 3 s leads to 0, not to -2000 ms.
  const step = (direction: number) =>
    onTapOnPosition(Math.max(currentTime.get() + direction * KeyStepSeconds, 0) * 1000);
  // Whole seconds, so that the spoken value changes once per second and not with every frame.
  const second = useDerivedValue(() => Math.floor(currentTime.get()));
  const value = useAnimatedProps(() =>
    sliderValueProps({
      now: second.get(),
      max: Math.floor(maxDurationInMs / 1000),
      text: formatTime(second.get()),
    }),
  );

  return (
    <GestureDetector gesture={tap} touchAction="pan-y">
      <Animated.View
        role="slider"
        aria-label="Timeline"
        {...sliderStepProps(step)}
        animatedProps={value}
        onLayout={onLayout}
        style={styles.ruler}
      >
        <Animated.View aria-hidden style={[styles.strip, scrolled]}>
          {visibleSeconds > 0 && (
            <Batches visibleStartTime={visibleStartTime} visibleSeconds={visibleSeconds} />
          )}
        </Animated.View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  ruler: {
    height: PLAYBACK_TIMELINE_HEIGHT,
    overflow: 'hidden',
    backgroundColor: palette.neutral[1000],
    cursor: 'pointer',
  },
  strip: { flex: 1, pointerEvents: 'none' },
});
