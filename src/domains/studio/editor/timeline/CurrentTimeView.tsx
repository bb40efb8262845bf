// oxlint-disable-next-line no-restricted-imports -- nobody types into it
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';
import Animated, { useAnimatedProps, useDerivedValue, type DerivedValue } from 'react-native-reanimated';
import { fontSizes, palette, spacing } from '#/designsystem';
import { PLAYBACK_TIMELINE_HEIGHT } from '../constants';

/** A text field is the only text that the animation thread can write. */
const AnimatedText = Animated.createAnimatedComponent(TextInput);

/**
 * Counts without a React render per change: the time becomes text on the animation thread and is
 * written straight into the field.
 */
export function CurrentTimeView({ currentTime }: { currentTime: DerivedValue<number> }) {
  // Times within the same tenth give the same text: 12.31 and 12.34 both read 12.3.
  const text = useDerivedValue(() => currentTime.get().toFixed(1));
  // `text` is a native property that the TextInput types do not list, hence the cast.
  const shown = useAnimatedProps(() => ({ text: text.get(), defaultValue: text.get() }) as TextInputProps);
  return (
    <View style={styles.box}>
      <AnimatedText
        aria-label="Current time"
        readOnly
        tabIndex={-1}
        animatedProps={shown}
        style={styles.time}
      />
    </View>
  );
}

/**
 * Digits of equal width keep the centred text from shifting as it counts, and touches pass through
 * the box.
 */
const styles = StyleSheet.create({
  box: {
    height: PLAYBACK_TIMELINE_HEIGHT,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: spacing.xs,
    borderColor: palette.neutral[800],
    backgroundColor: palette.neutral[900],
    pointerEvents: 'none',
  },
  time: {
    width: '100%',
    padding: 0,
    textAlign: 'center',
    color: palette.neutral[50],
    fontSize: fontSizes.md,
    fontVariant: ['tabular-nums'],
  },
});
