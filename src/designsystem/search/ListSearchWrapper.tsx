import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { spacing } from '../tokens';

type Props = {
  SearchInputElement?: ReactNode;
  SearchInputRightElement?: ReactNode;
  LoadingElement?: ReactNode;
  EmptySearchElement?: ReactNode;
  /** Fills the list's height, so that the loading or empty state can centre itself in it. */
  isSearchingWithNoItemsPresent?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function ListSearchWrapper(props: Props) {
  return (
    <View style={[styles.area, props.isSearchingWithNoItemsPresent && styles.filling, props.containerStyles]}>
      <View style={styles.bar}>
        {props.SearchInputElement}
        {props.SearchInputRightElement}
      </View>
      {props.children}
      {props.LoadingElement}
      {props.EmptySearchElement}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%' },
  filling: { flexGrow: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.md,
    paddingBottom: spacing.xxs,
  },
});
