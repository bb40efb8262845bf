import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useDerivedValue, useSharedValue, withSpring } from 'react-native-reanimated';
import { useAnimatedPosition } from '../../engine';
import { WIDTH_PER_SECOND } from '../constants';
import { followingStartTime, maxStartTimeOf, scrolledStartTime, toHundredths } from './geometry';

const Fling = { damping: 50, stiffness: 100, mass: 1 };

type Input = { maxDurationInMs: number; timelineVisibleWidth: number };

/** Which stretch of the project is in view, and where the playhead stands. All of it runs on the animation thread. */
export function useEditorTimelineScroll({ maxDurationInMs, timelineVisibleWidth }: Input) {
  const currentTime = useAnimatedPosition();
  const startTime = useSharedValue(0);
  /** What a drag or a fling has added to `startTime`, in px. */
  const scrollX = useSharedValue(0);
  const isAutoFollowEnabled = useSharedValue(true);
  const maxStartTime = maxStartTimeOf(maxDurationInMs, timelineVisibleWidth);
  const halfTimelineVisibleDuration = timelineVisibleWidth / 2 / WIDTH_PER_SECOND;

  useAnimatedReaction(
    () =>
      isAutoFollowEnabled.get()
        ? followingStartTime(currentTime.get(), halfTimelineVisibleDuration, maxStartTime)
        : undefined,
    (followed) => {
      if (followed === undefined) return;
      startTime.set(followed);
      scrollX.set(0);
    },
  );

  const visibleStartTime = useDerivedValue(() =>
    toHundredths(scrolledStartTime(startTime.get(), scrollX.get(), maxStartTime)),
  );

  // While following, the start is taken unrounded, or the playhead would tremble in the middle.
  const playheadPosition = useDerivedValue(() => {
    const time = currentTime.get();
    const start = isAutoFollowEnabled.get()
      ? followingStartTime(time, halfTimelineVisibleDuration, maxStartTime)
      : visibleStartTime.get();
    return (time - start) * WIDTH_PER_SECOND;
  });

  const pan = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-20, 20])
    .onBegin(() => {
      'worklet';
      // A finger stops a fling, also one that then only taps.
      startTime.set(scrolledStartTime(startTime.get(), scrollX.get(), maxStartTime));
      scrollX.set(0);
    })
    .onStart(() => {
      'worklet';
      isAutoFollowEnabled.set(false);
    })
    .onUpdate(({ translationX }) => {
      'worklet';
      scrollX.set(-translationX);
    })
    .onEnd(({ velocityX }) => {
      'worklet';
      scrollX.set(withSpring(scrollX.get() - velocityX, { ...Fling, velocity: -velocityX }));
    });

  return {
    gestures: Gesture.Simultaneous(pan),
    currentTime,
    playheadPosition,
    visibleStartTime,
    isAutoFollowEnabled,
    disableAutoFollow: () => isAutoFollowEnabled.set(false),
    enableAutoFollow: () => isAutoFollowEnabled.set(true),
  };
}
