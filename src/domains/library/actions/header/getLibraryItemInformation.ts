import type { ApolloClient } from '@apollo/client';
import { LibraryItemItemNameMasterAndReleaseFragmentDefinition } from '#/identity/graphql/libraryItem.generated';
import { readItemCount } from '../itemCount';
import type { NamedItem } from '../../types';

type Request = { client: ApolloClient; item: Pick<NamedItem, 'id' | 'type'> };

/** What the lists that led to a folder or an album have left of it in the cache. */
export function getLibraryItemInformation({ client: { cache }, item }: Request) {
  const id = cache.identify({ ...item, __typename: 'LibraryItem' });
  const named = cache.readFragment({ id, fragment: LibraryItemItemNameMasterAndReleaseFragmentDefinition });
  const itemCount = readItemCount(cache, item.id);
  if (!named || itemCount === undefined) return undefined;
  const { name, isMaster, alreadyReleased } = named;
  return { name, isMaster, alreadyReleased, itemCount };
}
