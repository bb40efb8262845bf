/*
 * Asks the backend whether this version is outdated and, if so, blocks the user with an alert and
 * then opens the store page. The check runs on mount, and again if the Apollo client changes.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { showFailure } from '#/designsystem';
import { Config } from '#/foundation/config';
import { openURL } from '#/platform/links';
import { showBlockingAlert } from '#/platform/systemAlert';
import { IsAppOutdatedQuery } from './isAppOutdated.generated';

// A backend that can't be asked is no reason to keep anybody out; the client has logged the failure.
const isOutdated = (client: ApolloClient) =>
  client
    .query({ query: IsAppOutdatedQuery, variables: { version: Config.appVersion, platform: 'Mobile' } })
    .then(
      ({ data }) => data?.isAppOutdated,
      () => false,
    );

async function verifyVersion(client: ApolloClient) {
  // A failed query gives false and an answer without data gives undefined; both let the user in.
  if (!(await isOutdated(client))) return;
  await showBlockingAlert({
    title: 'This application is outdated',
    message: 'You must update your application in order to be able to use it.',
    button: 'OK',
  });
  await openURL(`https://play.google.com/store/apps/details?id=${Config.androidPackage}`).catch(() =>
    showFailure(),
  );
}

export function useVerifyAppOutdated() {
  const client = useApolloClient();
  // The void keeps the promise from being returned to React as a cleanup.
  useEffect(() => void verifyVersion(client), [client]);
}
