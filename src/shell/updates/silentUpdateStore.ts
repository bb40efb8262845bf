/*
 * Holds the state of the silent update, shared by the code that fetches, the code that restarts
 * and the component that holds the application back. Writers go through named setters, and
 * components read through two selecting hooks.
 */
import { createStore } from '#/foundation/store';

/**
 * The update counts as in progress from the start, so the application is held back from the first
 * render. A null shouldSkipLogo means that the stored flag has not been read yet.
 */
const [store, useSelection] = createStore(
  'silentUpdateStore',
  {
    isSilentUpdateInProgress: true,
    isTimeExpired: false,
    isFetchingUpdates: true,
    isNewUpdateAvailable: false,
    shouldSkipLogo: null as boolean | null,
  },
  { outlivesUser: true },
);

export const silentUpdateStore = {
  ...store,
  setShouldSkipLogo: (shouldSkipLogo: boolean) => store.set('setShouldSkipLogo', { shouldSkipLogo }),
  setIsSilentUpdateInProgress: (isSilentUpdateInProgress: boolean) =>
    store.set('setIsSilentUpdateInProgress', { isSilentUpdateInProgress }),
  // Both values change in one step: when time expires, the gate opens with it.
  setIsTimeExpired: (isTimeExpired: boolean) =>
    store.set('setIsTimeExpired', { isTimeExpired, isSilentUpdateInProgress: !isTimeExpired }),
  setIsFetchingUpdates: (isFetchingUpdates: boolean) =>
    store.set('setIsFetchingUpdates', { isFetchingUpdates }),
  setIsNewUpdateAvailable: (isNewUpdateAvailable: boolean) =>
    store.set('setIsNewUpdateAvailable', { isNewUpdateAvailable }),
};

export const useSilentUpdateStoreValues = () =>
  useSelection(({ isFetchingUpdates, isTimeExpired, isNewUpdateAvailable, shouldSkipLogo }) => ({
    isFetchingUpdates,
    isTimeExpired,
    isNewUpdateAvailable,
    shouldSkipLogo,
  }));

export const useSilentUpdateProgressStoreValues = () =>
  useSelection(({ isSilentUpdateInProgress }) => ({ isSilentUpdateInProgress }));
