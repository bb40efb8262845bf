/*
 * Draws found people in a list, or a no-results view of the height it is given when there are
 * none.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SearchText } from '#/core/search/useSearchText';
import { FlashListMaxHeightWrapper, List, NoResultsView, type ListProps } from '#/designsystem';

type Props<Person> = Pick<ListProps<Person>, 'data' | 'keyExtractor' | 'renderItem'> & { search: SearchText };

/** The people that a search has found. */
export function PeopleList<Person>({ search, ...props }: Props<Person>) {
  // Keeps the last row clear of the screen's bottom inset. It is applied only when there are rows,
  // so it adds nothing below the no-results view, which is given its own height.
  const paddingBottom = useSafeAreaInsets().bottom;
  return (
    <View {...search.resultsProps} style={styles.results}>
      <FlashListMaxHeightWrapper
        render={({ height }) => (
          <List
            {...props}
            keyboardShouldPersistTaps="always"
            contentContainerStyle={!!props.data?.length && { paddingBottom }}
            ListEmptyComponent={<NoResultsView height={height} />}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ results: { flex: 1 } });
