/*
 * Offers buttons that cause errors in different ways, to check that each kind reaches Bugsnag: one
 * logged, one native crash, one thrown from a press handler and one thrown while drawing. The last
 * goes through state, since an error boundary catches only what is thrown while React renders.
 */
import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button, Text, spacing } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { devMenu } from '#/platform/devMenu';

/**
 * The error is built and logged but not thrown, so the application runs on.
 */
const logHandledError = () =>
  log.error('Bugsnag integration', EventIds.BugsnagIntegration, new Error('handled error!'));

/**
 * Thrown from a press handler, which React's error boundaries do not cover, so it ends up
 * unhandled.
 */
function crashScript() {
  throw new Error('Bugsnag integration: crash on the script side');
}

/**
 * The declared return type lets it stand as a JSX element, although it never returns.
 */
function CrashingComponent(): ReactNode {
  throw new Error('Bugsnag integration: crash in a component');
}

const Title = ({ children, isFirst }: PropsWithChildren<{ isFirst?: boolean }>) => (
  <Text size="lg" role="heading" style={[styles.text, !isFirst && styles.nextSection]}>
    {children}
  </Text>
);

const Note = ({ children }: PropsWithChildren) => (
  <Text contrast="low" style={styles.text}>
    {children}
  </Text>
);

export function BugsnagScreen() {
  // Starts as false on each mount, so a screen mounted anew after the crash draws normally until
  // the button is pressed again.
  const [isCrashing, setIsCrashing] = useState(false);
  return (
    <ScrollView contentContainerStyle={styles.column}>
      <Title isFirst>Handled errors</Title>
      <Note>The button logs an error, which must appear in Bugsnag as a handled one.</Note>
      <Button title="JS side" onPress={logHandledError} />

      <Title>Unhandled errors</Title>
      <Note>Each button simulates a crash, which must appear in Bugsnag as an unhandled error.</Note>
      <Note>⚠️ Relaunch the application before you look at the dashboard.</Note>
      <Button title="Native side" onPress={devMenu.makeItCrash} />
      <Button title="JS side" onPress={crashScript} />

      <Title>Handled error with error boundary</Title>
      <Note>Press the button to make the screen crash but be caught by the error boundary.</Note>
      <Button title="Crash the screen" onPress={() => setIsCrashing(true)} />
      {isCrashing && <CrashingComponent />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.lg, padding: spacing.md, paddingBottom: spacing.jb },
  text: { textAlign: 'center' },
  nextSection: { marginTop: 32 },
});
