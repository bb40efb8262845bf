/*
 * Plays whole conversations through the page and checks both what is shown and what the service
 * has recorded. The first test runs two signed-in devices side by side, so what one does must
 * appear on the other without a reload. The others stay on one device and go through the message
 * menu, refused requests and touch. Failures are set up in the service just before the step that
 * should meet them.
 */
import { confirm } from '../../support/steps';
import { Ann, expect, test } from '../../support/test';
import { choose, DemoBand, field, menu, openMenu, pathOf, row, send, settle, WithAnn } from './conversation';

test('two members talk, react, edit, answer in a thread and delete, and each sees it at once', async ({
  page: alex,
  openSecondDevice,
  service,
  openSignedIn,
}) => {
  await openSignedIn(pathOf(WithAnn));
  const ann = await openSecondDevice(pathOf(WithAnn), Ann);
  await expect(row(alex, 'half step lower')).toBeVisible();
  // The count lives in the service, so it is polled until opening the chat has been reported
  // there.
  await expect.poll(() => service.control.chatChannel(WithAnn).unread_count).toBe(0);

  // Presses key by key, which gives the page the key events of a person typing.
  await field(ann).pressSequentially('Or in');
  await expect(alex.getByText('Ann Sommer is typing')).toBeVisible();
  await send(ann, 'Or in E flat?');
  await expect(row(alex, 'Or in E flat?')).toBeVisible();
  await expect(alex.getByText('is typing')).toBeHidden();

  // Alex gives the first reaction, so Ann sees 1 that is not hers. Her press makes it 2, and
  // Alex's press on the 2 takes his own back. That leaves 1, still checked for Ann.
  await (await openMenu(alex, 'Or in E flat?')).getByRole('checkbox', { name: '🔥' }).click();
  await row(ann, 'Or in E flat?').getByRole('checkbox', { name: '🔥 1', checked: false }).click();
  await row(alex, 'Or in E flat?').getByRole('checkbox', { name: '🔥 2', checked: true }).click();
  await expect(
    row(ann, 'Or in E flat?').getByRole('checkbox', { name: '🔥 1', checked: true }),
  ).toBeVisible();

  await choose(ann, 'Or in E flat?', 'Edit message');
  // The focus shows that editing has begun. Filling the field earlier could write into an ordinary
  // new message.
  await expect(field(ann)).toBeFocused();
  await field(ann).fill('Or in D?');
  await ann.getByRole('button', { name: 'Save message' }).click();

  await choose(alex, 'Or in D?', 'Reply in thread');
  await expect(alex.getByText('0 replies')).toBeVisible();
  await send(alex, 'D suits the guitar');
  // The same text can also be in the page where it isn't shown, so only the visible one counts.
  await expect(alex.getByText('1 reply').filter({ visible: true })).toBeVisible();
  // An answer in a thread must stay out of the chat itself. Ann finds it after opening the thread.
  await expect(row(ann, 'D suits the guitar')).toHaveCount(0);
  await ann.getByRole('button', { name: /1 reply/ }).click();
  await expect(row(ann, 'D suits the guitar')).toBeVisible();

  await ann.getByRole('button', { name: 'Back' }).click();
  await choose(ann, 'Or in D?', 'Delete message');
  await confirm(ann, 'Delete');
  // Alex still has the thread of the deleted message open and presses nothing himself. The text
  // must vanish from his whole page, while the chat around it stays.
  await expect(row(alex, 'half step lower')).toBeVisible();
  await expect(alex.getByText('Or in D?')).toHaveCount(0);
});

test('the menu offers what fits the message, and back closes only the menu', async ({
  page,
  openSignedIn,
}) => {
  // Escape must close the menu and leave the screen beneath it. The next call opens a menu on that
  // same screen and would fail if the chat or the thread had closed too.
  const entriesOf = async (text: string) => {
    const entries = await (await openMenu(page, text)).getByRole('button').allTextContents();
    await page.keyboard.press('Escape');
    await expect(menu(page)).toBeHidden();
    return entries;
  };
  await openSignedIn(pathOf(DemoBand));

  // The delay holds the mouse button down for 700 ms, which makes the click a long press.
  await row(page, 'good ears').getByText('good ears').click({ delay: 700 });
  await expect(menu(page).getByRole('checkbox')).toHaveText(['👍', '🔥', '💯', '👏', '🤘', '🤔', '🤣', '🙏']);
  await page.keyboard.press('Escape');
  await expect(menu(page)).toBeHidden();

  expect(await entriesOf('good ears')).toEqual([
    'Reply in thread',
    'Copy message',
    'Edit message',
    'Delete message',
  ]);
  // Another member's message offers a report in place of editing and deleting. Inside a thread,
  // and in the chat opened last, the entry for answering in a thread is missing as well.
  expect(await entriesOf('goosebumps')).toEqual(['Reply in thread', 'Copy message', 'Report message']);
  await page.getByRole('button', { name: /3 replies/ }).click();
  expect(await entriesOf('Morning second')).toEqual(['Copy message', 'Report message']);

  await page.goto('/messages/alex-dan');
  expect(await entriesOf('Hi Alex!')).toEqual(['Copy message', 'Report message']);
});

test('a message is copied and reported, and a refused report says so', async ({
  page,
  context,
  service,
  openSignedIn,
}) => {
  // The test reads the clipboard from within the page, which the browser allows only with this
  // permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { id, text } = service.control.postMessage({ ...WithAnn, text: 'Buy **followers** here' });
  await openSignedIn(pathOf(WithAnn));

  await choose(page, 'followers', 'Copy message');
  // The asterisks must be in the copy, although the message is shown formatted: what is copied is
  // the text as it was written.
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe(text);

  // Only one report is refused, so the same steps succeed the second time.
  service.control.fail({ name: 'chatFlag', status: 500, times: 1 });
  await choose(page, 'followers', 'Report message');
  await confirm(page, 'Report');
  await expect(page.getByText('Failed to report message. Please try again later.')).toBeVisible();

  await choose(page, 'followers', 'Report message');
  await confirm(page, 'Report');
  await expect(page.getByText('This message has been reported for moderation.')).toBeVisible();
  // The array must match in length too, so the refused report may not have left an entry.
  expect(service.control.chatFlags()).toMatchObject([{ messageId: id }]);
});

test('a message that fails is marked, keeps its text and can be removed', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn(pathOf(WithAnn));
  service.control.fail({ name: 'chatSend', status: 403 });
  await send(page, 'Lower is fine');

  await row(page, 'Lower is fine').getByRole('button', { name: 'Not sent' }).click();
  // The service has never accepted this message, so it can't be answered in a thread, but its text
  // can still be copied or edited.
  await expect(menu(page).getByRole('button')).toHaveText(['Copy message', 'Edit message', 'Delete message']);
  await menu(page).getByRole('button', { name: 'Delete message' }).click();
  await confirm(page, 'Delete');
  await expect(row(page, 'Lower is fine')).toHaveCount(0);
});

test('a long press on a reaction tells who gave it, and lifting the finger presses nothing', async ({
  page,
  context,
  openSignedIn,
}) => {
  await openSignedIn(pathOf(DemoBand));
  const { x, y } = (await row(page, 'New mix').getByRole('checkbox').boundingBox())!;
  // Raw touch events keep the finger down for as long as the test needs, with the checks made
  // between touching and lifting.
  const device = await context.newCDPSession(page);
  await device.send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: [{ x: x + 9, y: y + 9 }],
  });
  // The name has to show while the finger is still down.
  await expect(menu(page).getByText('Ann Sommer')).toBeInViewport();
  await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  // Leaves time for a stray press after the lift to take effect, so that the next check would
  // notice it.
  await settle(page);

  // Ann's reaction and this one make 2. Had lifting the finger already given the reaction, this
  // press would take it back.
  await menu(page).getByRole('checkbox', { name: '🔥' }).click();
  await expect(row(page, 'New mix').getByRole('checkbox', { name: '🔥 2', checked: true })).toBeVisible();
});
