import { useFragment } from '@apollo/client/react';
import { LibraryItemPreviewStateFragmentDefinition } from '#/identity/graphql/libraryItem.generated';

/** Follows the cache, which the library's subscription and queries keep current. It never sends a request. */
export function useLibraryItemPreviewState(id: string) {
  const { data, complete } = useFragment({
    fragment: LibraryItemPreviewStateFragmentDefinition,
    from: { __typename: 'LibraryItem', id },
  });
  return complete ? data.previewState : undefined;
}
