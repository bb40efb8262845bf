import { useEffect, useState } from 'react';
import { getAnalytics } from '#/foundation/analytics';
import { Config } from '#/foundation/config';
import { EventIds, log } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { useAuth, type Auth } from '../auth/AuthContext';
import { createApolloClient } from './createApolloClient';

function connect(userId: string | undefined, { getAccessToken, getAuthorizationHeader }: Auth) {
  log.debug('Creating the GraphQL client', EventIds.RouterCreateApolloClient, { userId });
  let flagsHeader: Record<string, string> = {};
  // Work that outlives its user still holds this client. It must never get the next user's token.
  let life = new AbortController();
  const speaksForUser = () => Boolean(userId) && !life.signal.aborted;

  const client = createApolloClient({
    uris: { http: Config.apiUrl, ws: Config.wsUrl },
    getAccessToken: async (refused) => (speaksForUser() ? getAccessToken(refused) : null),
    getAuthorizationHeader: async () => (speaksForUser() ? getAuthorizationHeader() : {}),
    getUserSignal: () => (speaksForUser() ? getUserSignal() : life.signal),
    getFeatureFlagsHeader: () => flagsHeader,
    analyticsService: getAnalytics(),
  });
  return {
    client,
    setFeatureFlagsHeader: (header: Record<string, string>) => void (flagsHeader = header),
    open() {
      if (life.signal.aborted) life = new AbortController();
      return () => {
        life.abort();
        void client.closeSocket();
      };
    },
  };
}

/** The client of one user, or of nobody. The calling component must be keyed by the user. */
export function useUserApolloClient(userId: string | undefined) {
  const auth = useAuth();
  const [{ open, ...connection }] = useState(() => connect(userId, auth));
  useEffect(() => open(), [open]);
  return connection;
}
