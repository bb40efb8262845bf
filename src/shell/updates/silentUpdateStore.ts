import { createStore } from '#/core/store';

export const [silentUpdateStore, useSilentUpdateStore] = createStore(
  'silentUpdateStore',
  { isSilentUpdateInProgress: true, isTimeExpired: false, shouldSkipLogo: null as boolean | null },
  { outlivesUser: true },
);
