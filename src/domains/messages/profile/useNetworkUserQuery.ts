/*
 * Fetches a user's profile together with the member's rights towards them, and flattens both into
 * one card.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { NetworkUserQuery } from './profile.generated';

/** Asked anew for each opening: what the member may do changes with every request and answer. */
export function useNetworkUserQuery(userId: string) {
  const { data, loading, error } = useQuery(NetworkUserQuery, {
    variables: { userId },
    fetchPolicy: 'network-only',
  });
  // In an effect, so that an error is logged once and not at every render.
  useEffect(() => {
    if (error)
      log.error('[Network user query] Error on fetch', EventIds.NetworkUserQueryError, error, { userId });
  }, [error, userId]);

  const { networkUser, userCardExtraInfo } = data ?? {};
  // One part is enough, as spreading a missing one adds nothing; after an error there is no card
  // at all.
  const hasCard = !error && (networkUser || userCardExtraInfo);
  return { card: hasCard ? { ...networkUser, ...userCardExtraInfo } : undefined, loading };
}

/**
 * Derived from the hook, so the type follows the query's fields.
 */
export type NetworkUserCard = NonNullable<ReturnType<typeof useNetworkUserQuery>['card']>;
