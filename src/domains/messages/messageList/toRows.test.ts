/*
 * Checks how toRows splits messages into days and groups. Each case lists senders with times
 * relative to noon, and draw turns the resulting rows into a short string to compare.
 */
import type { ChatMessage } from '../client/types';
import { MaxTimeBetweenGroupedMessages as Gap, toRows } from './toRows';

/**
 * Built from local date parts because toRows compares days with toDateString, which is local too,
 * so the cases hold in every time zone.
 */
const Noon = new Date(2024, 4, 6, 12).getTime();
/**
 * An offset from Noon, not a time of day: twelve hours later the next day begins.
 */
const Midnight = 12 * 3_600_000;

type Said = [user: string, afterNoonMs: number, type?: ChatMessage['type']];

/** A day begins at "|", and a group lies between brackets. */
function draw(said: Said[], hasOlder = false) {
  const messages = said.map(
    ([id, after, type = 'regular']) =>
      ({ user: { id }, type, created_at: new Date(Noon + after).toISOString() }) as ChatMessage,
  );
  // toRows answers newest first, so the rows are turned round to read in the order they were said.
  return toRows(messages, hasOlder)
    .reverse()
    .map((row) => [row.startsDay && '|', row.startsGroup && '[', row.message.user.id, row.endsGroup && ']'])
    .flatMap((marks) => marks.filter(Boolean))
    .join('');
}

// prettier-ignore
test.each<[string, Said[], string]>([
  ['another sender begins a group', [['a', 0], ['a', 1], ['b', 2], ['a', 3]], '|[aa][b][a]'],
  ['exactly an hour still groups', [['a', 0], ['a', Gap], ['a', 2 * Gap + 1]], '|[aa][a]'],
  ['midnight ends a group', [['a', Midnight - 1], ['a', Midnight]], '|[a]|[a]'],
  ['what is not shown parts nothing', [['a', 0], ['b', 1, 'deleted'], ['c', 2, 'system'], ['a', 3]], '|[aa]'],
  ['a day with nothing to show has no date', [['a', 0], ['b', Midnight, 'deleted']], '|[a]'],
])('%s', (_, said, expected) => expect(draw(said)).toBe(expected));

// With hasOlder false the same message would draw as "|[a]".
test('the oldest loaded message begins no day while there are older ones', () => {
  expect(draw([['a', 0]], true)).toBe('[a]');
});
