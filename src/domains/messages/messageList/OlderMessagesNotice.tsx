/*
 * Shows a spinner while older messages load and a pressable text once that has failed. It keeps no
 * state, so the spinner returns only when the caller clears hasFailed, as loadOlder in
 * useOlderMessages does first.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator, palette, spacing, Text, TouchableBackgroundColor } from '#/designsystem';
import { MessagesTheme } from '../model/MessagesTheme';

export function OlderMessagesNotice({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => void }) {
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
          <Text size="sm">Couldn’t load older messages. Try again</Text>
        </TouchableBackgroundColor>
      ) : (
        <LoadingIndicator size={24} />
      )}
    </View>
  );
}

/**
 * The minimum height applies to both states, which keeps the swap between them from moving the
 * list.
 */
const styles = StyleSheet.create({
  room: { minHeight: 64, alignItems: 'center', justifyContent: 'center' },
  failure: { paddingVertical: spacing.xs, paddingHorizontal: spacing.md, borderRadius: 18 },
});
