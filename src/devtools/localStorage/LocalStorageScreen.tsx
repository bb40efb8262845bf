/*
 * Shows the application's stored values as indented JSON and can reset them. Mounting, the
 * "Refresh" button and the end of a reset all go through `refresh`, and one busy flag puts all
 * three buttons in their loading state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button, Container, Text, reloadAppAsync, spacing, useBusyAction } from '#/designsystem';
import { AppStorageKeyNames, LocalStorage } from '#/foundation/storage';

/**
 * The reads run side by side and the result is keyed by the readable names, not by the storage
 * keys. One failed read rejects the whole, and the text on screen stays as it was.
 */
async function readAllAsText() {
  const fields = Object.entries(AppStorageKeyNames).map(async ([name, key]) => [
    name,
    await LocalStorage.getItem(key),
  ]);
  return JSON.stringify(Object.fromEntries(await Promise.all(fields)), null, 2);
}

export function LocalStorageScreen() {
  const [text, setText] = useState('');
  const [isLoading, whileLoading] = useBusyAction();
  const refresh = () => whileLoading(() => readAllAsText().then(setText));
  // Reads again only once the reset is done; side by side, the old values could still show.
  const reset = () => whileLoading(() => LocalStorage.resetAppStorageValues().then(refresh));
  // `refresh` is a new function at every render. As an effect event it can stay out of the
  // dependencies, so the effect runs at mount only.
  const refreshAtFirst = useEffectEvent(refresh);
  useEffect(() => void refreshAtFirst(), []);

  return (
    <Container isPageLayout>
      <ScrollView style={styles.values}>
        <Text size="sm" selectable>
          {text}
        </Text>
      </ScrollView>
      <SafeAreaView edges={['bottom']}>
        <View style={styles.buttons}>
          <Button size="sm" title="Reset" isLoading={isLoading} onPress={reset} />
          <Button size="sm" title="Refresh" isLoading={isLoading} onPress={refresh} />
          <Button size="sm" title="Reload app" isLoading={isLoading} onPress={reloadAppAsync} />
        </View>
      </SafeAreaView>
    </Container>
  );
}

const styles = StyleSheet.create({
  values: { flexGrow: 0, maxWidth: '100%' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.md,
    marginTop: spacing.md,
  },
});
