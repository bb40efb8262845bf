import {
  aLibraryItem,
  anAssetPermissions,
  aMasterInfo,
  anAudioInfo,
  anAudioStream,
  anAudioWaveform,
  anAudioWaveformOriginal,
} from '#/devtools/schemaMocks.generated';
import { FakeStreamSources, levelAt } from '#/devtools/storyKit';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import type { PlayerItem } from '../../items';

/** The master's level and the original's, where they are fixed: the start, the peak and the end. */
const Marks: Record<number, [number, number]> = {
  0: [0.1155, 0.0399],
  1: [0.2539, 0.1017],
  2: [0.1252, 0.0471],
  49: [0.353, 0.17],
  98: [0.094, 0.0333],
  99: [0.094, 0.0333],
};

const levels = Array.from({ length: 100 }, (_, index): [number, number] => {
  const master = 0.1 + 0.24 * levelAt(index);
  return Marks[index] ?? [master, master * 0.42];
});
const Mastered = levels.map(([master]) => master);
const Original = levels.map(([, original]) => original);

export type PlayerItemTraits = { assetId?: string; isMaster?: boolean; isReleased?: boolean; title: string };

export function anAssetPlayerV2CurrentItemMock({
  assetId: id = '3c1f6b0e-52d4-4a7b-9e18-6f0a2d8c47b5',
  isMaster = true,
  isReleased = true,
  title,
}: PlayerItemTraits): PlayerItem {
  const url = FakeStreamSources['full-master-1'];
  const libraryItem = aLibraryItem({
    id,
    name: title,
    lastModifiedTime: '2024-01-17T06:01:21Z',
    creationTime: '2023-09-01T12:14:04Z',
    collaborationInvitedTime: null,
    collaborationJoinedTime: null,
    alreadyReleased: isReleased,
    type: 'Audio',
    itemCount: null,
    isMaster,
    isAtLeastCdAudioQuality: true,
    isAudioGroupOriginalDeleted: false,
    stemInfo: null,
    studioAiInfo: null,
    waveform: anAudioWaveform({
      current: Mastered,
      original: anAudioWaveformOriginal({ data: Original }),
      mastered: isMaster ? anAudioWaveformOriginal({ data: Mastered }) : null,
    }),
    permissions: anAssetPermissions({ canDelete: true, canMaster: true, canRelease: true }),
    audioInfo: anAudioInfo({ bitDepth: 16, bitRate: 0, duration: 30, format: 'wav', sampleRate: 44_100 }),
    masterInfo: aMasterInfo({
      intensity: 'Medium',
      productCode: 'wav',
      referenceTrackName: null,
      style: 'PS1',
      versionId: 'b7e2a914-0c6d-4f35-8a21-d94e5c3f1068',
      revisionOrdinalNumber: null,
    }),
    audioStream: anAudioStream({ urlMp3: url }),
  }) as LibraryItemFragment;
  return { id, url, title, libraryItem };
}
