/*
 * Measures how much of the message list is drawn again while text is typed in a long channel and
 * while a track plays in the asset viewer. The redraw watcher is installed before the page opens.
 * The tests first reach a steady state, then record redraws during a single action and keep those
 * that touch the list.
 */
import { Band, button, field, openTrack, rowWith } from '../chat/writing';
import { shownPosition } from '../player/player';
import { watchRedraws, type Redraw } from '../support/redraws';
import { expect, test } from '../support/test';
import { expectWithinLimit } from './limits';

const inList = (redraws: Redraw[]) => redraws.filter(({ testIds }) => testIds.includes('message-list'));

test('in a channel of 10,000 messages a typed letter redraws none', async ({ page, service, openSignedIn }) => {
  const redrawnBy = await watchRedraws(page);
  service.control.addMessages({ channelId: Band, count: 10_000 });
  await openSignedIn(`/messages/${Band}`);
  await expect(rowWith(page, 'Message 10000')).toBeVisible();
  await field(page).fill('H');
  // Half-second samples repeat until one shows no redraw in the list, so late work from loading or
  // the first letter stays out of the count.
  await expect.poll(async () => inList(await redrawnBy(() => page.waitForTimeout(500)))).toEqual([]);

  const redraws = await redrawnBy(() => page.keyboard.type('ello band'));
  // An empty record would pass the limit too, so this proves that the watcher saw the typing.
  expect(redraws).not.toEqual([]);
  expectWithinLimit('messagesRedrawnByLetter', inList(redraws).length);
});

test('in the asset viewer a playing track redraws no comment', async ({ page, openSignedIn }) => {
  const redrawnBy = await watchRedraws(page);
  const reach = (seconds: number) => expect.poll(() => shownPosition(page), { intervals: [100] }).toBeGreaterThanOrEqual(seconds);
  await openSignedIn(`/messages/${Band}`);
  await openTrack(page, 'Morning');
  await expect(rowWith(page, 'The guitar')).toBeVisible();
  await button(page, 'Play').click();
  await reach(2);

  const redraws = await redrawnBy(async () => reach((await shownPosition(page)) + 2));
  expect(redraws).not.toEqual([]);
  expectWithinLimit('commentsRedrawnByTick', inList(redraws).length);
});
