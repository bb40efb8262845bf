/*
 * Renders a row that unfolds a strip of elements beneath itself when pressed. useUnfolding holds
 * the phase and an animated progress from 0 to 1, which here becomes the strip's height and
 * opacity and the blend of the background. Moving a finger across an open row folds it again.
 * While the row is not enabled, a press closes the row that is open elsewhere and then runs
 * `onPress`.
 */
import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { closePreviousOpenableListItem, setClosePreviousOpenableListItem } from './openableListItemStore';
import { useUnfolding } from './useUnfolding';

/** No finger taps without trembling by a few points. */
const TapSlop = 6;

type Props = {
  render: (row: { onPress: () => unknown; isExpanded?: boolean }) => ReactNode;
  /** What a press does while the row is not openable. */
  onPress: () => unknown;
  isEnabled: boolean;
  elements: ReactNode;
  elementsHeight?: number;
  backgroundColor: { closed: string; opened: string };
};

export function OpenableListItem({ isEnabled, onPress, ...props }: Props) {
  // The unfolding hooks live in a component of their own, so a row that is not enabled does not
  // run them. Switching `isEnabled` off unmounts that component, and its phase starts as closed
  // the next time.
  if (isEnabled) return <UnfoldingRow {...props} />;
  return props.render({
    onPress() {
      closePreviousOpenableListItem();
      // Empties the slot, so that later calls do not reach a row that has already been told to
      // close.
      setClosePreviousOpenableListItem(undefined);
      return onPress();
    },
  });
}

/** Listens to the touches on their way to the row, and claims none of them. */
function useMoveWatcher(onMove: () => void) {
  const start = useRef({ pageX: 0, pageY: 0 });
  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      start.current = { pageX, pageY };
      return false;
    },
    onMoveShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
      // Measures the straight distance from the touch's start: 3 and 4 points make 5 and still
      // count as a tap, 5 and 5 make about 7.1 and do not. It may fire on many moves of one touch,
      // which is harmless as `close` returns at once unless the row is open.
      if (Math.hypot(pageX - start.current.pageX, pageY - start.current.pageY) > TapSlop) onMove();
      return false;
    },
  };
}

function UnfoldingRow({
  render,
  elements,
  elementsHeight = 60,
  backgroundColor,
}: Omit<Props, 'isEnabled' | 'onPress'>) {
  const { phase, progress, toggle, close } = useUnfolding();
  const moveWatcher = useMoveWatcher(close);
  const { closed, opened } = backgroundColor;

  const blend = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [closed, opened]),
  }));
  // Halfway, a strip of 60 is 30 high and half transparent.
  const strip = useAnimatedStyle(() => ({
    height: progress.get() * elementsHeight,
    opacity: progress.get(),
  }));

  // The elements keep their full height inside the growing strip, so they are uncovered and not
  // squeezed. They stay mounted while closing and go when the phase is back to `closed`, or the
  // fold would show an empty strip.
  return (
    <Animated.View style={blend}>
      <View {...moveWatcher}>{render({ onPress: toggle, isExpanded: phase === 'open' })}</View>
      <Animated.View style={[styles.strip, strip]}>
        {phase !== 'closed' && <View style={{ height: elementsHeight }}>{elements}</View>}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ strip: { overflow: 'hidden' } });
