import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { settled } from '#/foundation/async';
import { onSocketReconnected } from '#/identity';
import { GetPreviewStateQuery } from './preview.generated';

/** The event that ends the wait is lost with the connection, and the library makes up for it only on its first page. */
export function useMissedPreviewState(assetId: string, isWaiting: boolean) {
  const client = useApolloClient();
  useEffect(() => {
    if (!isWaiting) return undefined;
    return onSocketReconnected(
      () =>
        void settled(
          client.query({ query: GetPreviewStateQuery, variables: { assetId }, fetchPolicy: 'network-only' }),
        ),
    );
  }, [client, assetId, isWaiting]);
}
