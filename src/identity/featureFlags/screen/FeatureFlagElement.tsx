/*
 * Shows one flag as a row with a switch that sets a local override. The switch shows the chosen
 * value at once and returns to the flag's own value when the override has settled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, palette, spacing } from '#/designsystem';
import { Switch } from '#/designsystem/chips/Switch';
import { EventIds, log } from '#/foundation/logging';
import type { FeatureFlag, FeatureFlagName } from '../flags';

type Props = { flag: FeatureFlag; override: (name: FeatureFlagName, value: boolean) => Promise<void> };

export function FeatureFlagElement({ flag, override }: Props) {
  // `undefined` means that no change is under way; false is a real pending value, hence the `??`
  // at the switch.
  const [pendingValue, setPendingValue] = useState<boolean>();

  function turn(value: boolean) {
    setPendingValue(value);
    // `finally` stands before `catch`, so the pending value is cleared on success and failure
    // alike. After a failure the switch falls back to `flag.isEnabled`.
    override(flag.name, value)
      .finally(() => setPendingValue(undefined))
      .catch((error: unknown) =>
        log.warn('Failed to override a feature flag', EventIds.FeatureFlagsReloadingFailed, error),
      );
  }

  return (
    <View testID="flag-row" style={styles.row}>
      <View style={styles.texts}>
        <Text>{flag.name}</Text>
        <Text size="sm" contrast="low">
          {flag.wasOverriddenLocally ? '⚠️ Overridden locally' : '-'}
        </Text>
      </View>
      <Switch accessibilityLabel={flag.name} value={pendingValue ?? flag.isEnabled} onValueChange={turn} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.sm,
    borderBottomWidth: 1,
    borderColor: palette.neutral[800],
  },
  texts: { flex: 1 },
});
