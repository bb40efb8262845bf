import type { Song } from '../../audio/score';

/** Every seeded track has a pitch of its own, so that a test can hear which one plays. */
export const pitchOf = (trackNumber: number) => 400 + 40 * trackNumber;

const Volumes = { original: 0.17, master: 0.34 };

/** A seeded master has a pitch of its own too, but the tune of the track it was made from. */
export const toneKey = (trackNumber: number, masterOf?: number) =>
  `tone-${trackNumber}${masterOf ? `-${masterOf}` : ''}.wav`;

/** The song behind a seeded track's key. */
export function songOf(key: string): Song | undefined {
  const [, trackNumber, masterOf] = key.match(/^tone-(\d+)(?:-(\d+))?\.wav$/) ?? [];
  if (!trackNumber) return undefined;
  return {
    pitch: pitchOf(Number(trackNumber)),
    tune: Number(masterOf ?? trackNumber),
    volume: masterOf ? Volumes.master : Volumes.original,
  };
}
