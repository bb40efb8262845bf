import { createStore } from '#/foundation/store';

export type AudioEngineTrackState = { id: string; gain: number; solo: boolean; mute: boolean };

export type Mix = { masterGain: number; tracks: readonly AudioEngineTrackState[] };

export type AudioEngineState = Mix & {
  positionMs: number;
  isPlaying: boolean;
  durationMs: number;
  /** Where the master gain returns to from a mute. */
  unmutedGain: number;
};

export const [audioEngineStore, useAudioEngineState] = createStore<AudioEngineState>('audioEngineStore', {
  positionMs: 0,
  isPlaying: false,
  durationMs: 0,
  masterGain: 1,
  unmutedGain: 1,
  tracks: [],
});

/** How loud each track sounds. A mute wins over the track's own solo. */
export function levelsOf({ tracks, masterGain }: Mix) {
  const hasSolo = tracks.some(({ solo }) => solo);
  return new Map(
    tracks.map(({ id, gain, solo, mute }) => [id, mute || (hasSolo && !solo) ? 0 : gain * masterGain]),
  );
}
