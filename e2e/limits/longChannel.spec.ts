/*
 * Tests a conversation of 10,000 messages, seeded before each test opens the page. The first test
 * scrolls up and tracks the most rows present at once; the second counts the message rows redrawn
 * by typing during playback and by a new message. Both redraw counts start only after the page has
 * settled.
 */
import {
  field,
  numbered,
  numberInView,
  pathOf,
  row,
  rows,
  scrollUp,
  settle,
  WithAnn,
} from '../messages/chat/conversation';
import { watchRedraws, type Redraw } from '../support/redraws';
import { Alex, expect, test } from '../support/test';
import { expectWithinLimit } from './limits';

/**
 * Gives distinct row texts, so repeated redraws of one message count once, and two messages with
 * the same text would count as one.
 */
const messagesIn = (redraws: Redraw[]) =>
  new Set(redraws.filter(({ testIds }) => testIds.includes('message-row')).map(({ rowText }) => rowText));

test.beforeEach(({ service }) => service.control.addMessages({ ...WithAnn, count: 10_000 }));

test('a channel of 10,000 messages keeps few rows in the page', async ({ page, openSignedIn }) => {
  await openSignedIn(pathOf(WithAnn));
  await expect(row(page, numbered(10_000))).toBeInViewport();

  let mostRows = 0;
  // The negated comparison also keeps scrolling when the number is NaN, where a plain `>= 9600`
  // would end the loop early.
  while (!((await numberInView(page)) < 9600)) {
    await scrollUp(page, 900);
    mostRows = Math.max(mostRows, await rows(page).count());
  }
  expectWithinLimit('rowsInPageOf10000Messages', mostRows);

  await page.getByRole('button', { name: 'Scroll to bottom' }).click();
  await expect(row(page, numbered(10_000))).toBeInViewport();
});

test('typing and playing redraw no message, and an arriving one only its neighbour', async ({
  page,
  service,
  openSignedIn,
}) => {
  const redrawnBy = await watchRedraws(page);
  const attachments = [{ type: 'TavroAudio', assetId: 'track-1', source: 'Library' }];
  service.control.postMessage({ ...WithAnn, userId: Alex, text: 'Listen', attachments });
  // Posted last, so the message that arrives later lands right after this one.
  service.control.postMessage({ ...WithAnn, text: 'Neighbour' });
  await openSignedIn(pathOf(WithAnn));
  await row(page, 'Listen').getByRole('button', { name: 'Play' }).click();
  await expect(row(page, 'Listen').getByRole('button', { name: 'Pause' })).toBeVisible();
  await field(page).click();
  await settle(page);

  const whileTyping = await redrawnBy(() => field(page).pressSequentially('Sounds good', { delay: 100 }));
  expect(whileTyping.length).toBeGreaterThan(0);
  // Playback must have lasted through the typing, otherwise the count would cover letters but no
  // ticks.
  await expect(row(page, 'Listen').getByRole('button', { name: 'Pause' })).toBeVisible();
  expectWithinLimit('messagesRedrawnByLetterOrTick', messagesIn(whileTyping).size);

  const onArrival = await redrawnBy(async () => {
    service.control.postMessage({ ...WithAnn, text: 'Newcomer' });
    await expect(row(page, 'Newcomer')).toBeInViewport();
    await settle(page);
  });
  // The new row has to be drawn, so it is left out. Of the rest, "Neighbour" must appear and the
  // limit of 1 leaves room for nothing else.
  const others = [...messagesIn(onArrival)].filter((text) => !text?.includes('Newcomer'));
  expect(others).toContainEqual(expect.stringContaining('Neighbour'));
  expectWithinLimit('messagesRedrawnByArrival', others.length);
});
