import { createStore } from '#/foundation/store';

/** Written by the empty library's demonstration card: the first upload after it leads to its preview. */
const [store, useSelection] = createStore('emptyStateV2ABPlayerStore', {
  isEmptyStateVisible: false,
  shouldAutoShowPreviewPreparingScreen: false,
});

export const setSetIsEmptyStateVisibleStore = (isEmptyStateVisible: boolean) =>
  store.set('setIsEmptyStateVisible', { isEmptyStateVisible });

export const setShouldAutoShowPreviewPreparingScreenStore = (shouldAutoShowPreviewPreparingScreen: boolean) =>
  store.set('setShouldAutoShowPreviewPreparingScreen', { shouldAutoShowPreviewPreparingScreen });

export const emptyStateV2ABPlayerStore = {
  ...store,
  setIsEmptyStateVisible: setSetIsEmptyStateVisibleStore,
  setShouldAutoShowPreviewPreparingScreen: setShouldAutoShowPreviewPreparingScreenStore,
};

export const useEmptyStateV2ABPlayerFromStore = () => useSelection((state) => state);
