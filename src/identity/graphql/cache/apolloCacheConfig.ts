import type { FieldPolicy, InMemoryCacheConfig } from '@apollo/client';
import { handleCursorPaginationMerge } from './cursorPagination';
import { offsetLimitPagination } from './offsetPagination';

if (__DEV__) {
  const { loadDevMessages, loadErrorMessages } =
    require('@apollo/client/dev') as typeof import('@apollo/client/dev');
  loadDevMessages();
  loadErrorMessages();
}

const LibraryFilters = ['type', 'searchPattern', 'sort', 'hasCompactView', 'hasDeepFilters'];

const cursorPaged = (keyArgs: string[]): FieldPolicy => ({ keyArgs, merge: handleCursorPaginationMerge });

/** Paging is no part of a list's identity, so all its pages grow one cached value. */
export const apolloCacheConfig = {
  typePolicies: {
    // It has no id, and the list and the release's own screen select different fields of it.
    ReleasePromolink: { merge: true },
    // Known by its channel and id together, which only the field's arguments tell. Several queries each ask for a part.
    ChatAsset: { keyFields: false, merge: true },
    UserCardExtraInfo: { keyFields: false, merge: true },
    ProjectPermissions: { merge: true },
    Query: {
      fields: {
        library: cursorPaged(LibraryFilters),
        folderContent: cursorPaged(['folderId', ...LibraryFilters]),
        albumContent: cursorPaged(['albumId', 'sort']),
        releaseList: offsetLimitPagination({
          keyArgs: ['input', ['globalState', 'searchPattern', 'sort', 'artistIds', 'upcs']],
          itemsFieldName: 'items',
        }),
      },
    },
  },
} satisfies InMemoryCacheConfig;
