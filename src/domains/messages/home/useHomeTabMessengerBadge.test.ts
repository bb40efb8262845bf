/*
 * Pins the badge's edges: nothing at zero, and the cap between 99 and 100.
 */
import { getBadgeText } from './useHomeTabMessengerBadge';

test.each([
  [0, undefined],
  [99, '99'],
  [100, '99+'],
])('%i unread channels give the badge %s', (count, text) => expect(getBadgeText(count)).toBe(text));
