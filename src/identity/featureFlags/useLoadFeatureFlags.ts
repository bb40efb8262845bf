import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { withinTime } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { LocalStorage, UserStorageKeyNames } from '#/foundation/storage';
import { FeatureFlagsQuery } from './featureFlags.generated';
import { EligibleFeatureFlags, type RemoteFlag } from './flags';

/** Every screen waits for the flags, so a backend that is slow counts as one that can't be reached. */
const PatienceMs = 4000;

async function fetchFlags(client: ApolloClient): Promise<RemoteFlag[]> {
  const reply = client.query({
    query: FeatureFlagsQuery,
    variables: { featureFlagNames: EligibleFeatureFlags },
    fetchPolicy: 'no-cache',
  });
  const { data } = await withinTime(reply, PatienceMs, () => {
    throw new Error('The request timed out.');
  });
  return data?.featureFlags.map(({ name, isEnabled }) => ({ name, isEnabled })) ?? [];
}

export type FlagStorage = Pick<typeof LocalStorage, 'getItem' | 'setItem'>;

async function loadFeatureFlags(client: ApolloClient, storage: FlagStorage) {
  try {
    const flags = await fetchFlags(client);
    void storage.setItem(UserStorageKeyNames.FeatureFlags, JSON.stringify(flags));
    return flags;
  } catch (error) {
    log.error('Failed to fetch feature flags', EventIds.FetchedFeatureFlagsFailed, error);
    return JSON.parse((await storage.getItem(UserStorageKeyNames.FeatureFlags)) ?? '[]') as RemoteFlag[];
  }
}

export function useLoadFeatureFlags(storage: FlagStorage = LocalStorage) {
  const client = useApolloClient();
  return { loadFeatureFlags: () => loadFeatureFlags(client, storage) };
}
