/*
 * Mounts the real player provider over the fake speaker and cast receiver, with an Apollo link
 * that answers each request with a renewed address for the asset. Importing it also registers
 * hooks that silence the log before each test and clear the shared playback, stores and
 * notifications after it. Tests build tracks with `aTrack`, mount once, and wrap their actions in
 * `settle`.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderAsync } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { PlayerProvider } from '#/core/player';
import { notificationStore } from '#/designsystem';
import { aLibraryItem } from '#/devtools/schemaMocks.generated';
import { log } from '#/foundation/logging';
import { resetUserStores } from '#/foundation/store';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { cast, speaker } from './fakePlayback';

/** Its address is its id, and a renewed one that id with a query. */
export const aTrack = (id: string) =>
  aLibraryItem({
    id,
    name: `Name of ${id}`,
    type: 'Audio',
    audioStream: { urlMp3: id },
  }) as LibraryItemFragment;

/** Lets everything that was set off run to its end. */
export const settle = (action?: () => unknown) =>
  act(async () => {
    await action?.();
    // `setImmediate` fires after the pending promise callbacks have run, including those that they
    // queue in turn.
    await new Promise((resolve) => setImmediate(resolve));
  });

export const toasts = () =>
  [...notificationStore.getState().notificationsMap.values()].map(({ content }) => content);

beforeEach(() => {
  // Spying again on a method returns the same mock, so the reset drops the calls of the previous
  // test.
  for (const level of ['debug', 'warn', 'error'] as const)
    jest
      .spyOn(log, level)
      .mockReset()
      .mockImplementation(() => {});
});

afterEach(async () => {
  // The cast and the speaker live as long as the module, so a session or a refused address would
  // otherwise reach the next test.
  await settle(cast.endSession);
  await settle(resetUserStores);
  speaker.refused.clear();
  notificationStore.reset();
});

/** The player over a fake speaker and cast receiver. `renewals` lists the addresses that it asked for anew. */
export async function mountPlayer(children?: ReactNode) {
  const renewals: string[] = [];
  const link = new ApolloLink(({ variables }) => {
    const id = String(variables.assetId);
    // `push` returns the new length, so the number counts renewals over all tracks: `a` gives
    // `a?1`, then `b` gives `b?2`.
    const audioStream = { __typename: 'AudioStream', urlMp3: `${id}?${renewals.push(id)}` };
    return new Observable((observer) => {
      observer.next({ data: { assetById: { __typename: 'LibraryItem', id, audioStream } } });
      observer.complete();
    });
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const tree = (content: ReactNode) => (
    <ApolloProvider client={client}>
      <PlayerProvider>{content}</PlayerProvider>
    </ApolloProvider>
  );
  const { rerenderAsync, unmountAsync } = await renderAsync(tree(children));
  // `show` keeps the same client and provider in place, so the player's state outlives a change of
  // content.
  return { renewals, show: (content: ReactNode) => rerenderAsync(tree(content)), unmount: unmountAsync };
}
