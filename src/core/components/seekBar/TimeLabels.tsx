/*
 * Draws the time labels of a seek bar, which grow and brighten while it is pressed. The look is
 * animated from the shared flag without a render. The elapsed time is text and therefore does need
 * one, so it is derived as a string and goes through `useMirroredValue` to become the label's
 * child.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type DerivedValue,
} from 'react-native-reanimated';
import { palette, Text } from '#/designsystem';
import { useMirroredValue } from '../useMirroredValue';
import { formatElapsedTime } from './formatTime';

const Label = Animated.createAnimatedComponent(Text);
const RestingColor = palette.neutral[400];
const PressedColor = palette.neutral[50];

type Pressed = { shouldUpdateDesign: DerivedValue<boolean> };

export function AnimatedText({ shouldUpdateDesign, children }: PropsWithChildren<Pressed>) {
  // The emphasis comes in 100 ms and takes twice as long to go.
  const emphasis = useAnimatedStyle(() => {
    const isPressed = shouldUpdateDesign.get();
    const timing = { duration: isPressed ? 100 : 200 };
    return {
      color: withTiming(isPressed ? PressedColor : RestingColor, timing),
      fontSize: withTiming(isPressed ? 16 : 15, timing),
    };
  });
  return (
    <Label testID="animated-text-testId" style={[styles.label, emphasis]}>
      {children}
    </Label>
  );
}

type TimeChangeProps = Pressed & { share: DerivedValue<number>; durationSeconds: number };

export function TimeChange({ shouldUpdateDesign, share, durationSeconds }: TimeChangeProps) {
  // Deriving the finished text and not the share means that small moves within one second yield
  // the same string, with nothing new to show.
  const elapsed = useDerivedValue(() => formatElapsedTime(share.get(), durationSeconds));
  const text = useMirroredValue(elapsed, '00:00');
  return <AnimatedText shouldUpdateDesign={shouldUpdateDesign}>{text}</AnimatedText>;
}

/**
 * The fixed line height keeps the row still while the font grows from 15 to 16, and digits of
 * equal width keep the time from shifting as it counts.
 */
const styles = StyleSheet.create({
  label: { lineHeight: 20, fontVariant: ['tabular-nums'], userSelect: 'none' },
});
