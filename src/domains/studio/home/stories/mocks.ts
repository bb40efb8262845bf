/*
 * Builds the home screen's store for stories, with actions that do nothing. State and actions have
 * builders of their own, from which the whole store takes its defaults.
 */
import { emptyAsyncFunction, emptyFunction, mockBuilder } from '#/devtools/storyKit';
import type { StudioHomeScreenStore as Store } from '../useStudioHomeScreenStore';

/**
 * The empty array shows the list's empty text; missing items would show the loading text.
 */
export const aStudioHomeScreenStoreState = mockBuilder<Store['state']>({
  projects: { items: [], isLoading: false, error: undefined },
  createStudioJob: { uploadProgress: 0, isLoading: false },
});

export const aStudioHomeScreenStoreActions = mockBuilder<Store['actions']>({
  createStudioJob: emptyAsyncFunction,
  goToTestPlayer: emptyFunction,
  openProject: emptyFunction,
  cancelUploadAudioReference: emptyFunction,
});

export const aStudioHomeScreenStore = mockBuilder<Store>({
  actions: aStudioHomeScreenStoreActions(),
  state: aStudioHomeScreenStoreState(),
});
