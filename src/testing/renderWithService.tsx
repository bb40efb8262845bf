/*
 * Gives each test a service world in a temporary directory, and a signed-in Apollo client whose
 * link runs against that world in the same process. `connectToService` returns the client, the
 * providers as a wrapper and the controls; `renderWithService` arranges the world and then renders
 * an element in it. Worlds are collected in a list that the hook after each test closes and
 * deletes.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { renderAsync } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { resetUserStores } from '#/foundation/store';
import { AuthContext } from '#/identity/auth/AuthContext';
import { FeatureFlagsContext } from '#/identity/featureFlags/FeatureFlagsContext';
import type { FeatureFlagName } from '#/identity/featureFlags/flags';
import { AppCache } from '#/identity/graphql/cache/AppCache';
import { bindControls, type BoundControls } from '../../service/src/controls';
import { Alex } from '../../service/src/features/identity/accounts';
import { World } from '../../service/src/kit/world';
import { flagsWith, signedInAs } from './identity';
import { serviceLink } from './serviceLink';

const worlds: World[] = [];

afterEach(async () => {
  resetUserStores();
  // Taking the worlds out of the list keeps the next test from closing them again.
  for (const world of worlds.splice(0)) {
    // Closed and awaited first, so that its directory is not removed while the world is still in
    // use.
    await world.close();
    rmSync(world.dataDir, { recursive: true });
  }
});

/** A signed-in GraphQL client over a local service of its own, with that service's control interface. */
export function connectToService(userId = Alex, enabledFlags: FeatureFlagName[] = []) {
  // `mkdtempSync` adds random characters to the prefix, so test processes running side by side
  // never share a directory.
  const world = new World(mkdtempSync(join(tmpdir(), 'tavro-')));
  worlds.push(world);
  const client = new ApolloClient({
    cache: new AppCache(),
    link: serviceLink(world, userId),
  });
  const auth = signedInAs(userId);
  const featureFlags = flagsWith(enabledFlags);
  // Client, account and flags are made once outside the component, so a new render passes the same
  // values on.
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>
      <AuthContext value={auth}>
        <FeatureFlagsContext value={featureFlags}>{children}</FeatureFlagsContext>
      </AuthContext>
    </ApolloProvider>
  );
  return { client, wrapper, auth, world, control: bindControls(world) };
}

type Options = {
  userId?: string;
  enabledFlags?: FeatureFlagName[];
  arrange?: (control: BoundControls) => unknown;
};

export async function renderWithService(
  element: ReactElement,
  { userId, enabledFlags, arrange }: Options = {},
) {
  const service = connectToService(userId, enabledFlags);
  // Awaited before rendering, so the first queries already meet the arranged data.
  await arrange?.(service.control);
  await renderAsync(element, { wrapper: service.wrapper });
  return service;
}
