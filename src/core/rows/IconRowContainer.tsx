/*
 * Centres an icon in a cell of a minimum size at a row's edge; a passed style overrides the
 * defaults.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { spacing } from '#/designsystem';

/**
 * ListItemContainer pads its row by this width to keep the content clear of the button. A cell
 * that grows wider would cover some of it.
 */
export const IconRowMinWidth = 62;

export function IconRowContainer({ children, style }: Pick<ViewProps, 'children' | 'style'>) {
  return <View style={[styles.cell, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  cell: {
    padding: spacing.sm,
    minWidth: IconRowMinWidth,
    minHeight: 62,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
