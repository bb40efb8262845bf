import { BottomSheetModal } from '#/designsystem';
import { useLibraryFiltersBottomSheetStore } from './libraryFiltersBottomSheetStore';
import { LibraryFiltersBottomSheetView } from './LibraryFiltersBottomSheetView';

export function LibraryFiltersBottomSheet() {
  const { sheet, data, openCount } = useLibraryFiltersBottomSheetStore();
  return (
    <BottomSheetModal {...sheet} accessibilityLabel="Sort and filter" isScrollable>
      {data && <LibraryFiltersBottomSheetView key={openCount} {...data} />}
    </BottomSheetModal>
  );
}
