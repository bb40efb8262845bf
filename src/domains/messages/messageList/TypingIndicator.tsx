/*
 * Shows three pulsing dots and a line naming who is typing in a channel or in one of its threads.
 * The typists come from the channel's state, and the first of them is named while the rest are
 * counted.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { palette, spacing, Text } from '#/designsystem';
import type { Channel } from '../client/types';
import { useChannelState } from '../connection';

/**
 * Opacity peaks 360 ms into the 1200 ms cycle, is back at 0.3 by 720 ms and then rests. The dot's
 * own style has 0.3 as well, so nothing jumps while the delay runs.
 */
const pulse = (delay: number) => ({
  animationName: { '0%': { opacity: 0.3 }, '30%': { opacity: 1 }, '60%': { opacity: 0.3 } },
  animationDuration: 1200,
  animationDelay: delay,
  animationIterationCount: 'infinite' as const,
});

/** Its line is there whether or not anybody types, so that the messages above it stay where they are. */
export function TypingIndicator({ channel, parentId }: { channel: Channel; parentId?: string }) {
  // Without a parentId only typists without a parent_id match, so typing in a thread stays out of
  // the main list. Ann, Ben and Cem give "Ann and 2 more are typing".
  const [first, ...others] = useChannelState(channel, ({ typing }) =>
    typing.filter((typist) => typist.parent_id === parentId).map(({ user }) => user.name ?? 'Someone'),
  );
  return (
    <View style={styles.line}>
      {!!first && (
        <>
          {[0, 160, 320].map((delay) => (
            <Animated.View key={delay} style={[styles.dot, pulse(delay)]} />
          ))}
          <Text size="sm" contrast="low" numberOfLines={1} style={styles.text}>
            {others.length ? `${first} and ${others.length} more are typing` : `${first} is typing`}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 3, minHeight: 22, paddingHorizontal: spacing.md },
  dot: { width: 5, height: 5, borderRadius: 3, opacity: 0.3, backgroundColor: palette.neutral[300] },
  text: { flexShrink: 1, marginLeft: spacing.xxs },
});
