/*
 * Joins the touch area, the look and the time labels of a seek bar around one derived share. That
 * share follows the finger while one is down and `progress` otherwise. The caller hears of a touch
 * only when the finger lifts, so dragging moves the bar and the elapsed time without seeking along
 * the way. Children take the place of the plain bar and get the same share through the context.
 */
import { createContext, use, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue, useSharedValue, type DerivedValue } from 'react-native-reanimated';
import { spacing, useComponentSize } from '#/designsystem';
import { formatTime } from './formatTime';
import { AnimatedContainer, AnimatedProgressBar } from './PlainBar';
import { SeekArea, type SeekTouchHandlers } from './SeekArea';
import { AnimatedText, TimeChange } from './TimeLabels';

type Props = PropsWithChildren<{
  height: number;
  progress: DerivedValue<number>;
  durationSeconds: number;
  isDisabled?: boolean;
  /** Gets the share of the width at which the finger left, which can lie outside 0 to 1. */
  onPress: (share: number) => void;
}>;

/**
 * Undefined outside a seek bar, where `useShownShare` falls back to the progress it was given.
 */
const ShownShare = createContext<DerivedValue<number> | undefined>(undefined);

/** For the content of a seek bar: the share under the finger while one is down, else `progress`. */
export const useShownShare = (progress: DerivedValue<number>) => use(ShownShare) ?? progress;

export function SeekProgressBar({ height, progress, durationSeconds, isDisabled, onPress, children }: Props) {
  const [size, onLayout] = useComponentSize();
  // A width of 0 would turn the divisions below into NaN or Infinity.
  const width = size.width || 1;
  // True while a finger is down. It picks the source of `share` and also sets the pressed look of
  // the bar and the labels.
  const shouldUpdateDesign = useSharedValue(false);
  const longPressProgress = useSharedValue(0);
  const share = useDerivedValue(() => (shouldUpdateDesign.get() ? longPressProgress.get() : progress.get()));

  const touch: SeekTouchHandlers = {
    onStart(x) {
      // Set before the flag, or `share` could briefly show where the previous touch was.
      longPressProgress.set(x / width);
      shouldUpdateDesign.set(true);
    },
    onMove(x) {
      // Moves past either end are ignored and the bar keeps its last place inside.
      if (x >= 0 && x <= width) longPressProgress.set(x / width);
    },
    onEnd(x) {
      // Asks for the seek before letting go, because from the next line on `share` reads
      // `progress` again. Unlike a move, an end outside the bar still counts: 330 on a width of
      // 300 is passed on as 1.1.
      onPress(x / width);
      shouldUpdateDesign.set(false);
    },
    // A cancelled touch falls back to `progress` and seeks nowhere.
    onCancel: () => shouldUpdateDesign.set(false),
  };

  return (
    <View style={[styles.bar, { height }]} onLayout={onLayout}>
      <SeekArea
        style={styles.area}
        hitSlop={10}
        progress={share}
        durationSeconds={durationSeconds}
        isDisabled={isDisabled}
        touch={touch}
        onStep={onPress}
      >
        {children ? (
          <ShownShare value={share}>{children}</ShownShare>
        ) : (
          <AnimatedContainer shouldUpdateDesign={shouldUpdateDesign}>
            <AnimatedProgressBar shouldUpdateDesign={shouldUpdateDesign} share={share} />
          </AnimatedContainer>
        )}
      </SeekArea>
      <View style={[styles.labels, !!children && styles.labelsUnderContent]}>
        <TimeChange shouldUpdateDesign={shouldUpdateDesign} share={share} durationSeconds={durationSeconds} />
        <AnimatedText shouldUpdateDesign={shouldUpdateDesign}>{formatTime(durationSeconds)}</AnimatedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%' },
  area: { flex: 1, justifyContent: 'center' },
  labels: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: spacing.sm,
  },
  labelsUnderContent: { paddingHorizontal: spacing.md },
});
