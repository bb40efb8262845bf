/*
 * Drives the shared audio engine for the test screen: picked files are copied, loaded as tracks
 * and then played or paused. Tracks and the playing flag live in the engine, and only the error
 * and the version are local state. Adding tracks first pauses and clears the engine, so a new pick
 * replaces the old tracks.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { waitForPromises } from '#/foundation/async';
import { dirnameFromPath } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { useStudioNavigation } from '../components/useStudioNavigation';
import { fileNameOf, useAudioEngineActions, useAudioEngineState, type AudioEngineActions } from '../engine';
import { pickAudioFiles } from './pickAudioFiles';

async function loadPickedFiles(engine: AudioEngineActions, isWanted: () => boolean) {
  const uris = await pickAudioFiles();
  // By now the engine may be the editor's.
  if (!uris?.[0] || !isWanted()) return;
  // Must come before the tracks, which are added by bare file name.
  engine.setDataDirectory(dirnameFromPath(uris[0]));
  await waitForPromises(uris.map((uri) => engine.addTrack(fileNameOf(uri))));
}

export function useTestPlayer() {
  const navigation = useStudioNavigation();
  const engine = useAudioEngineActions();
  const { isPlaying, tracks } = useAudioEngineState(({ isPlaying, tracks }) => ({ isPlaying, tracks }));
  // Passed uncalled, so React asks the engine once, on the first render.
  const [version] = useState(engine.getVersion);
  const [error, setError] = useState<string>();

  useEffect(() => engine.clearSession(), [engine]);

  // The tracks outlive the screen, but nothing could stop their sound.
  const isFocused = useIsFocused();
  // While focused, `pause` is the effect's cleanup, so it runs when focus is lost or the screen
  // unmounts.
  useEffect(() => (isFocused ? engine.pause : undefined), [isFocused, engine]);

  async function addTracks() {
    engine.pause();
    engine.clearSession();
    setError(undefined);
    try {
      await loadPickedFiles(engine, navigation.isFocused);
    } catch (failure) {
      log.error('Failed to load tracks', EventIds.TestPlayerLoadingFailed, failure);
      setError(failure instanceof Error ? failure.message : String(failure));
    }
  }

  function play(shouldPlay: boolean) {
    if (shouldPlay === isPlaying) return;
    if (shouldPlay) engine.play();
    else engine.pause();
  }

  return { state: { isPlaying, tracks, error, version }, actions: { addTracks, play } };
}
