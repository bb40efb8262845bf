/*
 * Builds the settings panel's store for stories, with actions that do nothing and separate
 * builders for state and actions.
 */
import { aStudioProject } from '#/devtools/schemaMocks.generated';
import { emptyAsyncFunction, emptyFunction, mockBuilder } from '#/devtools/storyKit';
import type { StudioSettingsPanelStore as Store } from '../useStudioSettingsPanelStore';

/**
 * The project is already loaded, so the form opens with its name, and Save stays disabled until
 * that is edited.
 */
export const aStudioSettingsPanelStoreState = mockBuilder<Store['state']>({
  project: aStudioProject({ id: '123', name: 'A Project' }),
  isLoading: false,
});

export const aStudioSettingsPanelStoreActions = mockBuilder<Store['actions']>({
  updateProject: emptyAsyncFunction,
  exportProject: emptyFunction,
  deleteProject: emptyAsyncFunction,
});

export const aStudioSettingsPanelStore = mockBuilder<Store>({
  actions: aStudioSettingsPanelStoreActions(),
  state: aStudioSettingsPanelStoreState(),
});
