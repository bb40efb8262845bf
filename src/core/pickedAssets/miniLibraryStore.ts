import { createStore } from '#/foundation/store';

export const [miniLibraryStore, useMiniLibraryStore] = createStore('miniLibraryStore', {
  /** A chat message with picked files is being sent. */
  sendMessageIsInProgress: false,
});

export const setSendMessageIsInProgress = (sendMessageIsInProgress: boolean) =>
  miniLibraryStore.set('setSendMessageIsInProgress', { sendMessageIsInProgress });

export const useIsSendMessageInProgressFromStore = () =>
  useMiniLibraryStore(({ sendMessageIsInProgress }) => ({ sendMessageIsInProgress }));
