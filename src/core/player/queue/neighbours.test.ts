import { initialPlayerState } from '../store/playerState';
import { neighbours } from './neighbours';

const item = (id: string) => ({ id, url: 'one address for all', title: id });

test.each([
  ['', 'a', 'Queue', false, false],
  ['abc', 'a', 'Off', false, true],
  ['abc', 'a', 'Track', false, true],
  ['abc', 'a', 'Queue', true, true],
  ['abc', 'b', 'Off', true, true],
  ['abc', 'c', 'Track', true, false],
  ['abc', 'c', 'Queue', true, true],
  ['a', 'a', 'Off', false, false],
  ['a', 'a', 'Queue', true, true],
] as const)(
  'in "%s" at %s with repeat %s: previous %s, next %s',
  (ids, current, repeatMode, previous, next) => {
    const tracksQueue = ids.split('').map(item);
    expect(
      neighbours({ ...initialPlayerState, tracksQueue, currentItem: item(current), repeatMode }),
    ).toEqual({
      isPreviousIconVisible: previous,
      isNextIconVisible: next,
    });
  },
);
