import { BottomSheetKeys, dismissBottomSheet } from '#/designsystem';
import { FeatureFlagNames, useFF } from '#/identity';
import { keyboard } from '#/platform/keyboard';
import { LibraryFilterKind, LibrarySortKind, type LibrarySortAndFilters } from './kinds';
import { openLibraryFiltersBottomSheet } from './libraryFiltersBottomSheetStore';
import { librarySortAndFiltersStore } from './librarySortAndFiltersStore';

const { CreatedDesc, CreatedAsc, NameAsc, NameDesc } = LibrarySortKind;
const { All, Audio, Master, Album, Folder, StudioAi } = LibraryFilterKind;
const { setRootLibrary, setFolder } = librarySortAndFiltersStore;

const Sorts = [CreatedDesc, CreatedAsc, NameAsc, NameDesc] as const;
const RootOffers = {
  field: 'rootLibrary',
  keep: setRootLibrary,
  filters: [All, Audio, Master, Album, Folder],
} as const;
const FolderOffers = { field: 'folder', keep: setFolder, filters: [All, Audio, Master, Folder] } as const;

export function useLibraryFilters({ isFolder }: { isFolder: boolean }) {
  const hasStudio = useFF(FeatureFlagNames.StudioAI);
  const { field, keep, filters } = isFolder ? FolderOffers : RootOffers;

  function handleOnApplyFilter({ sort, filter }: LibrarySortAndFilters) {
    keep(sort === Sorts[0] && filter === filters[0] ? null : { sort, filter });
    void dismissBottomSheet(BottomSheetKeys.LIBRARY_FILTERS);
  }

  function showBottomSheetMenu() {
    const setting = librarySortAndFiltersStore.getState()[field];
    keyboard.dismiss();
    openLibraryFiltersBottomSheet({
      visibleSorts: Sorts,
      visibleFilters: hasStudio ? [...filters, StudioAi] : filters,
      defaultSort: setting?.sort,
      defaultFilter: setting?.filter,
      handleOnApplyFilter,
    });
  }
  return { showBottomSheetMenu };
}
