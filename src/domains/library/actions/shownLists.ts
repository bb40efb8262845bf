import type { ApolloClient } from '@apollo/client';
import { settled } from '#/foundation/async';
import { FirstPage, pagesOf, type ListSource } from '../cache/pages';
import type { MyLibraryQueryVariables } from '../cache/lists.generated';
import type { GetFolderContentQuery, MyLibraryQuery } from '../cache/queries';

type Content = Partial<MyLibraryQuery & GetFolderContentQuery>;
type Variables = MyLibraryQueryVariables & { folderId?: string };

/** The mounted lists of a folder, or of the top of the library, whatever their sort, filter and search. */
function shownListsOf(client: ApolloClient, folderId: string | undefined) {
  const wanted = folderId ? 'getFolderContent' : 'myLibrary';
  return [...client.getObservableQueries('active')]
    .filter(({ queryName, variables }) => queryName === wanted && variables.folderId === folderId)
    .map(({ query, variables }): ListSource<Content, Variables> => ({
      query,
      variables: { ...variables, paging: FirstPage },
      feedOf: (content) => content.folderContent ?? content.library ?? null,
    }));
}

/** Brings an item that has come into a folder to its place in that folder's lists. Nobody waits for it. */
export function showArrival(
  client: ApolloClient,
  { itemId, folderId }: { itemId: string; folderId?: string },
) {
  for (const list of shownListsOf(client, folderId)) void settled(pagesOf(client, list).refetchUpTo(itemId));
}

/** A mounted list that lost its rows would begin again at its top, so it keeps them through `dropLists`. */
export function keepingShownLists(client: ApolloClient, folderId: string, dropLists: () => void) {
  client.cache.batch({
    update(cache) {
      const lists = shownListsOf(client, folderId).map((list) => ({ ...list, data: cache.readQuery(list) }));
      dropLists();
      for (const { query, variables, data } of lists) if (data) cache.writeQuery({ query, variables, data });
    },
  });
}
