import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import type { GetFolderContentQuery } from './lists.generated';

type FolderInfo = NonNullable<GetFolderContentQuery['folderInfo']>;

/** What a list's query gives to `LibraryList`. */
export type LibraryListData = {
  /** Names the list with its search, filter and order, for the player's queue. */
  listKey: string;
  isLoading: boolean;
  libraryItems: readonly LibraryItemFragment[] | undefined;
  /** Gives the next page's items: none at the end of the list, or while that page is on its way already. */
  loadMore: () => Promise<readonly LibraryItemFragment[]>;
  isLoadingMore: boolean;
  /** Never rejects: a failure arrives as `error`. */
  refetch: () => Promise<void>;
  isRefetchInProgress: boolean;
  error: unknown;
  hasFiltersActivated?: boolean;
  folderInfo?: FolderInfo;
};
