import { SongFormat, SongSeconds } from '../../audio/synthesizer';
import { Alex } from '../identity/accounts';
import { toneKey } from '../storage/tones';
import { nightDrive } from '../studio/demonstration';
import type { Item, NewItem } from './items';

const HourMs = 3_600_000;
export const NumberedTracks = 39;

/** An original that sounds at the pitch of its number. */
export function toneTrack(trackNumber: number, masterOf?: number) {
  const key = toneKey(trackNumber, masterOf);
  const bytes = 44 + SongSeconds * SongFormat.sampleRate * 2;
  const audio = {
    key,
    streamKey: key,
    format: 'wav',
    bitDepth: 16,
    bytes,
    duration: SongSeconds,
    ...SongFormat,
  };
  return { type: 'Audio', assetKind: 'Original', audio } as const;
}

export function withoutStream<Track extends Pick<Item, 'audio'>>(track: Track): Track {
  return { ...track, audio: { ...track.audio, streamKey: undefined } };
}

/** Newest first. */
const alexHolds = (): (Omit<NewItem, 'ownerId'> & { id: string })[] => [
  { id: 'demos', name: 'Demos', type: 'Folder' },
  { id: 'archive', name: 'Archive', type: 'Folder', forbidsSubFolders: true },
  { id: 'first-light', name: 'First Light', type: 'Album' },
  {
    id: 'morning',
    name: 'Morning',
    ...toneTrack(40),
    preview: { state: 'Completed', creationTime: new Date().toISOString() },
  },
  {
    id: 'morning-master',
    name: 'Morning Master',
    ...toneTrack(41, 40),
    assetKind: 'Master',
    originalId: 'morning',
    master: { style: 'PS2', intensity: 'High', productCode: 'wav', versionId: 'morning-version-1' },
  },
  {
    id: 'voice',
    name: 'Voice',
    ...toneTrack(42),
    assetKind: 'Stem',
    stemType: 'Vocals',
    originalId: 'morning',
  },
  { id: 'night-drive', name: 'Night Drive', type: 'StudioAI', studio: nightDrive() },
  { id: 'released-song', name: 'Released Song', parentId: 'demos', ...toneTrack(43), isReleased: true },
  { id: 'rough-idea', name: 'Rough Idea', parentId: 'demos', ...toneTrack(44) },
  { id: 'lost-take', name: 'Lost Take', parentId: 'demos', ...withoutStream(toneTrack(45)) },
  { id: 'sunrise', name: 'Sunrise', parentId: 'first-light', albumIndex: 1, ...toneTrack(46) },
  { id: 'daybreak', name: 'Daybreak', parentId: 'first-light', albumIndex: 2, ...toneTrack(47) },
  ...Array.from({ length: NumberedTracks }, (_, index) => ({
    id: `track-${index + 1}`,
    name: `Track ${String(index + 1).padStart(2, '0')}`,
    ...toneTrack(index + 1),
  })),
];

export const demonstrationItems = (): Item[] =>
  alexHolds().map((item, index) => {
    const creationTime = new Date(Date.now() - (index + 1) * 30 * HourMs).toISOString();
    return { ...item, ownerId: Alex, creationTime, lastModifiedTime: creationTime };
  });
