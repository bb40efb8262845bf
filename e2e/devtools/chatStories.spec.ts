/*
 * Plays through chat stories in a development build's catalogue and then in the real application,
 * checking which side of the mocks each action lands on. Each test opens a story by its address,
 * acts on the mocked data and asks the service's control what arrived. The first two also close
 * the catalogue and go on to the real Messages tab, which shows that nothing of the story stays
 * behind. The build setting has to be in place before the page opens, so it is made ahead of each
 * test.
 */
import type { Page } from '@playwright/test';
import { button } from '../support/steps';
import { expect, test } from '../support/test';

const address = (story: string) => `/catalogue?story=domains-messages-components-${story}`;
const rowWith = (page: Page, text: string) => page.getByTestId('message-row').filter({ hasText: text });

test.use({ viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false });
test.beforeEach(({ service }) => void service.control.configure({ build: { isDevBuild: true } }));

test('nothing done in a chat story reaches the service, and the real chat works afterwards', async ({
  page,
  service,
  openSignedIn,
}) => {
  const invented: string[] = [];
  // The listener is attached before the first page load and stays on through the real chat, so the
  // closing check covers both. A request without a body adds the text "null", which the pattern
  // doesn't match.
  page.on('request', (request) => {
    const sent = `${request.url()} ${request.postData()}`;
    if (/channel-(id|cid)|message-\d|user-1/.test(sent)) invented.push(sent);
  });
  await openSignedIn(address('channelcontent--with-attachment-and-reactions'));

  const track = rowWith(page, 'long track title');
  await track.getByText('333 comments').click();
  await expect(page.getByText('Navigate', { exact: true })).toBeVisible();
  // The invented channel grants no rights, so a reaction only tells who made it.
  await button(track, '👍 1').click();
  await expect(page.getByRole('dialog')).toContainText('User name');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await rowWith(page, 'Check this:')
    .getByText('Check this:')
    .click({ button: 'right', position: { x: 5, y: 5 } });
  await page.getByText('Delete message').click();
  await button(page, 'Delete').click();
  await expect(page.getByText('cannot be undone')).toBeHidden();
  // Holding the button for 700 ms makes this a long press, which opens the message's menu; the
  // short click on the same text above opened "Navigate" instead.
  await track.getByText('333 comments').click({ delay: 700 });
  await expect(page.getByText('Copy message')).toBeVisible();

  // The event is dispatched straight to the button because the menu is still open, and a normal
  // click would wait for the button to be uncovered.
  await page.locator('[aria-label="Close"]').first().dispatchEvent('click');
  await expect(page.getByTestId('library-row').first()).toBeVisible();
  await expect(page.getByText('Copy message')).toBeHidden();

  await page.getByRole('tab', { name: 'Messages' }).click();
  await page.getByText('half step lower').click();
  await page.getByRole('textbox').fill('Back from the catalogue');
  await button(page, 'Send').click();
  await expect
    .poll(() => service.control.chatChannel({ channelId: 'alex-ann' }).latest_message?.text)
    .toBe('Back from the catalogue');
  expect(invented).toEqual([]);
});

test('a profile that a story leaves open goes with the catalogue', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn(address('profilebottomsheet--with-meatball-button'));
  await button(page, 'More actions').click();
  await expect(page.getByText('On press')).toBeVisible();

  await page.locator('[aria-label="Close"]').first().dispatchEvent('click');
  await page.getByRole('tab', { name: 'Messages' }).click();
  await expect(page.getByText('half step lower')).toBeVisible();
  expect(service.control.requests({ name: 'networkUser' })).toEqual([]);
});

test('the channel’s information comes from the mocks, and saving it fails there', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn(address('channelinfobottomsheet--editable'));
  await button(page, 'Open').click();
  await expect(page.getByText('Owner display name')).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible();
  expect(service.control.requests({ name: 'updateChannelInfo' })).toEqual([]);
});
