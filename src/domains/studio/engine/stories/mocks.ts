/*
 * Builds engine actions and track states for stories, with no sound behind them. The type of the
 * actions is derived from the real action object, so these entries are held to its signatures.
 */
import { emptyAsyncFunction, emptyFunction, mockBuilder } from '#/devtools/storyKit';
import type { AudioEngineActions, AudioEngineTrackState } from '..';

export const anAudioEngineActions = mockBuilder<AudioEngineActions>({
  setMasterGain: emptyFunction,
  setMasterMute: emptyFunction,
  play: emptyFunction,
  pause: emptyFunction,
  setPositionMs: emptyFunction,
  addTrack: emptyAsyncFunction,
  setTrackGain: emptyFunction,
  setTrackSolo: emptyFunction,
  setTrackMute: emptyFunction,
  setDataDirectory: emptyFunction,
  loadSession: emptyAsyncFunction,
  getSession: () => '',
  clearSession: emptyFunction,
  // Async, since callers expect a promise of the address.
  exportToWav: async () => '',
  getVersion: () => '0.0.0-test',
});

/**
 * By these defaults a track sounds at the master gain, unless another track is solo.
 */
export const aTrackState = mockBuilder<AudioEngineTrackState>({
  id: 'fake-track-1',
  gain: 1,
  solo: false,
  mute: false,
});
