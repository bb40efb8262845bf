import { aLibraryItem, aMasterInfo, anAudioInfo, aStudioAiInfo } from '#/devtools/schemaMocks.generated';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import type { LibraryItem, MasteringIntensity, MasteringStyle } from '#/identity/schema.generated';

type Traits = Partial<LibraryItem>;

export const item = (id: string, name: string, ...traits: Traits[]) =>
  aLibraryItem(
    Object.assign({ id, name, type: 'Audio', alreadyReleased: false }, ...traits),
  ) as LibraryItemFragment;

const master = (intensity: MasteringIntensity, style: MasteringStyle, productCode: string): Traits => ({
  isMaster: true,
  masterInfo: aMasterInfo({ intensity, style, productCode }),
});
const original = (format: string, duration: number): Traits => ({
  previewState: null,
  masterInfo: null,
  audioInfo: anAudioInfo({ format, duration }),
});
const holding = (type: 'Album' | 'Folder', itemCount: number): Traits => ({
  type,
  previewState: null,
  itemCount,
});
const released = { alreadyReleased: true };

export const aLongNamedMaster = (id: string) =>
  item(id, `Another Master with a ${'very '.repeat(21)}long name`, master('High', 'PS3', 'mp3'), released);
export const anOriginalMaster = (id: string) => item(id, 'Original Master', master('Medium', 'PS2', 'hdwav'));

export const AllKindsOfItems = [
  aLongNamedMaster('1'),
  item('1-1-1', 'A lib item with Preview ready!', original('WAV', 100), { previewState: 'Completed' }),
  item('1-1', 'A legacy hi-mp3 Master', master('High', 'PS1', 'himp3')),
  item('1-2', 'A legacy lo-mp3 Master', master('High', 'PS1', 'lomp3')),
  item('1-3', 'A watermarked mp3 Master', master('Low', 'PS3', 'mp3watermark')),
  anOriginalMaster('2'),
  item('3', 'Original with preview', original('OGG', 124)),
  item('4', 'Original track name', original('WAV', 100)),
  item('5', 'Album name released', holding('Album', 12), master('Low', 'PS1', 'wav'), released),
  item('6', 'Album name', holding('Album', 12)),
  item('7', 'Folder name', holding('Folder', 27)),
  item('8', 'Empty Folder', holding('Folder', 0)),
  item('9', 'Old original track with a very very very very long name', original('WAV', 100)),
  item('10', 'A super Studio AI project', {
    type: 'StudioAI',
    studioAiInfo: aStudioAiInfo({ projectId: '123' }),
  }),
];
