/*
 * Lists the user's identifiers, each with a button that copies it. `useIdentifiers` supplies the
 * rows, and its empty list means that they are not ready, so a loading state shows instead. A
 * press hands the row's value to `copy`, which ends in a toast.
 */
import { copyToClipboard } from '#/platform/clipboard';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Copy, Loading, Text, TouchableIcon, addNotification, palette, spacing } from '#/designsystem';
import { useIdentifiers, type Identifier } from './useIdentifiers';

/**
 * Waits for the clipboard's answer, because a refusal comes back as a falsy result and needs the
 * other toast.
 */
async function copy(value: string) {
  const isCopied = await copyToClipboard(value);
  addNotification(
    isCopied
      ? { variant: 'success', content: 'Copied to clipboard' }
      : { variant: 'danger', content: 'Oops! Something went wrong' },
  );
}

/**
 * Test ids are built from the label: "Email" gives `Email-value` and `Email-copy`, so rewording a
 * label changes them. The line is drawn above each row but the first, which leaves lines between
 * rows only.
 */
const Row = ({ label, value, isFirst }: Identifier & { isFirst: boolean }) => (
  <View style={[styles.row, !isFirst && styles.separated]}>
    <View style={styles.texts}>
      <Text size="lg">{label}</Text>
      <Text testID={`${label}-value`}>{value}</Text>
    </View>
    <TouchableIcon
      Icon={Copy}
      size={34}
      color={palette.neutral[300]}
      accessibilityLabel={`Copy ${label}`}
      testID={`${label}-copy`}
      onPress={() => void copy(value)}
    />
  </View>
);

export function WhoAmIScreen() {
  const identifiers = useIdentifiers();
  if (identifiers.length === 0) return <Loading />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {identifiers.map((identifier, place) => (
        <Row key={identifier.label} {...identifier} isFirst={place === 0} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: spacing.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.xs },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.neutral[300] },
  texts: { flex: 1, gap: spacing.xxs },
});
