import { useFolderSortAndFiltersFromStore } from '../../filters/librarySortAndFiltersStore';
import { GetFolderContentQuery } from '../../cache/queries';
import { useLibraryContent } from './useLibraryContent';

type Options = { folderId: string; skipSortAndFilters: boolean };

export function useFolderQuery({ folderId, skipSortAndFilters }: Options) {
  const { folder } = useFolderSortAndFiltersFromStore();
  const { data, searchData, result } = useLibraryContent({
    query: GetFolderContentQuery,
    feedOf: ({ folderContent }) => folderContent,
    place: { folderId },
    setting: skipSortAndFilters ? null : folder,
    newerItemsDelayMs: 0,
  });
  return { data: { ...data, folderInfo: result?.folderInfo ?? undefined }, searchData };
}
