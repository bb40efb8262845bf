import type { TypedDocumentNode } from '@apollo/client';
import { useSearchText } from '#/core/search/useSearchText';
import type { SearchState } from '#/designsystem';
import {
  mapLibraryFilterKindToFilterAssetType,
  mapLibrarySortKindToLibrarySortInput,
  type LibrarySortAndFilters,
} from '../../filters/kinds';
import { useLibraryFolderContext } from '../../place/LibraryFolderContext';
import type { MyLibraryQueryVariables } from '../../cache/lists.generated';
import { FirstPage, type ListSource } from '../../cache/pages';
import { useLibraryUpdateSubscription } from './subscriptions';
import { usePagedList } from './usePagedList';

const TypingPauseMs = 300;

type Content<Data, Place> = Pick<ListSource<Data, MyLibraryQueryVariables>, 'feedOf'> & {
  query: TypedDocumentNode<Data, Place & MyLibraryQueryVariables>;
  /** The variables that say which part of the library is meant. */
  place: Place;
  setting: LibrarySortAndFilters | null;
  newerItemsDelayMs: number;
};

/** A list that is searched, sorted and filtered, and follows what happens in the library. */
export function useLibraryContent<Data, Place>(content: Content<Data, Place>) {
  const { query, feedOf, place, setting, newerItemsDelayMs } = content;
  const { isMoveToPickerLibraryFolder } = useLibraryFolderContext();
  const search = useSearchText(TypingPauseMs);
  const type = isMoveToPickerLibraryFolder
    ? undefined
    : mapLibraryFilterKindToFilterAssetType(setting?.filter);
  const variables = {
    ...place,
    paging: FirstPage,
    type,
    searchPattern: search.debouncedSearchValue,
    sort: mapLibrarySortKindToLibrarySortInput(setting?.sort),
    hasCompactView: false,
    hasDeepFilters: !isMoveToPickerLibraryFolder,
  };
  const { data, result, pages, isInputChanging } = usePagedList({ query, variables, feedOf });
  useLibraryUpdateSubscription(pages, newerItemsDelayMs);

  const searchData: SearchState = { ...search, isSearchInProgress: isInputChanging };
  return { data: { ...data, hasFiltersActivated: !!type }, searchData, result };
}
