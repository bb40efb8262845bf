import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { spacing } from '../tokens';

type Props = {
  children?: ReactNode;
  direction?: 'column' | 'row';
  /** Fills the space it is given and centres its children in it. */
  isPageLayout?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Container({ children, direction = 'column', isPageLayout, style }: Props) {
  return <View style={[styles[isPageLayout ? 'page' : direction], style]}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.lg },
  column: { justifyContent: 'center' },
  row: { flexDirection: 'row', justifyContent: 'flex-start' },
});
