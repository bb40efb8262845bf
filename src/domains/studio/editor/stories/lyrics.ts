/**
 * Placeholder lyrics in two shapes: sections under bracketed titles, where each chorus repeats the
 * same refrain, and two plain stanzas without any title.
 */
const Verse = `Lorem ipsum dolor sit amet
Consectetur adipiscing elit
Sed do eiusmod tempor
Ut labore et dolore magna`;

const Refrain = `Ut enim ad minim veniam
Quis nostrud exercitation
Ullamco laboris nisi
Ut aliquip ex ea commodo`;

export const LyricsWithTitles = ['Verse 1', 'Chorus', 'Verse 2', 'Bridge', 'Chorus', 'Verse 3', 'Outro']
  .map((title) => `[${title}]\n${title === 'Chorus' ? Refrain : Verse}`)
  .join('\n\n');

export const LyricsWithoutTitles = `${Verse}\n\n${Refrain}`;
