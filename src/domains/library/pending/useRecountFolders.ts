import type { ApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { settled } from '#/foundation/async';
import { hasFailed, isRunning, type PendingItem } from './mapRequiredPendingItemsData';
import { FolderItemCountQuery } from '../cache/pendingItems.generated';

/** A folder counts an upload as soon as it is sent. Where the work then fails or is discarded, it is asked again. */
export function useRecountFolders(client: ApolloClient, previous?: PendingItem[], current?: PendingItem[]) {
  useEffect(() => {
    if (!previous || !current) return;
    const hadFailed = new Set(previous.filter(hasFailed).map(({ id }) => id));
    const lost = [
      ...current.filter((item) => hasFailed(item) && !hadFailed.has(item.id)),
      ...previous.filter((item) => isRunning(item) && !current.some(({ id }) => id === item.id)),
    ];
    for (const folderId of new Set(lost.flatMap((item) => item.folderId ?? []))) {
      void settled(
        client.query({ query: FolderItemCountQuery, variables: { folderId }, fetchPolicy: 'network-only' }),
      );
    }
  }, [client, previous, current]);
}
