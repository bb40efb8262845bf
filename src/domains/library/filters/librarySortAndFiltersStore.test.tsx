import { waitFor } from '@testing-library/react-native';

const Key = 'useLibrarySortAndFiltersStore';
const Oldest = { sort: 'CreatedAsc', filter: 'All' } as const;
const Masters = { sort: 'CreatedDesc', filter: 'Master' } as const;

/** Gives the store as it is right after the start, before the stored copy has been read. */
async function startWith(stored: string) {
  jest.resetModules();
  const { LocalStorage } = require('#/foundation/storage') as typeof import('#/foundation/storage');
  await LocalStorage.setItem(Key, stored);
  const { librarySortAndFiltersStore: store } =
    require('./librarySortAndFiltersStore') as typeof import('./librarySortAndFiltersStore');
  const hydrated = () => waitFor(() => expect(store.getState()._hasHydrated).toBe(true));
  return {
    store,
    hydrated,
    readStored: async () => JSON.parse((await LocalStorage.getItem(Key))!) as unknown,
  };
}

test('a choice made while the stored copy is being read stays, beside the rest of that copy', async () => {
  const { store, hydrated, readStored } = await startWith(
    JSON.stringify({ state: { rootLibrary: Oldest, folder: Oldest }, version: 0 }),
  );
  store.setFolder(Masters);
  await hydrated();
  const state = { rootLibrary: Oldest, hasRootLibrarySortAndFilter: true, folder: Masters };
  expect(store.getState()).toMatchObject(state);
  expect(await readStored()).toMatchObject({ state, version: 0 });

  store.reset();
  expect(await readStored()).toMatchObject({
    state: { rootLibrary: null, folder: null, _hasHydrated: true },
  });
});

test.each(['{"state":', 'null', '{"state":7}'])(
  'the damaged copy %s counts as nothing chosen',
  async (stored) => {
    const { store, hydrated } = await startWith(stored);
    await hydrated();
    expect(store.getState()).toMatchObject({ rootLibrary: null, hasFolderSortAndFilter: false });
  },
);
