/*
 * Shows either a spinner or a failure text that can be pressed to retry, in the same place below a
 * list.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator, palette, spacing, Text, TouchableBackgroundColor } from '#/designsystem';
import { MessagesTheme } from '../MessagesTheme';

/**
 * There is no idle state: hasFailed false means the spinner, so the parent must leave this out
 * when no page is expected.
 */
type Props = { failureText: string; hasFailed: boolean; onRetry: () => void };

/** Stands at the end of what a list has loaded. */
export function NextPageNotice({ failureText, hasFailed, onRetry }: Props) {
  return (
    <View style={styles.room}>
      {hasFailed ? (
        <TouchableBackgroundColor
          defaultColor={MessagesTheme.errorNotification.backgroundColor}
          pressedColor={palette.accent[600]}
          hitSlop={spacing.xxs}
          onPress={onRetry}
          style={styles.failure}
        >
          <Text size="sm">{failureText}</Text>
        </TouchableBackgroundColor>
      ) : (
        <LoadingIndicator size={24} />
      )}
    </View>
  );
}

/**
 * The minimum height gives both states the same room while they fit in it, so switching between
 * them doesn't move the list.
 */
const styles = StyleSheet.create({
  room: { minHeight: 64, alignItems: 'center', justifyContent: 'center' },
  failure: { paddingVertical: spacing.xs, paddingHorizontal: spacing.md, borderRadius: 18 },
});
