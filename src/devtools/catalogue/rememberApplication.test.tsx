/*
 * Tests that `rememberApplication` puts the stores back after stories have written over them. Each
 * case takes the snapshot first, lets something change, then calls `restore`; the cases differ in
 * what must not come back: another member's state, a story's account, or a mutation that has since
 * ended.
 */
import { ApolloClient, ApolloLink } from '@apollo/client';
import { createStore, resetUserStores } from '#/foundation/store';
import {
  accountInformationStore,
  accountInformationVariables,
  GetAccountInformationDefinition,
  runMutation,
} from '#/identity';
import { aMyCreditsBalance, aUserPreferences } from '../schemaMocks.generated';
import { createApolloCache } from '../storyKit';
import { rememberApplication } from './rememberApplication';

const aClient = () => new ApolloClient({ cache: createApolloCache(), link: ApolloLink.empty() });

test('remembered stores come back as they were, but never for the next member', () => {
  const [store] = createStore<{ draft: string; invented?: true }>('store', { draft: '' });
  store.set('type', { draft: 'mine' });
  const restore = rememberApplication(aClient());
  store.set('story', { draft: 'other', invented: true });
  restore();
  expect(store.getState()).toEqual({ draft: 'mine' });

  // From here the stores belong to the next member. Were the old snapshot still written, the draft
  // would read 'mine' again.
  resetUserStores();
  restore();
  expect(store.getState()).toEqual({ draft: '' });
});

test("an account that arrives after the opening comes back, not the story's and not none", () => {
  const client = aClient();
  const restore = rememberApplication(client);
  // Written to the cache after the snapshot, which therefore holds no such account: 'PS3' can come
  // back only by way of the cache.
  client.writeQuery({
    query: GetAccountInformationDefinition,
    variables: accountInformationVariables,
    data: {
      userPreferences: aUserPreferences({ defaultMasteringStyle: 'PS3' }),
      myCreditsBalance: aMyCreditsBalance(),
      subscriptionsDetails: [],
    },
  });
  accountInformationStore.set('story', {
    userPreferences: aUserPreferences({ defaultMasteringStyle: 'PS1' }),
  });
  restore();
  expect(accountInformationStore.getState().userPreferences?.defaultMasteringStyle).toBe('PS3');
});

test('an action that ends under the catalogue can be run again afterwards', async () => {
  const rename = () => runMutation({ key: 'rename', run: async () => {}, failure: { toast: 'Failed' } });
  // Not awaited yet, so that the snapshot is taken while the mutation runs. Putting that state
  // back would make the second `rename` look like one still under way.
  const running = rename();
  const restore = rememberApplication(aClient());
  await running;
  restore();
  expect(await rename()).toBe(true);
});
