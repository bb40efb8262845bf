/*
 * Shows a title on one line, cut in the middle so that its start and end stay readable, with any
 * children below it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/designsystem';

export function ListItemTitle({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.cell}>
      <Text numberOfLines={1} ellipsizeMode="middle">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ cell: { flex: 1 } });
