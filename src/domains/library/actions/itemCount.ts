import type { ApolloCache } from '@apollo/client';
import { LibraryItemItemCountFragmentDefinition } from '#/identity/graphql/libraryItem.generated';

export const readItemCount = (cache: ApolloCache, id: string) =>
  cache.readFragment({ id: `LibraryItem:${id}`, fragment: LibraryItemItemCountFragmentDefinition })
    ?.itemCount;

/**
 * The live event of a change can overtake its answer, and the list then has the new count already.
 * Call this before the request, and what it gives after: a count that is news must not be lowered again.
 */
export function watchItemCount(cache: ApolloCache, id: string | undefined) {
  const before = id && readItemCount(cache, id);
  return () => !!id && readItemCount(cache, id) !== before;
}
