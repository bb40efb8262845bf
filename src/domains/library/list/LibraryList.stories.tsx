import type { SearchState } from '#/designsystem';
import { aLibraryPendingItem } from '#/devtools/schemaMocks.generated';
import {
  action,
  aGetAccountInformationQueryMock,
  Always,
  MockedGraphQLProvider,
  NotCenterViewDecorator,
  type Meta,
} from '#/devtools/storyKit';
import { anApolloError } from '#/identity/graphql/mocks';
import { PendingLibraryItemsTypeStoreContextProvider } from '../pending/PendingLibraryItemsStoreContext';
import {
  aPendingLibraryItemsTypeStoreContextState,
  aPendingLibraryItemsTypeTavroStoreContext,
} from '../pending/stories/mocks';
import { LibraryList } from './LibraryList';
import { AllKindsOfItems, aLongNamedMaster, anOriginalMaster } from './stories/items';
import type { LibraryListData } from '../cache/listData';
import type { LibraryListProps } from './useLibraryList';

export default {
  title: 'Domains/Library/Components/LibraryList',
  decorators: [NotCenterViewDecorator],
} satisfies Meta;

const searchData: SearchState = {
  isSearchInProgress: false,
  searchValue: '',
  debouncedSearchValue: undefined,
  setSearchValue: action('Set search value'),
  clearSearchValue: action('Clear search value'),
};

const DefaultData: LibraryListData = {
  listKey: 'story',
  isLoading: false,
  libraryItems: [],
  async loadMore() {
    action('Load more')();
    return [];
  },
  isLoadingMore: false,
  refetch: async () => action('Refetch')(),
  isRefetchInProgress: false,
  error: undefined,
};

type Props = Partial<Omit<LibraryListProps, 'data'>> & {
  data?: Partial<LibraryListData>;
  hasPendingItems?: boolean;
};

function LibraryListStory({ data, hasPendingItems = false, ...list }: Props) {
  const state = aPendingLibraryItemsTypeStoreContextState({
    sumOfItemsInProgress: 1,
    hasPendingItems,
    hasItemsInProgress: hasPendingItems,
    workInProgressItems: hasPendingItems ? [aLibraryPendingItem()] : [],
  });
  return (
    <MockedGraphQLProvider mocks={[aGetAccountInformationQueryMock(Always)]}>
      <PendingLibraryItemsTypeStoreContextProvider
        store={aPendingLibraryItemsTypeTavroStoreContext({ state })}
      >
        <LibraryList contentType="Root" {...list} data={{ ...DefaultData, ...data }} />
      </PendingLibraryItemsTypeStoreContextProvider>
    </MockedGraphQLProvider>
  );
}

const list = (props: Props) => () => <LibraryListStory {...props} />;
const filtered = { data: { hasFiltersActivated: true }, searchData };
const oneItem = { libraryItems: [anOriginalMaster('1')] };

export const EmptyRoot = list({});
export const EmptyFolder = list({ contentType: 'Folder' });
export const EmptyAlbum = list({ contentType: 'Album' });
export const EmptyWithFilters = list(filtered);
export const EmptyWithPendingItems = list({ hasPendingItems: true });
export const EmptyWithPendingItemsAndFilters = list({ ...filtered, hasPendingItems: true });
export const Loading = list({ data: { libraryItems: undefined, isLoading: true } });
export const Error = list({ data: { error: anApolloError({}) } });
export const AllKind = list({ data: { libraryItems: AllKindsOfItems }, searchData });
export const OneItemNoSearch = list({ data: oneItem });
export const WithPendingItems = list({ data: oneItem, hasPendingItems: true, searchData });
export const MiniLibrary = list({
  data: { libraryItems: [anOriginalMaster('1'), aLongNamedMaster('2')] },
  isMiniLibrary: true,
});
