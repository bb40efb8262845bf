import { useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { clearAnimatedIntervals, setAnimatedInterval } from './animatedInterval';

const AUTO_PLAY_INTERVAL_STEPS = 100;

type Options = { itemCount: number; autoPlayInterval?: number; canLoop?: boolean };

/** Its functions are for the UI thread. */
export function useShowcaseCarousel({ itemCount, autoPlayInterval = 5000, canLoop = false }: Options) {
  const activeIndex = useSharedValue(0);
  // Without motion each card has played from the start, and waits for a tap.
  const isStill = useReducedMotion();
  const firstProgress = isStill ? 1 : 0;
  const progress = useSharedValue(firstProgress);
  const ItemLastIndex = itemCount - 1;

  const nextCard = () => {
    'worklet';
    const isAtEnd = activeIndex.get() === ItemLastIndex;
    if (isAtEnd && !canLoop) {
      clearAnimatedIntervals();
      progress.set(1);
      return;
    }
    activeIndex.set(isAtEnd ? 0 : activeIndex.get() + 1);
    progress.set(firstProgress);
  };

  const previousCard = () => {
    'worklet';
    if (activeIndex.get() > 0) activeIndex.set(activeIndex.get() - 1);
    else if (canLoop) activeIndex.set(ItemLastIndex);
    progress.set(firstProgress);
  };

  const startAutoPlay = () => {
    'worklet';
    // Two fingers that come up would otherwise play at twice the speed.
    clearAnimatedIntervals();
    if (isStill) return;
    setAnimatedInterval(() => {
      if (progress.get() >= 1) nextCard();
      else progress.set(progress.get() + 1 / AUTO_PLAY_INTERVAL_STEPS);
    }, autoPlayInterval / AUTO_PLAY_INTERVAL_STEPS);
  };

  return {
    activeIndex,
    progress,
    nextCard,
    previousCard,
    startAutoPlay,
    stopAutoPlay: clearAnimatedIntervals,
  };
}
