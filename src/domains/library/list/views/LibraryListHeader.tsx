import { SearchInputContainer } from '#/designsystem';
import { LibraryFilterButton } from '../../filters/LibraryFilterButton';
import { PendingItemsProcessingTray } from '../../pending';
import type { LibraryListProps } from '../useLibraryList';

type Props = LibraryListProps & { height: number; isEmpty: boolean; isSearchActive: boolean };

export function LibraryListHeader(props: Props) {
  const { contentType, isMiniLibrary, data, searchData, height, isEmpty, isSearchActive } = props;
  const tray = isMiniLibrary ? null : <PendingItemsProcessingTray />;
  const hasNothingToSearch = isEmpty && !isSearchActive && !data.hasFiltersActivated;
  if (!searchData || hasNothingToSearch) return tray;

  const fillsList = isSearchActive && isEmpty && !data.isLoading;
  return (
    <SearchInputContainer
      {...searchData}
      hasItems={!isEmpty}
      height={(fillsList && height) || undefined}
      SearchInputRightElement={!isMiniLibrary && <LibraryFilterButton contentType={contentType} />}
    >
      {tray}
    </SearchInputContainer>
  );
}
