/*
 * Lays out one titled region of the catalogue: a header row of fixed height with an optional
 * button, above a scrolling body that takes the remaining height. While the keyboard is up, a
 * press on a control in the body still reaches that control instead of only closing the keyboard.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button, spacing, Text } from '#/designsystem';

type Props = PropsWithChildren<{ title: string; button?: { title: string; onPress(): void } }>;

export const Panel = ({ title, button, children }: Props) => (
  <View role="region" aria-label={title} style={styles.panel}>
    <View style={styles.header}>
      <Text role="heading" size="lg">
        {title}
      </Text>
      {button && <Button isRounded size="sm" variant="ghost" {...button} />}
    </View>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  panel: { flex: 1 },
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
  },
  content: { gap: spacing.md, paddingHorizontal: spacing.md, paddingBottom: spacing.md },
});
