/*
 * Covers the carousel down to the bottom strip with two invisible halves: a tap on the left one
 * goes back, on the right one forward, and a sideways swipe across them turns the card too.
 * Pressing stops the auto-play and letting go starts it again. The pressables' handlers run on the
 * React Native thread and schedule the carousel's functions, whereas the end of the swipe is
 * handled on the UI thread and calls them directly.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { swallowClickAfterDrag } from '#/platform/dragClick';
import type { useShowcaseCarousel } from './useShowcaseCarousel';

/**
 * A drag becomes a swipe after 10 points sideways but turns a card only beyond this distance:
 * ending at -61 shows the next card, ending at -60 stays.
 */
const SWIPE_THRESHOLD = 60;
const LongPressMs = 300;

/** Having one is what keeps a long press from counting as a tap. */
const onlyPause = () => undefined;

export function TouchArea({
  carousel,
  bottom,
}: {
  carousel: ReturnType<typeof useShowcaseCarousel>;
  bottom: number;
}) {
  const { nextCard, previousCard, startAutoPlay, stopAutoPlay } = carousel;
  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onEnd(({ translationX }) => {
      scheduleOnRN(swallowClickAfterDrag);
      if (translationX > SWIPE_THRESHOLD) previousCard();
      else if (translationX < -SWIPE_THRESHOLD) nextCard();
    });

  const half = (label: string, turn: () => void) => (
    <Pressable
      role="button"
      aria-label={label}
      delayLongPress={LongPressMs}
      onPressIn={() => scheduleOnUI(stopAutoPlay)}
      onPressOut={() => scheduleOnUI(startAutoPlay)}
      onPress={() => scheduleOnUI(turn)}
      onLongPress={onlyPause}
      style={styles.half}
    />
  );
  return (
    <GestureDetector gesture={swipe}>
      <View collapsable={false} style={[styles.area, { bottom }]}>
        {half('Previous card', previousCard)}
        {half('Next card', nextCard)}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, left: 0, right: 0, flexDirection: 'row' },
  half: { flex: 1 },
});
