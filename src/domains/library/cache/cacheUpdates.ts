import type { ApolloCache, Reference } from '@apollo/client';
import { animateViewsOnNextLayout } from '#/core/rows';
import { LibraryItemItemCountFragmentDefinition } from '#/identity/graphql/libraryItem.generated';
import type { AssetIdentification } from '#/identity/schema.generated';

export const getAssetIdsFromAssetIdentification = (assets: AssetIdentification | AssetIdentification[]) =>
  [assets].flat().map(({ assetId }) => assetId);

type Removal = { cache: ApolloCache; itemIds: readonly string[]; typename: string };

/** Gives a cached page list without the references that `isGone` names, and any other value as it is. */
export function withoutItems<Value>(value: Value, isGone: (item: Reference) => boolean) {
  const items = (value as { items?: readonly Reference[] } | null)?.items;
  return items?.some(isGone) ? { ...value, items: items.filter((item) => !isGone(item)) } : value;
}

/** The lists let go of them too. A late write would else bring back half an item, and its list would load anew. */
export function removeItemsFromCache({ cache, itemIds, typename }: Removal) {
  const identities = new Set(itemIds.flatMap((id) => cache.identify({ id, __typename: typename }) ?? []));
  cache.batch({
    update() {
      cache.modify({ fields: (value) => withoutItems(value, ({ __ref }) => identities.has(__ref)) });
      identities.forEach((id) => cache.evict({ id }));
    },
  });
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
