import type { ApolloClient } from '@apollo/client';
import { LibraryPendingItemsQuery } from './pendingItems.generated';

/** All that the service last listed, shown or not. */
export const readPendingItems = (client: ApolloClient) =>
  client.readQuery({ query: LibraryPendingItemsQuery })?.libraryPendingItems?.items;

/** False when it failed. The client has logged that, and the list keeps what it had. */
export const refetchPendingItems = (client: ApolloClient) =>
  client.refetchQueries({ include: [LibraryPendingItemsQuery] }).then(
    () => true,
    () => false,
  );
