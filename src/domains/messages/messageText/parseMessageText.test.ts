/*
 * Checks which blocks, runs, links and mentions come out of parseMessageText. The helpers flatten
 * its result into runs or into one string, so that cases can be written as pairs of input and
 * outcome.
 */
import { parseMessageText } from './parseMessageText';

// Empty objects are enough, since these tests only parse and never open an address.
jest.mock('#/platform/links', () => ({}));
jest.mock('#/foundation/logging', () => ({}));

const runsOf = (...args: Parameters<typeof parseMessageText>) =>
  parseMessageText(...args).flatMap(({ runs }) => runs);

/**
 * Blocks are joined by "|", each with its marker in front, while a line break within a block stays
 * a line break.
 */
const shown = (text: string) =>
  parseMessageText(text)
    .map(({ marker, runs }) => [marker, runs.map((run) => run.text).join('')].filter(Boolean).join(' '))
    .join('|');

// Several cases come back through the fallback to the typed text. The unclosed fence takes "Am F C
// G" as its info and has no content, and 25 quote signs exceed the nesting limit of 20.
test.each([
  ['one\ntwo\n\nthree', 'one\ntwo|three'],
  ['- kick\n- snare', '• kick|• snare'],
  ['3. verse\n4. chorus', '3. verse|4. chorus'],
  ['<b>bold</b> <script>alert(1)</script>', '<b>bold</b> <script>alert(1)</script>'],
  ['[verse]: Am', '[verse]: Am'],
  ['+', '+'],
  ['---', '---'],
  ['```Am F C G', '```Am F C G'],
  [`${'>'.repeat(25)} deep`, `${'>'.repeat(25)} deep`],
  ['  \n ', ''],
  ['مرحبا 你好 🎸', 'مرحبا 你好 🎸'],
])('%j shows as %j', (text, expected) => expect(shown(text)).toBe(expected));

test('emphasis ends where it was closed', () => {
  expect(runsOf('**a *b*** ~~c~~ `*d*`')).toMatchObject([
    { text: 'a ', isBold: true, isItalic: false },
    { text: 'b', isBold: true, isItalic: true },
    { text: ' ', isBold: false, isItalic: false },
    { text: 'c', isStruck: true },
    { text: ' ', isStruck: false },
    { text: '*d*', isCode: true },
  ]);
});

// A picture counts as a link to its source, and a bare www address gets http in front.
test.each([
  ['see https://example.com/a_b_c now', ['https://example.com/a_b_c']],
  ['www.example.com', ['http://www.example.com']],
  ['ann@example.com', ['mailto:ann@example.com']],
  ['![cover](https://example.com/a.png)', ['https://example.com/a.png']],
  ['[a](javascript:alert(1)) [b](intent://x) [c](tavro://library) [d](/library) <ftp://x.com>', []],
])('%j links to %j', (text, addresses) => {
  // Runs without an address drop out here, so an empty list means that nothing became a link.
  expect(runsOf(text).flatMap(({ href }) => href ?? [])).toEqual(addresses);
});

test('only mentioned members are mentions, the longest name first', () => {
  const mentioned = [
    { id: 'short', name: 'Ann' },
    { id: 'long', name: 'Ann Sommer' },
    { id: 'odd', name: 'DJ (K' },
  ];
  const mentions = runsOf('@Ann Sommer, @Ann, @Anna, @Ben and @DJ (K', mentioned).filter(
    (run) => run.mentionedUserId,
  );
  expect(mentions.map((run) => [run.text, run.mentionedUserId])).toEqual([
    ['@Ann Sommer', 'long'],
    ['@Ann', 'short'],
    ['@DJ (K', 'odd'],
  ]);
});

// Long repetitions of opening marks try the nesting limit and the fallback: whatever the parser
// drops, something must still be shown.
test.each(['*', '**a', '>', '- ', '[', '![', '`', '|a\n', '*a '])(
  '5,000 characters of %j are shown',
  (piece) => {
    // repeat rounds down, so a piece of three characters comes 1666 times and makes 4998.
    expect(shown(piece.repeat(5000 / piece.length))).not.toBe('');
  },
);
