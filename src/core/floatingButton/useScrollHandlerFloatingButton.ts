/*
 * Each scroll event passes through followScroll, and the resulting isHidden picks the target of
 * translateY, which the animated style eases towards. `scroll` carries the last offset and the
 * dragging flag from one event to the next, and the drag handlers change only that flag. The
 * handler and the style are returned for a caller to attach.
 */
import {
  Easing,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { closePreviousOpenableListItem } from '#/core/rows';
import { reportsDrags } from '#/platform/scrolling';
import { followScroll } from './floatingButtonTarget';

const CloseRowMs = 1000;
const Slide = { duration: 250, easing: Easing.inOut(Easing.ease) };

/** Slides a list's floating button out of the way while the list is dragged towards its end. */
export function useScrollHandlerFloatingButton() {
  // With a bottom inset of 34 the button travels 114, so it clears the inset as well.
  const hideDistance = 80 + useSafeAreaInsets().bottom;
  // Without reported drags the flag starts as true, since no onBeginDrag would set it.
  const scroll = useSharedValue({ lastContentOffset: 0, isScrolling: !reportsDrags, isHidden: false });
  const translateY = useSharedValue(0);

  const scrollHandler = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      scroll.set(followScroll(scroll.get(), contentOffset.y));
      translateY.set(scroll.get().isHidden ? hideDistance : 0);
    },
    onBeginDrag: () => {
      // Scroll handlers run on the UI thread, so this plain function has to be handed to the RN
      // thread.
      scheduleOnRN(closePreviousOpenableListItem, CloseRowMs);
      scroll.set({ ...scroll.get(), isScrolling: true });
    },
    onEndDrag: () => scroll.set({ ...scroll.get(), isScrolling: false }),
  });
  const animatedFloatingButtonStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(translateY.get(), Slide) }],
  }));
  return { scrollHandler, animatedFloatingButtonStyle };
}
