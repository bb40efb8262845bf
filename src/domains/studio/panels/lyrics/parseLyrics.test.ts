/*
 * Pins the splitting of lyrics: text before the first title is dropped, but lyrics without a
 * usable title come back whole and untrimmed as one section.
 */
import { parseLyrics } from './parseLyrics';

test.each([
  [null, []],
  ['', []],
  ['  ', [{ content: '  ' }]],
  [
    '[Verse 1]\na\nb\n\n[ Chorus ]\nc]',
    [
      { title: 'Verse 1', content: 'a\nb' },
      { title: 'Chorus', content: 'c]' },
    ],
  ],
  ['lost\n[Outro]', [{ title: 'Outro', content: '' }]],
  ['[]lost[Verse]kept', [{ title: 'Verse', content: 'kept' }]],
  ['[ ] text', [{ content: '[ ] text' }]],
  ['[Verse\n1] text', [{ content: '[Verse\n1] text' }]],
])('the lyrics %j are the sections %j', (lyrics, sections) => {
  expect(parseLyrics(lyrics)).toEqual(sections);
});
