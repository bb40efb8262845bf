/*
 * Default state, actions and whole store of the editor screen, for stories that draw it without an
 * engine or a network. The state is that of a loaded project: no progress, no error, nothing
 * unsaved and no tracks.
 */
import {
  aStudioProject,
  aStudioProjectContent,
  aStudioProjectOriginalAsset,
} from '#/devtools/schemaMocks.generated';
import { emptyAsyncFunction, emptyFunction, mockBuilder } from '#/devtools/storyKit';
import { anAudioEngineActions } from '../../engine/stories/mocks';
import type { StudioEditorScreenStore as Store } from '../useStudioEditorScreenStore';

export const aStudioEditorScreenStoreState = mockBuilder<Store['state']>({
  loadingProgress: undefined,
  error: undefined,
  project: aStudioProject({
    id: '123',
    name: 'A Project',
    content: aStudioProjectContent({
      originalAsset: aStudioProjectOriginalAsset({ id: '123', streamUrl: '' }),
    }),
  }),
  tracks: [],
  maxDurationInMs: 0,
  isPlaying: false,
  masterGain: 0,
  isProjectUnsaved: false,
  isProjectSaving: false,
  isScreenRoot: false,
});

export const aStudioEditorScreenStoreActions = mockBuilder<Store['actions']>({
  goBack: emptyFunction,
  cancelProjectLoading: emptyFunction,
  saveProject: emptyAsyncFunction,
  audioEngineActions: anAudioEngineActions(),
});

/**
 * Both builders are called as the module loads, so they have to be defined above this line.
 */
export const aStudioEditorScreenStore = mockBuilder<Store>({
  actions: aStudioEditorScreenStoreActions(),
  state: aStudioEditorScreenStoreState(),
});
