/*
 * Drives the message composer through a browser page while a test service plays the other side.
 * The tests in the first group start in the channel that beforeEach opens, act on the page, and
 * then compare what the page shows with the last message the service holds. Delays and refusals
 * are set on service.control before the press that should meet them, since they apply to requests
 * still to come. The two tests after that group set the viewport before signing in and measure
 * boxes. The last test turns motion on, because it needs a menu that takes time to slide out.
 */
import type { Locator } from '@playwright/test';
import { miniPlayer } from '../../player/player';
import { button } from '../../support/steps';
import { Ann, Ben, expect, test } from '../../support/test';
import { centreOf, touch } from '../../support/touch';
import { choose, field, row, send, settle } from './conversation';
import { attachTrack, Band, lastMessage, openTrack, waitingItem } from './writing';

test.describe('in a channel', () => {
  // The promise of openSignedIn is returned, so Playwright waits for it before the body of a test
  // runs.
  test.beforeEach(({ openSignedIn }) => openSignedIn(`/messages/${Band}`));

  test('the composer opens at a touch, is dragged between its bounds, and closes when it is emptied', async ({
    page,
  }) => {
    // Rounded, because a box can have a fractional height while the bounds below are whole
    // numbers. It measures anew at each poll.
    const height = async () => Math.round((await field(page).boundingBox())!.height);
    async function dragBy(travel: number) {
      const { x, y } = (await page.getByTestId('input-height-handle').boundingBox())!;
      // Takes hold 100 px right of and 10 px below the corner of the handle's box. A negative
      // travel drags upwards, which makes the field taller.
      await page.mouse.move(x + 100, y + 10);
      await page.mouse.down();
      // Ten steps give the page a run of moves to follow, as a hand would, and not one jump.
      await page.mouse.move(x + 100, y + 10 + travel, { steps: 10 });
      await page.mouse.up();
    }
    await expect(field(page)).toHaveAttribute('placeholder', 'Send a message');
    await expect(button(page, 'Send')).toBeHidden();
    await field(page).click();
    await expect(button(page, 'Send')).toBeDisabled();
    await expect(field(page)).toBeFocused();
    // One space is text but nothing to send, so Send stays disabled. It is also what Backspace
    // removes further down to make the field empty again.
    await page.keyboard.type(' ');
    await expect(button(page, 'Send')).toBeDisabled();

    // Both drags overshoot on purpose. 400 px up stops at 185, and 200 px down from there would
    // end at -15 but stops at 50.
    await dragBy(-400);
    await expect.poll(height).toBe(185);
    await dragBy(200);
    await expect.poll(height).toBe(50);

    await field(page).press('Backspace');
    await expect(button(page, 'Send')).toBeHidden();
    // The keyboard types into whatever has the focus. That the words arrive shows that the closed
    // composer kept it, which fill would not show because it focuses the field itself.
    await page.keyboard.type('Still here');
    await expect(field(page)).toHaveValue('Still here');
  });

  test('a message shows before the service answers, and two presses send it once', async ({
    page,
    service,
  }) => {
    // Holds the answer back for 1.5 seconds, so there is a time in which the row can only come
    // from the page itself.
    service.control.fail({ name: 'chatSend', delayMs: 1500 });
    await field(page).fill('  Привет 夜  ');
    // Both clicks run in one script turn, before the page can draw again. Two clicks by Playwright
    // would each wait for an enabled button and could miss the double press.
    await button(page, 'Send').evaluate((element: HTMLElement) => [element.click(), element.click()]);
    await expect(row(page, 'Привет 夜')).toHaveCount(1);
    await expect(field(page)).toHaveValue('');
    // The spaces around the text are cut off and the one inside stays: '  Привет 夜  ' arrives as
    // 'Привет 夜'.
    await expect
      .poll(() => lastMessage(service))
      .toMatchObject({ text: 'Привет 夜', platform: 'Mobile App' });
    expect(service.control.requests({ name: 'chatSend' })).toHaveLength(1);
  });

  test('a mention is picked in the middle of a text, and the writing goes on behind it', async ({
    page,
    service,
  }) => {
    const people = page.getByRole('group', { name: 'People to mention' }).getByRole('button');
    await field(page).fill('Thanks !');
    // One step left puts the caret between the space and the exclamation mark, so the next key
    // makes 'Thanks @!'.
    await field(page).press('ArrowLeft');
    await page.keyboard.type('@');
    await expect(people).toHaveText([/Ann Sommer/, /Ben Okafor/]);
    // The letters narrow the list from two people to Ben Okafor, whatever their case. The click
    // relies on it: Playwright refuses a locator that matches more than one element.
    await page.keyboard.type('ok');
    await people.click();
    // Typed without a leading space, while the sent text has one after the name. Picking a person
    // therefore has to add the space and leave the caret behind it.
    await page.keyboard.type('for the bass');
    await expect(people).toHaveCount(0);
    await button(page, 'Send').click();
    await expect
      .poll(() => lastMessage(service))
      .toMatchObject({ text: 'Thanks @Ben Okafor for the bass!', mentioned_users: [{ id: Ben }] });
  });

  test('an edit that fails keeps its text, and afterwards the draft is back', async ({ page, service }) => {
    await send(page, 'Rehersal at six');
    // The edit below must meet a message the service already holds; otherwise it would race with
    // the sending.
    await expect.poll(() => lastMessage(service).text).toBe('Rehersal at six');
    // This draft is set aside when the edit begins, and has to return both after a save and after
    // a cancel.
    await field(page).fill('Half a thought');
    await choose(page, 'Rehersal at six', 'Edit message');
    await expect(field(page)).toBeFocused();
    await expect(button(page, 'Attach a file')).toBeHidden();

    service.control.fail({ name: 'chatEdit', status: 400 });
    await field(page).fill('Rehearsal at six');
    await button(page, 'Save message').click();
    await expect(page.getByText('Oops! Something went wrong')).toBeVisible();
    // The place is kept as a point, because the button is gone after the first touch. The second
    // touch lands on the same spot, as a hasty double tap does, and must not send the draft that
    // has just come back.
    const save = await centreOf(button(page, 'Save message'));
    await touch(page, save);
    await expect(button(page, 'Save message')).toBeHidden();
    await touch(page, save);
    await expect(row(page, 'Rehearsal at six')).toBeVisible();
    await expect(field(page)).toHaveValue('Half a thought');

    await choose(page, 'Rehearsal at six', 'Edit message');
    await button(page, 'Cancel editing').click();
    await expect(field(page)).toHaveValue('Half a thought');
  });

  test('a refused message keeps its text, and goes out once it is edited', async ({ page, service }) => {
    service.control.fail({ name: 'chatSend', status: 400 });
    await send(page, 'First try');
    await expect(row(page, 'First try')).toContainText(/not sent/i);
    await choose(page, 'First try', 'Edit message');
    await field(page).fill('Second try');
    await button(page, 'Save message').click();
    // The service refused the first text, so it learns of this message only now, with the edited
    // words.
    await expect.poll(() => lastMessage(service).text).toBe('Second try');
    // ' try' fits both 'First try' and 'Second try', so a refused row left beside the new one
    // would make two.
    await expect(row(page, ' try')).toHaveCount(1);
  });

  test('a refused track goes out once its message is saved again', async ({ page, service }) => {
    service.control.fail({ name: 'chatSend', status: 400 });
    await attachTrack(page, 'Track 05');
    await button(page, 'Send').click();
    // The message is a track without words, so its row is found by the mark of the failure.
    await expect(row(page, 'Not sent')).toBeVisible();
    await choose(page, 'Not sent', 'Edit message');
    // Saved with nothing changed: saving alone has to send the message again, with its attachment.
    await button(page, 'Save message').click();
    await expect.poll(() => lastMessage(service).attachments).toMatchObject([{ assetId: 'track-5' }]);
  });

  test('words typed while an edit is saved stay, and the edit ends with its message', async ({
    page,
    service,
  }) => {
    await send(page, 'Six');
    await expect.poll(() => lastMessage(service).text).toBe('Six');
    await choose(page, 'Six', 'Edit message');
    // One character over the limit: of 5001, the field keeps 5000.
    await field(page).fill('x'.repeat(5001));
    await expect(field(page)).toHaveValue('x'.repeat(5000));

    service.control.fail({ name: 'chatEdit', delayMs: 1000 });
    await field(page).fill('Seven');
    await button(page, 'Save message').click();
    // Typed while the save of 'Seven' is held for a second. The row takes the saved text, and the
    // answer must not overwrite the longer text in the field.
    await field(page).fill('Seven sharp');
    await expect(row(page, 'Seven')).toBeVisible();
    await expect(field(page)).toHaveValue('Seven sharp');

    // With its message deleted there is nothing left to save, so the edit has to end by itself.
    service.control.deleteMessage({ id: lastMessage(service).id });
    await expect(button(page, 'Save message')).toBeHidden();
  });

  test('a message can be edited while another edit is still saved', async ({ page, service }) => {
    for (const text of ['Bar one', 'Bar two']) {
      await send(page, text);
      await expect.poll(() => lastMessage(service).text).toBe(text);
    }
    // With 2 seconds before an answer, the second round of the loop can begin while the first edit
    // is under way. Both rows must end up with their new text.
    service.control.fail({ name: 'chatEdit', delayMs: 2000 });
    for (const [before, after] of [
      ['Bar one', 'Solo'],
      ['Bar two', 'Duet'],
    ] as const) {
      await choose(page, before, 'Edit message');
      await field(page).fill(after);
      await button(page, 'Save message').click();
    }
    await expect(row(page, 'Duet')).toBeVisible();
    await expect(row(page, 'Solo')).toBeVisible();
  });

  test('what is typed outlasts a time offline', async ({ page, context }) => {
    await field(page).fill('Written in a tunnel');
    await context.setOffline(true);
    // The field itself goes away while offline, so the text must be kept somewhere else to be
    // there on return.
    await expect(field(page)).toBeHidden();
    await context.setOffline(false);
    await expect(field(page)).toHaveValue('Written in a tunnel');
  });

  test('the others see that the member is typing, until it is sent', async ({ page, openSecondDevice }) => {
    const ann = await openSecondDevice(`/messages/${Band}`, Ann);
    // Ann has to be in the channel before the typing starts, or she could miss the sign of it.
    await expect(field(ann)).toBeVisible();
    await field(page).fill('One moment');
    // The hint goes a few seconds after the last letter, which a busy machine can spend on one drawing.
    await expect(async () => {
      // Each new attempt adds a dot and so renews the hint. The row is later found by part of its
      // text, so 'One moment...' matches as well.
      await field(page).press('.');
      await expect(ann.getByText(/is typing/)).toBeVisible({ timeout: 1000 });
    }).toPass();
    await button(page, 'Send').click();
    await expect(row(ann, 'One moment')).toBeVisible();
    await expect(ann.getByText(/is typing/)).toBeHidden();
  });

  test('a reply has a draft of its own, and goes to the channel too when asked', async ({
    page,
    service,
  }) => {
    // Left unsent in the channel while the thread is open. It must neither show up in the reply
    // field nor be lost on the way back.
    await field(page).fill('For everybody');
    await page.getByRole('button', { name: /3 replies/ }).click();
    await expect(field(page)).toHaveAttribute('placeholder', 'Add reply');
    await expect(button(page, 'Attach a file')).toBeHidden();
    await field(page).fill('Sunrise it is');
    await page.getByRole('checkbox', { name: 'Also send to channel' }).click();
    await button(page, 'Send').click();
    await expect
      .poll(() => lastMessage(service))
      .toMatchObject({ parent_id: 'demo-thread', show_in_channel: true });
    await button(page, 'Back').click();
    await expect(field(page)).toHaveValue('For everybody');
  });
});

test('where a keyboard leaves little room, the field gives way and the send button stays', async ({
  page,
  openSignedIn,
}) => {
  await page.setViewportSize({ width: 320, height: 290 });
  await openSignedIn(`/messages/${Band}`);
  // Nine lines and a tenth with '@' make the field want more height than there is, and open the
  // list of people at the same time.
  await field(page).fill(`${'Another line\n'.repeat(9)}@`);
  await expect(page.getByRole('group', { name: 'People to mention' })).toBeVisible();
  await settle(page);
  await expect(button(page, 'Send')).toBeInViewport({ ratio: 1 });
  // Measured after settle, so that both boxes belong to the same finished layout.
  const [text, control] = [(await field(page).boundingBox())!, (await button(page, 'Send').boundingBox())!];
  expect(text.height).toBeGreaterThanOrEqual(36);
  // The lower edge of the field may pass the upper edge of the button by 1 px at most, which
  // leaves room for fractional positions.
  expect(text.y + text.height).toBeLessThanOrEqual(control.y + 1);
});

test('typing on a turned phone shows the text, also while a track plays and another one waits', async ({
  page,
  openSignedIn,
}) => {
  const turned = { width: 844, height: 390 };
  await page.setViewportSize(turned);
  await openSignedIn(`/messages/${Band}`);
  await attachTrack(page, 'Track 01');
  await page.getByTestId('audio-card').getByRole('button', { name: 'Play' }).click();
  await expect(miniPlayer(page)).toBeVisible();

  // Lowers the window to 200 px with the field focused, as an on-screen keyboard would, and
  // expects the given element to make way for the text. Dropping the focus at the same height must
  // bring it back. The full height is restored at the end, so that the next call starts from the
  // same state.
  async function expectTextAbove(control: string, whatMadeWay: Locator) {
    await field(page).focus();
    await page.setViewportSize({ ...turned, height: 200 });
    await settle(page);
    const [text, below] = [
      (await field(page).boundingBox())!,
      (await page.getByLabel(control).boundingBox())!,
    ];
    expect(text.height).toBeGreaterThanOrEqual(36);
    expect(text.y + text.height).toBeLessThanOrEqual(below.y + 1);
    await expect(whatMadeWay).toBeHidden();
    // Without the focus there is no keyboard: such a window is small by itself.
    await field(page).blur();
    await expect(whatMadeWay).toBeVisible();
    await page.setViewportSize(turned);
  }
  await field(page).fill('Second verse');
  // In the channel the waiting track makes way; in the opened track, the playback position does.
  await expectTextAbove('Attach a file', waitingItem(page, 'Track 01'));
  await openTrack(page, 'Morning');
  await expectTextAbove('Comment at', page.getByRole('slider', { name: 'Playback position' }));

  await field(page).fill('Yes @');
  await page.setViewportSize({ ...turned, height: 200 });
  await expect(page.getByRole('group', { name: 'People to mention' })).toBeInViewport({ ratio: 1 });
  await expect(field(page)).toBeInViewport({ ratio: 1 });
  // Nothing covers it.
  await field(page).click({ trial: true });
});

test.describe('with motion', () => {
  // Without motion the menu might be gone at once, and there would be no moment in which to leave
  // the channel.
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('the library doesn’t open for a channel that was left while the menu slid out', async ({
    page,
    openSignedIn,
  }) => {
    await openSignedIn('/channels');
    await page.getByText('Demo Band', { exact: true }).click();
    await button(page, 'Attach a file').click();
    const library = page.getByRole('dialog').getByRole('button', { name: 'Library' });
    // Hovering waits until the entry has stopped moving. The script on the next line has no such
    // wait of its own.
    await library.hover();
    // The click and the step back share one script turn, so the channel is left before the menu
    // can finish sliding out.
    await library.evaluate((entry: HTMLElement) => (entry.click(), history.back()));
    // Hidden dialogs count too, so this waits for the menu to be gone from the page, not merely
    // out of sight.
    await expect(page.getByRole('dialog', { includeHidden: true })).toHaveCount(0);
    // Gives a library that would open late the frames to do so before the last check.
    await settle(page);
    await expect(button(page, 'New conversation')).toBeVisible();
  });
});
