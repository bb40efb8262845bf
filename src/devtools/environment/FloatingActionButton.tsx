/*
 * Draws one choice of the expanding environment menu and switches to it on press. The parent's
 * flag and the index decide how far the button travels and when it grows, while the hook supplies
 * the switch and its progress.
 */
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withDelay, withSpring, withTiming } from 'react-native-reanimated';
import { Text, palette } from '#/designsystem';
import { Config, type Environment } from '#/foundation/config';
import { useChangeEnv } from './useChangeEnv';

type Props = { isExpanded: boolean; index: number; title: string; environment: Environment };

export const FloatingShadow = '-0.5px 3.5px 3px #17171733';
const Spring = { duration: 1200, overshootClamping: true, dampingRatio: 0.8 };

export function FloatingActionButton({ isExpanded, index, title, environment }: Props) {
  const { changeEnv, isInProgress } = useChangeEnv();
  const isDisabled = isInProgress || environment === Config.environment;
  // With index 2, expanding springs the button up by 120 and starts scaling it after 200 ms.
  // Collapsing brings both back to 0, the scale after the same delay.
  const motion = useAnimatedStyle(() => ({
    transform: [
      { translateY: withSpring(isExpanded ? -60 * index : 0, Spring) },
      { scale: withDelay(index * 100, withTiming(isExpanded ? 1 : 0)) },
    ],
  }));

  // A collapsed button stays mounted at scale 0, so it also has to be hidden from assistive
  // technology and disabled.
  return (
    <Animated.View aria-hidden={!isExpanded} style={[styles.place, motion]}>
      <Pressable
        role="button"
        disabled={isDisabled || !isExpanded}
        onPress={() => void changeEnv(environment)}
        style={[styles.pill, isDisabled && styles.disabled]}
      >
        <Text color={palette.neutral[900]} style={styles.title}>
          {title}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0 },
  pill: {
    width: 70,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    backgroundColor: palette.success[500],
    boxShadow: FloatingShadow,
  },
  disabled: { backgroundColor: palette.neutral[700] },
  title: { fontWeight: '500' },
});
