import type { ApolloCache } from '@apollo/client';
import { animateViewsOnNextLayout } from '#/core/rows';
import { LibraryItemItemCountFragmentDefinition } from '#/identity/graphql/libraryItem.generated';
import type { AssetIdentification } from '#/identity/schema.generated';

export const getAssetIdsFromAssetIdentification = (assets: AssetIdentification | AssetIdentification[]) =>
  [assets].flat().map(({ assetId }) => assetId);

type Removal = { cache: ApolloCache; itemIds: readonly string[]; typename: string };

/** Lists need no change of their own: on reading they drop what is no longer there. */
export function removeItemsFromCache({ cache, itemIds, typename }: Removal) {
  for (const id of itemIds) {
    const identity = cache.identify({ id, __typename: typename });
    if (identity) cache.evict({ id: identity });
  }
  cache.gc();
}

type AmountChange = { assetId: string; cache: ApolloCache; amount: number };

export function updateLibraryItemAmountCacheUpdate({ assetId, cache, amount }: AmountChange) {
  cache.updateFragment(
    { id: `LibraryItem:${assetId}`, fragment: LibraryItemItemCountFragmentDefinition },
    (item) => ({
      __typename: 'LibraryItem' as const,
      itemCount: Math.max((item?.itemCount ?? 0) + amount, 0),
    }),
  );
  animateViewsOnNextLayout();
}
