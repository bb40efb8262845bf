import { EventIds, log } from '#/foundation/logging';
import { LibrarySortAndFiltersKey, LocalStorage } from '#/foundation/storage';
import { createStore } from '#/foundation/store';
import type { LibrarySortAndFilters } from './kinds';

/** Null is the default order without a filter. */
type Setting = LibrarySortAndFilters | null;
type Settings = { rootLibrary: Setting; folder: Setting };

const forRoot = (rootLibrary: Setting) => ({ rootLibrary, hasRootLibrarySortAndFilter: !!rootLibrary });
const forFolders = (folder: Setting) => ({ folder, hasFolderSortAndFilter: !!folder });
const NothingChosen = { ...forRoot(null), ...forFolders(null) };

// The settings belong to the device: only a sign-out from the settings screen resets them.
const [store, useSelection] = createStore(
  'librarySortAndFiltersStore',
  { ...NothingChosen, _hasHydrated: false },
  { outlivesUser: true },
);

/** What is chosen while the stored copy is still being read is newer than that copy. */
let chosenSinceStart: Partial<typeof NothingChosen> = {};

function choose(label: string, change: Partial<typeof NothingChosen>) {
  chosenSinceStart = { ...chosenSinceStart, ...change };
  store.set(label, change);
}

export const librarySortAndFiltersStore = {
  getState: store.getState,
  setRootLibrary: (setting: Setting) => choose('setRootLibrary', forRoot(setting)),
  setFolder: (setting: Setting) => choose('setFolder', forFolders(setting)),
  reset: () => choose('reset', NothingChosen),
  setHasHydrated: (_hasHydrated: boolean) => store.set('setHasHydrated', { _hasHydrated }),
};

async function readStoredSettings(): Promise<Partial<Settings>> {
  try {
    const stored = JSON.parse((await LocalStorage.getItem(LibrarySortAndFiltersKey)) ?? '{}') as {
      state?: Settings;
    };
    return stored.state ?? {};
  } catch (error) {
    log.warn('Failed to read the stored sort and filters', EventIds.LocalStorageError, error);
    return {};
  }
}

async function hydrate() {
  const { rootLibrary = null, folder = null } = await readStoredSettings();
  store.set('hydrate', { ...forRoot(rootLibrary), ...forFolders(folder), ...chosenSinceStart });
  store.subscribe(
    (state) => void LocalStorage.setItem(LibrarySortAndFiltersKey, JSON.stringify({ state, version: 0 })),
  );
  librarySortAndFiltersStore.setHasHydrated(true);
}
void hydrate();

export const useRootLibrarySortAndFilters = () => useSelection(({ rootLibrary }) => ({ rootLibrary }));

export const useFolderSortAndFiltersFromStore = () => useSelection(({ folder }) => ({ folder }));

export const useFlagsSortAndFiltersFromStore = () =>
  useSelection(({ hasRootLibrarySortAndFilter, hasFolderSortAndFilter }) => ({
    hasRootLibrarySortAndFilter,
    hasFolderSortAndFilter,
  }));
