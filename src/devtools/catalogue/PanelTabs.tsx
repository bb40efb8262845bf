/*
 * Draws the bar of tabs and holds no state: the owner passes the open panel and hears of presses
 * through `onOpen`. With 'Controls' open, a press on 'Controls' gives `undefined`, and one on
 * 'Actions' gives 'Actions'.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { palette, Text } from '#/designsystem';

/**
 * `PanelName` derives from this list, whose order is also that of the bar.
 */
const Panels = ['Stories', 'Controls', 'Actions'] as const;
export type PanelName = (typeof Panels)[number];

type Props = { open?: PanelName; onOpen(panel: PanelName | undefined): void };

export const PanelTabs = ({ open, onOpen }: Props) => (
  <View role="tablist" style={styles.bar}>
    {Panels.map((name) => (
      <Pressable
        key={name}
        role="tab"
        aria-selected={name === open}
        onPress={() => onOpen(name === open ? undefined : name)}
        style={styles.tab}
      >
        <Text color={name === open ? palette.primary[300] : palette.neutral[400]}>{name}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: palette.neutral[800],
    backgroundColor: palette.neutral[900],
  },
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
});
