import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { playerReset } from '#/core/player';
import { BottomSheetScrollViewDynamicHeight, Button, spacing } from '#/designsystem';
import { FilterRowItem } from './FilterRowItem';
import { FilterLooks, SortLabels } from './labels';
import type { LibraryFiltersBottomSheetData } from './libraryFiltersBottomSheetStore';
import { SectionTitle } from './SectionTitle';

export function LibraryFiltersBottomSheetView(props: LibraryFiltersBottomSheetData) {
  const { visibleSorts, visibleFilters, defaultSort, defaultFilter, handleOnApplyFilter } = props;
  const [sort, setSort] = useState(defaultSort ?? visibleSorts[0]);
  const [filter, setFilter] = useState(defaultFilter ?? visibleFilters?.[0]);
  const paddingBottom = useSafeAreaInsets().bottom;

  function reset() {
    setSort(visibleSorts[0]);
    setFilter(visibleFilters?.[0]);
  }

  function apply() {
    void playerReset();
    handleOnApplyFilter({ sort, filter });
  }

  return (
    <BottomSheetScrollViewDynamicHeight contentContainerStyle={{ paddingHorizontal: 0, paddingBottom }}>
      <View role="radiogroup" aria-label="Sort">
        <SectionTitle title="Sort" />
        {visibleSorts.map((kind) => (
          <FilterRowItem
            key={kind}
            text={SortLabels[kind]}
            isSelected={kind === sort}
            onPress={() => setSort(kind)}
          />
        ))}
      </View>
      {visibleFilters && (
        <View role="radiogroup" aria-label="Filter by type">
          <SectionTitle title="Filter by type" />
          {visibleFilters.map((kind) => (
            <FilterRowItem
              key={kind}
              {...FilterLooks[kind]}
              isSelected={kind === filter}
              onPress={() => setFilter(kind)}
            />
          ))}
        </View>
      )}
      <View style={styles.buttons}>
        <Button title="Reset" variant="ghost" isRounded onPress={reset} style={styles.button} />
        <Button title="Apply" isRounded onPress={apply} style={styles.button} />
      </View>
    </BottomSheetScrollViewDynamicHeight>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: spacing.sm, padding: spacing.md },
  button: { flex: 1 },
});
