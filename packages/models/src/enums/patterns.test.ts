/*
 * Runs the patterns against texts that must pass and texts that must fail, mainly at the edges of
 * the permitted lengths and ranges.
 */
import { RegexPatterns } from './patterns';

const a = (length: number) => 'a'.repeat(length);
/**
 * The fixed part takes 64 + 1 + 63 + 1 + 63 + 1 = 193 characters, and the last label fills up the
 * rest. For 254 it has 61 letters and for 255 it has 62, both within the 63 a label may have, so
 * only the total length makes the second one fail. A length below 193 would make repeat throw.
 */
const addressOf = (length: number) => `${a(64)}@${a(63)}.${a(63)}.${a(length - 193)}`;

// 'a@b\n' is among the bad ones because `$` without the m flag does not match before a final line
// break. ':30' is good because the minutes are optional.
test.each([
  {
    name: 'Email' as const,
    good: [
      'a@b',
      'first.last@mail-1.example.com',
      "!#$%&'*+-/=?^_`{|}~@b.c",
      `${a(64)}@b`,
      `a@${a(63)}`,
      addressOf(254),
    ],
    bad: [
      '',
      'a',
      '@b',
      'a@',
      'a@b@c',
      `${a(65)}@b`,
      `a@${a(64)}`,
      addressOf(255),
      'a@-b',
      'a@b-',
      '.a@b',
      'a.@b',
      'a..b@c',
      'a@b..c',
      'a b@c',
      'a,b@c',
      'a@b\n',
    ],
  },
  {
    name: 'Duration' as const,
    good: [':30', '0:0', '05:09', '59:59'],
    bad: ['60:00', '1:60', '100:00', '1:000', '30', '1:', '1:02:03'],
  },
])('$name tells good texts from bad ones', ({ name, good, bad }) => {
  // Without the g flag, test keeps no position between calls, so one pattern can serve the whole
  // list.
  const pattern = new RegExp(RegexPatterns[name]);
  // filter keeps the order, so the result equals good only if every good text passes and no bad
  // one does; a wrong text shows up by itself in the failure message.
  expect([...good, ...bad].filter((text) => pattern.test(text))).toEqual(good);
});
