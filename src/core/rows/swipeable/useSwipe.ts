import { useId, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { swallowClickAfterDrag } from '#/platform/dragClick';
import { useSwipeableItemContext } from './SwipeableItemProvider';

const Friction = 1.5;
const OpenThreshold = 70;
const CloseThreshold = 20;
/** A flick counts as if the finger had gone on for this many seconds. */
const Toss = 0.05;
const Spring = { duration: 250, dampingRatio: 1 };

type Phase = 'untouched' | 'revealed' | 'closed';

/** The gesture kit's own swipeable row tells nothing of a finger going down, and weighs on every row of a list. */
export function useSwipe(actionsWidth: number) {
  const id = useId();
  const { makeCurrent } = useSwipeableItemContext();
  const [phase, setPhase] = useState<Phase>('untouched');
  /** How far the row has moved to the left. */
  const shift = useSharedValue(0);
  const shiftAtStart = useSharedValue(0);

  function close() {
    'worklet';
    if (shift.get() === 0) return;
    shift.set(
      withSpring(0, Spring, (isFinished) => {
        if (isFinished) scheduleOnRN(setPhase, 'closed');
      }),
    );
  }

  const becomeCurrent = () => makeCurrent(id, close);

  /** Anew at the end of a swipe: a second finger on another row may have closed this one meanwhile. */
  function reveal() {
    becomeCurrent();
    setPhase('revealed');
  }

  const pan = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-15, 15])
    .onBegin(() => scheduleOnRN(becomeCurrent))
    .onStart(() => {
      shiftAtStart.set(shift.get());
      scheduleOnRN(setPhase, 'revealed');
    })
    .onUpdate(({ translationX }) => shift.set(Math.max(shiftAtStart.get() - translationX / Friction, 0)))
    .onEnd(({ translationX, velocityX }, isReleased) => {
      scheduleOnRN(swallowClickAfterDrag);
      const moved = -(translationX + velocityX * Toss) / Friction;
      const wasOpen = shiftAtStart.get() > actionsWidth / 2;
      if (isReleased && moved > (wasOpen ? -CloseThreshold : OpenThreshold)) {
        shift.set(withSpring(actionsWidth, Spring));
        scheduleOnRN(reveal);
      } else if (shift.get() === 0) scheduleOnRN(setPhase, 'closed');
      else close();
    });

  return { pan, shift, phase, close };
}
