/*
 * Lets the user pick one of three environments and restart the application in it. The choice stays
 * in local state until Apply is pressed; then the session is signed out and the switch begins.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonGroup, Container, Text, spacing, useBusyAction } from '#/designsystem';
import { Config, Environment } from '#/foundation/config';
import { useAuth } from '#/identity';
import { useChangeEnv } from './useChangeEnv';

const Choices = [
  { element: Environment.Dev, displayValue: 'Development' },
  { element: Environment.Demo, displayValue: 'Demo' },
  { element: Environment.Partner, displayValue: 'Partner' },
].map((choice) => ({ ...choice, isDefault: choice.element === Config.environment }));

export function ChangeEnvScreen() {
  const { signOut } = useAuth();
  const { changeEnv } = useChangeEnv();
  // Starts at the running environment, so Apply without a new choice restarts in the same one.
  const [selected, setSelected] = useState(Config.environment);
  const [isApplying, whileApplying] = useBusyAction();
  // Sign-out has to settle before changeEnv, which resets storage and reloads. If it rejects, the
  // switch is skipped.
  const apply = () => whileApplying(() => signOut().then(() => changeEnv(selected)));

  return (
    <Container isPageLayout>
      <View style={styles.column}>
        <Text style={styles.current}>Current environment: {Config.environment}</Text>
        <ButtonGroup elements={Choices} onSelect={setSelected} />
        <Button isRounded title="Apply" isLoading={isApplying} onPress={apply} />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 640, gap: spacing.md },
  current: { marginBottom: spacing.md, textAlign: 'center' },
});
