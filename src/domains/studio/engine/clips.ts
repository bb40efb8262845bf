import { ClipGroup } from '#/core/audioEngine';
import { EventIds, log } from '#/foundation/logging';
import { getUserSignal } from '#/foundation/store';
import { MultitrackSampleRate } from '#/platform/audioContext';
import { audioEngineStore } from './state';

let open: { clips: ClipGroup<string>; unsubscribe: () => void } | undefined;
let nextFrame = 0;

/** The sound of the tracks, while there are any. */
export const currentClips = () => open?.clips;

/** While the music plays, this runs for every frame of the screen. */
export function reportPlayback() {
  cancelAnimationFrame(nextFrame);
  if (!open) return;
  const { isPlaying, position, duration } = open.clips;
  audioEngineStore.set('playback', { isPlaying, positionMs: position * 1000, durationMs: duration * 1000 });
  if (isPlaying) nextFrame = requestAnimationFrame(reportPlayback);
}

export function openClips() {
  if (open) return open.clips;
  const clips = new ClipGroup<string>(undefined, reportPlayback, {
    sampleRate: MultitrackSampleRate,
    staysAtEnd: true,
  });
  const userSignal = getUserSignal();
  userSignal.addEventListener('abort', closeClips);
  open = { clips, unsubscribe: () => userSignal.removeEventListener('abort', closeClips) };
  return clips;
}

/** Frees the decoded sound and the device. Whatever is still being decoded is thrown away. */
export function closeClips() {
  const closing = open;
  open = undefined;
  closing?.unsubscribe();
  closing?.clips
    .close()
    .catch((error: unknown) =>
      log.error('Failed to close the studio audio engine', EventIds.StudioEditorInitAudioError, error),
    );
  audioEngineStore.reset();
}
