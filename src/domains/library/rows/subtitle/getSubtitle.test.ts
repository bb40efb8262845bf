/*
 * Pins the text and the ordered badges of a subtitle for folders, albums, projects, originals,
 * stems and masters, along with the cases of a missing format and a deleted item.
 */
import { getSubtitle, type SubtitleItem } from './getSubtitle';

const wav: SubtitleItem = { type: 'Audio', audioInfo: { format: 'wav' } };
/**
 * Unchanged, this reads 'WAV  Warm  High'. masterInfo overrides single parts of the master,
 * whereas fields replaces whole properties of the item.
 */
const master = (masterInfo: SubtitleItem['masterInfo'], fields?: SubtitleItem): SubtitleItem => ({
  ...wav,
  isMaster: true,
  masterInfo: { productCode: 'wav', style: 'PS1', intensity: 'High', ...masterInfo },
  ...fields,
});

// 'constructor' makes sure that an unknown code finds no inherited object property. With a null
// style the empty part stays in the join, hence four blanks between 'WAV' and 'High'.
test.each<[SubtitleItem, string, ...string[]]>([
  [{ type: 'Folder' }, '0 files'],
  [{ type: 'Folder', itemCount: 1 }, '1 file'],
  [{ type: 'Album', itemCount: 1, alreadyReleased: true }, '1 track', 'RELEASED'],
  [{ type: 'StudioAI' }, 'Studio AI project'],
  [{ ...wav, previewState: 'Available' }, 'WAV', 'ORIGINAL'],
  [{ ...wav, previewState: 'Completed', alreadyReleased: true }, 'WAV', 'PREVIEW READY', 'RELEASED'],
  [{ ...wav, isMaster: true }, 'WAV', 'ORIGINAL'],
  [master({}, { assetKind: 'Stem', alreadyReleased: true }), 'WAV', 'STEM'],
  [master({ productCode: 'hdwav', style: 'PS2', intensity: 'Loud' }), 'HD-WAV  Balanced  Too Loud'],
  [master({ style: 'PS4', referenceTrackName: 'Dawn' }), 'WAV  Dawn'],
  [master({ isMasterRevision: true, revisionOrdinalNumber: 3 }), 'WAV  Warm  High  Revision V3'],
  [master({}, { type: 'Album', itemCount: 12 }), '12 tracks  WAV  Warm  High'],
  [master({ productCode: 'constructor' }, { alreadyReleased: true }), 'Warm  High', 'RELEASED'],
  [master({ style: null }), 'WAV    High'],
])('%j reads "%s"', (item, text, ...badges) => {
  expect(getSubtitle(item)).toEqual({ text, badges });
});

// The format is required even though a master's text is built from its product code.
test('a track without a format has no subtitle, whatever else is known of it', () => {
  expect(getSubtitle(master({}, { audioInfo: null, alreadyReleased: true }))).toBeUndefined();
});

test('only a file loses its text when it is deleted', () => {
  expect(getSubtitle(wav, true)).toEqual({ text: 'No info available', badges: ['ORIGINAL'] });
  expect(getSubtitle({ type: 'Folder', itemCount: 2 }, true)?.text).toBe('2 files');
});
