import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, Text, WarningOutlined, palette, reloadAppAsync, spacing } from '#/designsystem';
import { BugsnagIntegration } from '#/foundation/crashReports';
import { EventIds, log } from '#/foundation/logging';
import { LocalStorage, UserStorageKeyNames } from '#/foundation/storage';

const Fallback = () => (
  <SafeAreaView style={styles.screen}>
    <View role="alert" style={styles.message}>
      <WarningOutlined size={100} color={palette.danger[300]} />
      <Text size="xl" style={styles.text}>
        Something went wrong
      </Text>
      <Text size="md" contrast="low" style={styles.text}>
        An error occurred but we're working on it.
      </Text>
    </View>
    <Button title="Retry" isRounded onPress={reloadAppAsync} style={styles.retry} />
  </SafeAreaView>
);

export class ErrorBoundary extends Component<PropsWithChildren, { hasError: boolean }> {
  state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: Error, info: ErrorInfo) {
    log.fatal('Component Unhandled Error', EventIds.ComponentUnhandledError, error, info);
    BugsnagIntegration.notify(error);
    // The next start would open the last tab again, which may be what can't be drawn.
    void LocalStorage.removeItem(UserStorageKeyNames.LastOpenHomeTab);
  }

  render() {
    return this.state.hasError ? <Fallback /> : this.props.children;
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', padding: spacing.xl },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.xs },
  text: { textAlign: 'center' },
  retry: { minWidth: 200 },
});
