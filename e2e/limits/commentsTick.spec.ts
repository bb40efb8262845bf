/*
 * Checks that playback in the asset viewer leaves the comment list undrawn. The watcher goes in
 * before the page opens, the track plays past its second second, and redraws are recorded over the
 * next two.
 */
import { row } from '../messages/chat/conversation';
import { Band, openTrack } from '../messages/chat/writing';
import { shownPosition } from '../player/player';
import { watchRedraws, type Redraw } from '../support/redraws';
import { button } from '../support/steps';
import { expect, test } from '../support/test';
import { expectWithinLimit } from './limits';

const inList = (redraws: Redraw[]) => redraws.filter(({ testIds }) => testIds.includes('message-list'));

test('in the asset viewer a playing track redraws no comment', async ({ page, openSignedIn }) => {
  const redrawnBy = await watchRedraws(page);
  const reach = (seconds: number) =>
    expect.poll(() => shownPosition(page), { intervals: [100] }).toBeGreaterThanOrEqual(seconds);
  await openSignedIn(`/messages/${Band}`);
  await openTrack(page, 'Morning');
  await expect(row(page, 'The guitar')).toBeVisible();
  await button(page, 'Play').click();
  await reach(2);

  // The start is read when recording begins: from a shown 2 it waits for 4, so the position must
  // really advance.
  const redraws = await redrawnBy(async () => reach((await shownPosition(page)) + 2));
  expect(redraws).not.toEqual([]);
  expectWithinLimit('messagesRedrawnByLetterOrTick', inList(redraws).length);
});
