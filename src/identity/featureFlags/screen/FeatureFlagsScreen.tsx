/*
 * Lists the flags for developers in two groups, those asked from the backend and those that only
 * an override can turn on. Each row overrides one flag, and the button drops all overrides and
 * loads again. Both paths recompute the flags in the provider, which renders this screen anew.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button, Container, Text, spacing, useBusyAction } from '#/designsystem';
import { useFF, useFeatureFlagInfoForDevOnly } from '../FeatureFlagsContext';
import { FeatureFlagNames } from '../flags';
import { FeatureFlagElement } from './FeatureFlagElement';

/**
 * Reads its flag through `useFF`, as ordinary screens do, so switching the row above shows whether
 * an override gets through to them.
 */
function TestFeatureFlag() {
  const isEnabled = useFF(FeatureFlagNames.FeatureFlagForTest);
  return (
    <View>
      <Text size="sm">Below is a FF test to validate the feature flag system.</Text>
      <Text contrast="low">FeatureFlagForTest: {isEnabled ? '✅' : '❌'}</Text>
    </View>
  );
}

export function FeatureFlagsScreen() {
  const { eligibleFlags, nonEligibleFlags, overrideFeatureFlag, resetOverriddenFeatureFlags } =
    useFeatureFlagInfoForDevOnly();
  const [isResetting, whileResetting] = useBusyAction();
  // A group without flags is dropped together with its heading.
  const groups = [
    { heading: '⬇️ Eligible flags from remote config', flags: eligibleFlags },
    { heading: '🚧 Flags for dev', flags: nonEligibleFlags },
  ].filter(({ flags }) => flags.length > 0);

  // A computed set holds every known flag, so no groups are left only when computing failed and
  // the provider holds an empty map.
  if (groups.length === 0)
    return (
      <Container isPageLayout>
        <Text>Feature flags list is empty</Text>
      </Container>
    );

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {groups.map(({ heading, flags }) => (
        <View key={heading}>
          <Text size="lg" accessibilityRole="header">
            {heading}
          </Text>
          {flags.map((flag) => (
            <FeatureFlagElement key={flag.name} flag={flag} override={overrideFeatureFlag} />
          ))}
        </View>
      ))}
      <Button
        title="Reset and reload feature flags"
        variant="danger"
        isLoading={isResetting}
        onPress={() => whileResetting(resetOverriddenFeatureFlags)}
      />
      <TestFeatureFlag />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: spacing.md, gap: spacing.xl } });
