/*
 * Lays the cards side by side in a scroll view that the user cannot drag, and lets `activeIndex`
 * decide which one is in view. The hook owns that index, the progress and the auto-play, and
 * changes them on the UI thread. Reactions here follow the index by scrolling the pager and by
 * marking the other pages as aside. React state holds only what a render needs, such as each
 * page's aside flag.
 */
import { useEffect, useEffectEvent, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { useOwnWidth } from '../useOwnWidth';
import { ProgressBarUnit } from './ProgressBarUnit';
import { TouchArea } from './TouchArea';
import { useShowcaseCarousel } from './useShowcaseCarousel';

export type ShowcaseCardProps = { index: number; activeIndex: SharedValue<number> };

type Props = {
  cards: ComponentType<ShowcaseCardProps>[];
  canLoop?: boolean;
  /**
   * Milliseconds for one card, which the hook splits into 100 steps of progress: 3000 gives a step
   * of 30 ms, rounded up to whole frames.
   */
  autoPlayInterval?: number;
  /** The strip at the bottom that takes no taps, so that the cards' buttons can. */
  buttonAreaMargin?: number;
  isPaused?: boolean;
};

/** Keeps screen readers and the keyboard to the card in view. */
function Page({
  Card,
  width,
  index,
  activeIndex,
}: ShowcaseCardProps & { Card: Props['cards'][number]; width: number }) {
  // Card 0 alone starts in view, which has to match the index the hook starts with.
  const [isAside, setAside] = useState(index > 0);
  // The reaction runs on the UI thread, so the React state has to be set by way of the React
  // Native thread.
  useAnimatedReaction(
    () => activeIndex.get() !== index,
    (isAsideNow) => scheduleOnRN(setAside, isAsideNow),
  );
  return (
    <View aria-hidden={isAside} {...{ inert: isAside }} style={{ width, flexGrow: 1 }}>
      <Card index={index} activeIndex={activeIndex} />
    </View>
  );
}

/** Plays its cards one after another. All that moves runs on the UI thread. */
export function ShowcaseCarousel({
  cards,
  canLoop = false,
  autoPlayInterval = 3000,
  buttonAreaMargin = 100,
  isPaused = false,
}: Props) {
  const carousel = useShowcaseCarousel({ itemCount: cards.length, autoPlayInterval, canLoop });
  const { activeIndex, progress, startAutoPlay, stopAutoPlay } = carousel;
  const pager = useAnimatedRef<Animated.ScrollView>();
  const [width, onLayout] = useOwnWidth();
  const { top } = useSafeAreaInsets();

  // Depends on the width too, so after a resize the active card is brought back into place: card 2
  // at a width of 400 belongs at 800.
  useAnimatedReaction(
    () => activeIndex.get() * width,
    (x) => scrollTo(pager, x, 0, true),
  );
  // `startAutoPlay` is made anew in the hook's render. As an effect event it stays out of the
  // dependencies below, where a new function would restart the timer.
  const play = useEffectEvent(() => scheduleOnUI(startAutoPlay));
  useEffect(() => {
    // Going into a pause runs the cleanup of the effect before, which stops the timer but leaves
    // `progress` alone, so the card later goes on from where it was.
    if (isPaused) return;
    play();
    return () => scheduleOnUI(stopAutoPlay);
  }, [isPaused, stopAutoPlay]);

  return (
    <View style={styles.container} onLayout={onLayout}>
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
      >
        {cards.map((Card, index) => (
          <Page key={index} Card={Card} width={width} index={index} activeIndex={activeIndex} />
        ))}
      </Animated.ScrollView>
      <TouchArea carousel={carousel} bottom={buttonAreaMargin} />
      <View style={[styles.progress, { top }]}>
        {cards.map((_, index) => (
          <ProgressBarUnit key={index} index={index} activeIndex={activeIndex} progress={progress} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: 'black' },
  progress: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    padding: 10,
    opacity: 0.8,
    pointerEvents: 'none',
  },
});
