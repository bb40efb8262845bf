import { StyleSheet, View } from 'react-native';
import { Button, palette, spacing } from '#/designsystem';
import { FiltersOutlined } from './icons';
import { LibraryListContentType } from '../place/contentTypes';
import { useFlagsSortAndFiltersFromStore } from './librarySortAndFiltersStore';
import { useLibraryFilters } from './useLibraryFilters';

export function LibraryFilterButton({ contentType }: { contentType: LibraryListContentType }) {
  const isFolder = contentType === LibraryListContentType.Folder;
  const { showBottomSheetMenu } = useLibraryFilters({ isFolder });
  const { hasFolderSortAndFilter, hasRootLibrarySortAndFilter } = useFlagsSortAndFiltersFromStore();
  const hasSetting = isFolder ? hasFolderSortAndFilter : hasRootLibrarySortAndFilter;

  return (
    <View>
      <Button
        accessibilityLabel="Sort and filter"
        icon={{ Element: FiltersOutlined }}
        variant="ghost"
        size="sm"
        isRounded
        onPress={showBottomSheetMenu}
      />
      {hasSetting && <View testID="filter-badge-id" style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 2,
    right: 2,
    width: spacing.xs,
    height: spacing.xs,
    borderRadius: spacing.xs / 2,
    backgroundColor: palette.primary[500],
    pointerEvents: 'none',
  },
});
