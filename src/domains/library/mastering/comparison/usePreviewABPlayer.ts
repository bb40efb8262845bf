import { useEffect } from 'react';
import { useClipGroup } from '#/core/audioEngine';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { LinkCheckError, loadPreviewSounds } from './loadPreviewSounds';
import { audibleSoundOf, type PreviewMap, type Selection, type SoundKey } from './previewSounds';

export type Choices = Selection & { isVolumeMatchChecked: boolean };
type Input = Choices & { previewSounds: PreviewMap };

function handleError(error: unknown, loadedSounds: SoundKey[]) {
  const [message, cause] =
    error instanceof LinkCheckError ? [error.message, error.cause] : ['init failed', error];
  showFailure();
  log.error(`[Preview AB Player] ${message}`, EventIds.PreviewABPlayerInitError, cause, { loadedSounds });
}

export function usePreviewABPlayer({ previewSounds, isVolumeMatchChecked, ...selection }: Input) {
  const { clips, isLoading, isPlaying, playbackProgress, durationSeconds } = useClipGroup<SoundKey>({
    leader: 'Original',
    async load(group, signal) {
      log.debug('[Preview AB Player] Init starting');
      await loadPreviewSounds(group, previewSounds, signal);
      if (!signal.aborted) log.debug('[Preview AB Player] Init DONE');
    },
    onLoadError: handleError,
    onAbort: () => log.debug('[Preview AB Player] Init aborted', EventIds.PreviewABPlayerInitError),
    onUnloaded: (sounds) => log.debug(`[Preview AB Player] ${sounds.length} sounds unloaded`),
    onUnloadError: (error, soundsToUnload) =>
      log.error('[Preview AB Player] unload failed', EventIds.PreviewABPlayerUnloadError, error, {
        soundsToUnload,
      }),
  });

  const { key, volume } = audibleSoundOf(previewSounds, selection, isVolumeMatchChecked) ?? {};
  useEffect(() => {
    if (key) clips?.listenTo(key, volume);
  }, [clips, key, volume]);

  /** For a press, which must be heard before the screen has been drawn again. */
  function listenAtOnce(choices: Choices) {
    const sound = audibleSoundOf(previewSounds, choices, choices.isVolumeMatchChecked);
    if (sound) clips?.listenTo(sound.key, sound.volume);
  }

  async function handlePlayPause() {
    if (!clips) return;
    try {
      if (clips.isPlaying) clips.pause();
      else await clips.play();
    } catch (error) {
      showFailure();
      log.error('[Preview player] Play/Pause error', EventIds.PreviewABPlayerPlayPauseError, error);
    }
  }

  function handleSeekAudio(fraction: number) {
    if (!clips || !fraction) return;
    try {
      clips.seek(fraction * durationSeconds);
    } catch (error) {
      log.error('[Preview AB Player] setPositionAsync failed', EventIds.PreviewABPlayerOperationError, error);
    }
  }

  function forcePause() {
    if (!clips) return;
    try {
      clips.pause();
    } catch (error) {
      log.error('[Preview player] Pause error', EventIds.PreviewABPlayerPlayPauseError, error);
    }
  }

  return {
    listenAtOnce,
    forcePause,
    handleSeekAudio,
    handlePlayPause,
    isInitializing: isLoading,
    isReady: !!clips,
    isPlaying,
    playbackProgress,
    durationSeconds,
  };
}
