/*
 * Turns the mix and the position into text and back. Reading either gives a session in which every
 * field has been checked or throws, so callers need no checks of their own.
 */
import { isSafeName } from '#/foundation/files';
import type { AudioEngineTrackState, Mix } from './state';

const SessionVersion = 1;

export type Session = Mix & { positionMs: number };

export const writeSession = ({ masterGain, positionMs, tracks }: Session) =>
  JSON.stringify({ version: SessionVersion, masterGain, positionMs, tracks });

/**
 * NaN fails both comparisons and is refused.
 */
const isGain = (value: unknown) => typeof value === 'number' && value >= 0 && value <= 1;

/**
 * A null track yields undefined here and is refused without a crash.
 */
const isTrack = (track: Partial<AudioEngineTrackState> | null) =>
  typeof track?.id === 'string' &&
  isSafeName(track.id) &&
  isGain(track.gain) &&
  typeof track.solo === 'boolean' &&
  typeof track.mute === 'boolean';

/** The text comes from the backend, where another version of the application may have left it. */
export function readSession(text: string): Session {
  const saved = JSON.parse(text) as (Session & { version: unknown }) | null;
  // The order matters: the list is known to be an array of sound tracks before their ids are
  // compared. A repeated id makes the set smaller than the list.
  const isReadable =
    saved?.version === SessionVersion &&
    isGain(saved.masterGain) &&
    Number.isFinite(saved.positionMs) &&
    Array.isArray(saved.tracks) &&
    saved.tracks.every(isTrack) &&
    new Set(saved.tracks.map(({ id }: AudioEngineTrackState) => id)).size === saved.tracks.length;
  if (!isReadable) throw new Error('The saved session can not be read');
  return saved;
}
