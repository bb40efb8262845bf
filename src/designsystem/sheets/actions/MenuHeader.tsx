import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '../../tokens';
import { BottomSheetPadding } from '../sheetLayout';

type HeaderOf<Item> = ComponentType<{ item: Item }>;
type MenuKind = 'library' | 'release';

const headers: Partial<Record<MenuKind, HeaderOf<object>>> = {};

/** The library and the releases each hand in the header of their menus, before they open the first one. */
export function registerMenuHeader<Item>(kind: MenuKind, HeaderComponent: HeaderOf<Item>) {
  headers[kind] = HeaderComponent as HeaderOf<object>;
}

export const getMenuHeaderComponent = (item: object) =>
  headers['releaseUIState' in item ? 'release' : 'library'];

export const MenuDivider = () => <View role="separator" style={styles.divider} />;

export function MenuHeaderWrapper({
  children,
  isWithDivider = true,
}: {
  children: ReactNode;
  isWithDivider?: boolean;
}) {
  return (
    <View>
      <View style={styles.header}>{children}</View>
      {isWithDivider && <MenuDivider />}
    </View>
  );
}

export function MenuHeader<Item>({
  item,
  HeaderComponent,
}: {
  item?: Item;
  HeaderComponent?: HeaderOf<Item>;
}) {
  if (!item || !HeaderComponent) return null;
  return (
    <MenuHeaderWrapper>
      <HeaderComponent item={item} />
    </MenuHeaderWrapper>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    minHeight: 44,
    padding: BottomSheetPadding,
    paddingTop: 10,
  },
  divider: { alignSelf: 'stretch', height: 1, backgroundColor: palette.neutral[700] },
});
