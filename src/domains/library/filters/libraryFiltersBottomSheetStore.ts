import { BottomSheetKeys, createSheetStore } from '#/designsystem';
import type { LibraryFilterKind, LibrarySortAndFilters, LibrarySortKind } from './kinds';

export type LibraryFiltersBottomSheetData = {
  /** In the order shown. The first sort and the first filter are what "Reset" marks. */
  visibleSorts: readonly [LibrarySortKind, ...LibrarySortKind[]];
  visibleFilters?: readonly LibraryFilterKind[];
  defaultSort?: LibrarySortKind;
  defaultFilter?: LibraryFilterKind;
  handleOnApplyFilter: (marks: LibrarySortAndFilters) => void;
};

export const [libraryFiltersBottomSheetStore, useLibraryFiltersBottomSheetStore] =
  createSheetStore<LibraryFiltersBottomSheetData>(
    'libraryFiltersBottomSheetStore',
    BottomSheetKeys.LIBRARY_FILTERS,
    {
      keepsData: true,
    },
  );

export const { open: openLibraryFiltersBottomSheet, close: closeLibraryFiltersBottomSheet } =
  libraryFiltersBottomSheetStore;
