/*
 * Gathers all that the editor screen shows and can do into one state and one set of actions. The
 * project and its audio are downloaded first, the local files then fill the engine, and the
 * engine's tracks are joined with the project's assets into rows. Edits in the engine mark the
 * project as unsaved, which the leave prompt and the save action share.
 */
import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { ignoreSecondTap } from '#/designsystem';
import { forgetAssetGroup } from '#/foundation/assets';
import { ScreenName } from '#/foundation/navigation';
import { useStudioNavigation } from '../components/useStudioNavigation';
import { useAudioEngineActions, useAudioEngineState, type AudioEngineActions } from '../engine';
import {
  useInitializeAudioTracks,
  useLeavePrompt,
  useLoadProjectAndAssets,
  type StudioProject,
} from '../project';
import { toStudioTracks, type StudioTrack } from './tracks/studioTracks';
import { useSavedSession } from './useSavedSession';

/**
 * Progress shown once the download is done but the engine still loads the tracks: nearly full, yet
 * not ready.
 */
const FillingEngine = 0.99;

export type StudioEditorScreenStore = {
  state: {
    /** From 0 to 1, until the editor is ready. */
    loadingProgress?: number;
    project?: StudioProject;
    tracks: StudioTrack[];
    /**
     * Either the download's or the engine's failure; the former wins when both are set.
     */
    error?: unknown;
    isPlaying: boolean;
    maxDurationInMs: number;
    masterGain: number;
    isProjectUnsaved: boolean;
    isProjectSaving: boolean;
    isScreenRoot: boolean;
  };
  actions: {
    goBack(): void;
    cancelProjectLoading(): void;
    saveProject(): Promise<unknown>;
    audioEngineActions: AudioEngineActions;
  };
};

export function useStudioEditorScreenStore({ projectId }: { projectId: string }): StudioEditorScreenStore {
  const navigation = useStudioNavigation();
  // Looks at the first route of the navigator, so it tells whether the stack begins with the
  // editor, not whether the editor is in front.
  const isScreenRoot = useNavigationState(({ routes }) => routes[0]?.name === ScreenName.StudioEditor);
  const audioEngineActions = useAudioEngineActions();
  const { isPlaying, durationMs, masterGain, tracks } = useAudioEngineState(
    ({ isPlaying, durationMs, masterGain, tracks }) => ({ isPlaying, durationMs, masterGain, tracks }),
  );

  // Called before the tracks are initialized, since that step needs `wasEdited`.
  const { isUnsaved, wasEdited, isSaving, save } = useSavedSession(projectId);
  useLeavePrompt({ isUnsaved, save });

  const { project, abortController, ...download } = useLoadProjectAndAssets({ projectId });
  const filling = useInitializeAudioTracks({
    audioUris: download.localAudioUris,
    streamUrl: project?.content.originalAsset.streamUrl,
    originalSession: project?.content.session,
    wasEdited,
    // Else every further opening would find the same broken file in the cache.
    onUnreadableStem: () => void forgetAssetGroup(projectId),
  });
  const error = download.error ?? filling.error;

  // No sound without a pause button in sight.
  const isTransportHidden = !useIsFocused() || Boolean(error);
  // Runs on mount as well as on each change, so a screen that opens out of focus pauses too.
  // Coming back into view does not resume playback.
  useEffect(() => {
    if (isTransportHidden) audioEngineActions.pause();
  }, [isTransportHidden, audioEngineActions]);

  function goBack() {
    ignoreSecondTap();
    navigation.goBack();
  }

  // The download's progress comes first, then the fixed value while the engine fills. An error
  // while filling clears that value, so the screen is not left loading forever.
  return {
    state: {
      loadingProgress: download.loadingProgress ?? (filling.isLoading && !error ? FillingEngine : undefined),
      project,
      tracks: toStudioTracks(project, tracks),
      error,
      isPlaying,
      maxDurationInMs: durationMs,
      masterGain,
      isProjectUnsaved: isUnsaved,
      isProjectSaving: isSaving,
      isScreenRoot,
    },
    actions: {
      goBack,
      // Stops the download before leaving; with no controller set, it only goes back.
      cancelProjectLoading() {
        abortController.current?.abort();
        goBack();
      },
      saveProject: save,
      audioEngineActions,
    },
  };
}
