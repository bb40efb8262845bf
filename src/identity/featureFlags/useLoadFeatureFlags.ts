import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { withinTime } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { LocalStorage, UserStorageKeyNames } from '#/foundation/storage';
import { isOffline } from '#/platform/network';
import { FeatureFlagsQuery } from './featureFlags.generated';
import { EligibleFeatureFlags, type RemoteFlag } from './flags';

/** Every screen waits for the flags, so a backend that is slow counts for now as one that can't be reached. */
const PatienceMs = 4000;

export type FlagStorage = Pick<typeof LocalStorage, 'getItem' | 'setItem'>;

type OnLate = (flags: RemoteFlag[]) => void;

async function fetchFlags(client: ApolloClient, storage: FlagStorage): Promise<RemoteFlag[]> {
  const { data } = await client.query({
    query: FeatureFlagsQuery,
    variables: { featureFlagNames: EligibleFeatureFlags },
    fetchPolicy: 'no-cache',
  });
  const flags = data?.featureFlags.map(({ name, isEnabled }) => ({ name, isEnabled })) ?? [];
  void storage.setItem(UserStorageKeyNames.FeatureFlags, JSON.stringify(flags));
  return flags;
}

/** Without a network there is nothing to wait for. */
async function failOffline() {
  if (await isOffline()) throw new TypeError('Network request failed');
  return new Promise<never>(() => {});
}

async function loadFeatureFlags(client: ApolloClient, storage: FlagStorage, onLate?: OnLate) {
  const fetching = fetchFlags(client, storage);
  const giveUp = () => {
    throw new Error('The request timed out.');
  };
  try {
    return await withinTime(Promise.race([fetching, failOffline()]), PatienceMs, giveUp);
  } catch (error) {
    log.error('Failed to fetch feature flags', EventIds.FetchedFeatureFlagsFailed, error);
    const stored = await storage.getItem(UserStorageKeyNames.FeatureFlags);
    // A tick later, so that the stored flags never come after the fresh ones. A failure has been logged.
    setTimeout(() => fetching.then(onLate, () => undefined));
    return JSON.parse(stored ?? '[]') as RemoteFlag[];
  }
}

export function useLoadFeatureFlags(storage: FlagStorage = LocalStorage) {
  const client = useApolloClient();
  return { loadFeatureFlags: (onLate?: OnLate) => loadFeatureFlags(client, storage, onLate) };
}
