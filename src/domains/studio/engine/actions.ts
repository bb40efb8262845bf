/*
 * Turns calls from the screen into changes of two things that must agree: the open clip group,
 * which makes the sound, and the store, which the screen reads. Changes of the mix go through
 * changeMix, while position, duration and playing state come back through reportPlayback. The data
 * directory must be set before a track is loaded. Clearing closes the group, so a load compares
 * groups after its wait to learn whether it still has a place.
 */
import { showFailure, toFraction } from '#/designsystem';
import { uriInside } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { closeClips, currentClips, openClips, reportPlayback } from './clips';
import { AudioEngineActionEventName as Events, raise } from './events';
import { exportMix } from './exportMix';
import { readSession, writeSession, type Session } from './session';
import { audioEngineStore, levelsOf, type AudioEngineState, type AudioEngineTrackState } from './state';

const EngineVersion = '1.0.0';

let dataDirectory: string | undefined;

/** The ear comes first: the screen is told after the sound has changed. */
function changeMix(label: string, change: Partial<AudioEngineState>) {
  // The levels are worked out from the state as it is about to be, because the store still holds
  // the old one. With no group open only the store changes.
  currentClips()?.setLevels(levelsOf({ ...audioEngineStore.getState(), ...change }));
  audioEngineStore.set(label, change);
}

function changeTrack(event: Events, id: string, change: Partial<AudioEngineTrackState>) {
  const { tracks } = audioEngineStore.getState();
  // An unknown id throws before sound or store change, and no event is raised.
  if (!tracks.some((track) => track.id === id)) throw new Error(`There is no track "${id}"`);
  changeMix(event, { tracks: tracks.map((track) => (track.id === id ? { ...track, ...change } : track)) });
  raise(event);
}

/** False when the session was cleared meanwhile, so that the track belongs nowhere. */
async function load({ id, gain, solo, mute }: AudioEngineTrackState) {
  if (dataDirectory === undefined) throw new Error('No data directory has been set');
  const file = { storedAt: uriInside(dataDirectory, id) };
  const clips = openClips();
  await clips.add(id, file);
  // A clear during the wait leaves either no group or a newer one, so comparing identity catches
  // both.
  if (clips !== currentClips()) return false;
  // Adding a known id again replaces its entry and moves it to the end, which keeps the ids
  // unique.
  const others = audioEngineStore.getState().tracks.filter((track) => track.id !== id);
  changeMix('addTrack', { tracks: [...others, { id, gain, solo, mute }] });
  reportPlayback();
  return true;
}

async function restore({ tracks, masterGain, positionMs }: Session) {
  // A session saved at gain 0 does not tell what to return to, so 1 is taken: 0.5 gives 0.5, and 0
  // gives 1.
  const mix = { masterGain, unmutedGain: masterGain || 1 };
  const clips = currentClips();
  if (clips && tracks.every(({ id }) => clips.bufferOf(id))) {
    changeMix('loadSession', { ...mix, tracks });
    // Music that is playing keeps its own position; the saved one counts only when it stands
    // still.
    if (!clips.isPlaying) clips.seek(positionMs / 1000);
    return;
  }
  closeClips();
  // Closing has reset the store, so the master gain is put back before the tracks arrive and their
  // levels are computed with it.
  changeMix('loadSession', mix);
  const loaded = await Promise.all(tracks.map(load));
  // The seek waits for every file, since the end that limits it depends on the tracks loaded.
  if (loaded.every(Boolean)) currentClips()?.seek(positionMs / 1000);
}

function setMasterGain(gain: number) {
  changeMix(Events.SetMasterGain, { masterGain: toFraction(gain) });
  raise(Events.SetMasterGain);
}

export const audioEngineActions = {
  getVersion: () => EngineVersion,
  setDataDirectory(path: string) {
    dataDirectory = path;
  },
  async addTrack(fileName: string) {
    await load({ id: fileName, gain: 1, solo: false, mute: false });
  },
  /**
   * Throws at once for a text that is no session. The promise tells of the tracks' files. Those that are loaded
   * already go on playing.
   */
  loadSession: (text: string) => restore(readSession(text)),
  getSession: () => writeSession(audioEngineStore.getState()),
  clearSession: closeClips,

  play() {
    const clips = currentClips();
    if (!clips?.duration) return;
    clips.play().catch((error: unknown) => {
      showFailure();
      log.error('Failed to toggle playback', EventIds.StudioTogglePlaybackFailed, error);
    });
  },
  pause() {
    currentClips()?.pause();
  },
  /** A position beyond the end is the end. */
  setPositionMs(ms: number) {
    // NaN becomes 0. The new position is not written to the store here.
    currentClips()?.seek((ms || 0) / 1000);
    raise(Events.SetPositionMs);
  },

  setMasterGain,
  setMasterMute(mute: boolean) {
    // Both are read before the gain changes: from 0.5, muting keeps 0.5 and sets 0, and unmuting
    // then sets 0.5.
    const { masterGain, unmutedGain } = audioEngineStore.getState();
    if (mute) audioEngineStore.set('setMasterMute', { unmutedGain: masterGain });
    setMasterGain(mute ? 0 : unmutedGain);
  },
  setTrackGain: (id: string, gain: number) =>
    changeTrack(Events.SetTrackGain, id, { gain: toFraction(gain) }),
  setTrackMute: (id: string, mute: boolean) => changeTrack(Events.SetTrackMute, id, { mute }),
  setTrackSolo: (id: string, solo: boolean) => changeTrack(Events.SetTrackSolo, id, { solo }),

  /** Writes the mix as it sounds now, and gives the file's address. */
  exportToWav: () =>
    exportMix(
      Array.from(levelsOf(audioEngineStore.getState())).flatMap(([id, level]) => {
        // A silent track goes along at level 0 and still counts towards the length of the file.
        // One without a buffer is left out, and exportMix throws when none remain.
        const buffer = currentClips()?.bufferOf(id);
        return buffer ? [{ buffer, level }] : [];
      }),
    ),
};

export type AudioEngineActions = typeof audioEngineActions;

export const useAudioEngineActions = () => audioEngineActions;
