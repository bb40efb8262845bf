import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ApolloClient, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { renderAsync } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { resetUserStores } from '#/core/store';
import { apolloCacheConfig } from '#/identity/graphql/cache/apolloCacheConfig';
import { bindControls, type BoundControls } from '../../service/src/controls';
import { Alex } from '../../service/src/features/identity/accounts';
import { World } from '../../service/src/kit/world';
import { serviceLink } from './serviceLink';

const worlds: World[] = [];

afterEach(async () => {
  resetUserStores();
  for (const world of worlds.splice(0)) {
    await world.close();
    rmSync(world.dataDir, { recursive: true });
  }
});

/** A signed-in GraphQL client over a local service of its own, with that service's control interface. */
export function connectToService(userId = Alex) {
  const world = new World(mkdtempSync(join(tmpdir(), 'tavro-')));
  worlds.push(world);
  const client = new ApolloClient({
    cache: new InMemoryCache(apolloCacheConfig),
    link: serviceLink(world, userId),
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  return { client, wrapper, control: bindControls(world) };
}

type Options = { userId?: string; arrange?: (control: BoundControls) => unknown };

export async function renderWithService(element: ReactElement, { userId, arrange }: Options = {}) {
  const service = connectToService(userId);
  await arrange?.(service.control);
  await renderAsync(element, { wrapper: service.wrapper });
  return service;
}
