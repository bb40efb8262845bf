import type { ApolloCache, Reference } from '@apollo/client';
import { animateViewsOnNextLayout } from '#/core/rows';

type StoredList = { items: Reference[]; pageInfo: { totalRecords: number } };

/** Evicting alone would leave a hole in every list, and the next page would be asked for at the wrong offset. */
export function deleteReleaseFromMyReleasesCacheUpdate({
  releaseId,
  cache,
}: {
  releaseId: string;
  cache: ApolloCache;
}) {
  cache.modify({
    fields: {
      releaseList(stored, { readField }) {
        const list = stored as StoredList;
        const items = list.items.filter((item) => readField('id', item) !== releaseId);
        if (items.length === list.items.length) return list;
        return {
          ...list,
          items,
          pageInfo: { ...list.pageInfo, totalRecords: list.pageInfo.totalRecords - 1 },
        };
      },
    },
  });
  cache.evict({ id: cache.identify({ __typename: 'ReleaseListItem', id: releaseId }) });
  cache.gc();
  animateViewsOnNextLayout();
}
