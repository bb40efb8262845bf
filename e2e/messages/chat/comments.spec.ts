/*
 * Exercises comments on a track in three places: as anchors in the channel, in the viewer that
 * lists and plays them, and on the card that counts them. The owner's tests start in the band's
 * channel; the last two enter as a viewer and from a playing library. Comments are posted through
 * the service or sent from the page, and what counts is the stored message, the rows shown and the
 * sound heard. Many steps wait for one state before causing the next, as the service's changes
 * arrive while the page runs.
 */
import type { Page } from '@playwright/test';
import { openFullPlayer, playTrack, shownPosition } from '../../player/player';
import { expectSilence, expectToHear } from '../../support/ear';
import { button, holdRequests, sheet, shownText, toast } from '../../support/steps';
import { Alex, Ben, expect, test } from '../../support/test';
import { libraryRow } from '../../support/transfers';
import { field, row, send } from './conversation';
import { attachTrack, Band, lastMessage, openByPush, openTrack, waitingItem } from './writing';

/**
 * Tells expectToHear which track's sound to listen for.
 */
const Morning = 40;
/**
 * Timestamps are in milliseconds: 15,000 becomes the anchor at 0:15.
 */
const about = (assetId: string, timestamp: number) => ({
  attachments: [{ type: 'TavroAnnotation', assetId, timestamp }],
});
/**
 * The label goes on with a time that changes during playback, so the match stops before it.
 */
const toggle = (page: Page) => page.getByRole('checkbox', { name: /^Comment at/ });

test.describe('as the owner', () => {
  test.beforeEach(async ({ service, openSignedIn }) => {
    await openSignedIn(`/messages/${Band}`);
    // A message that came sooner would send a push, whose banner covers the header.
    await expect.poll(() => service.control.chatUser().reading).toEqual([`project:${Band}`]);
  });

  test('an anchor plays from its moment, and a comment is pinned to where the track stands', async ({
    page,
    service,
  }) => {
    service.control.postMessage({ channelId: Band, text: 'Bridge', ...about('morning', 15_000) });
    await button(page, 'Play Morning from 0:15').click();
    await expect(page.getByRole('heading', { name: 'Morning' })).toBeVisible();
    await expectToHear(page, Morning);
    // At least 15, not exactly, because playback has moved on since it was heard.
    expect(await shownPosition(page)).toBeGreaterThanOrEqual(15);

    await button(page, 'Play Morning from 0:02').click();
    // The track already plays beyond 0:15, so a smaller position proves that the second anchor
    // made it jump back.
    await expect.poll(() => shownPosition(page)).toBeLessThan(15);
    // Paused first, because a running track would leave no fixed position to compare with the
    // comment.
    await button(page, 'Pause').click();
    await expectSilence(page);
    const position = await shownPosition(page);
    await send(page, 'More air here');
    await expect
      .poll(() => lastMessage(service).attachments)
      .toMatchObject([{ assetId: 'morning', annotationId: expect.any(String) }]);
    // The stored moment is finer than the label: 2,700 ms and a shown 0:02 both give 2.
    expect(Math.floor(lastMessage(service).attachments[0]!.timestamp! / 1000)).toBe(position);

    // Switched off, the comment still belongs to the track but gets timestamp 0, and its row has
    // no anchor to press.
    await toggle(page).click();
    await send(page, 'Lovely overall');
    await expect
      .poll(() => lastMessage(service))
      .toMatchObject({ text: 'Lovely overall', attachments: [{ timestamp: 0 }] });
    await expect(row(page, 'Lovely overall').getByRole('button', { name: /Morning/ })).toHaveCount(0);

    await button(page, 'Play').click();
    await button(page, 'Back').click();
    await expectSilence(page);
    await expect(button(page, 'Open Morning')).toBeVisible();
    // Two comments were there from the start; "Bridge" and the two sent from this page make five.
    await expect(page.getByTestId('audio-card')).toContainText('5 comments');
  });

  test('the list follows its own track’s comments, also old ones and across a cut socket', async ({
    page,
    service,
  }) => {
    const { postMessage, changeMessage, deleteMessage, chatMessages } = service.control;
    // Looks the id up by how the text begins at the moment of the call, so after a change the new
    // text has to be used.
    const idOf = (start: string) =>
      chatMessages({ channelId: Band }).find(({ text }) => text.startsWith(start))!.id;
    // The 200 messages push the first comments far back in the channel, yet the viewer must still
    // list them.
    service.control.addMessages({ channelId: Band, count: 200 });
    postMessage({ channelId: Band, text: 'Outro', ...about('morning', 25_000) });
    await page.reload();
    await button(page, 'Play Morning from 0:25').click();
    // The empty text matches each row, so the counts below would reveal a message that doesn't
    // belong in the list.
    const rows = row(page, '');
    await expect(rows).toHaveCount(3);

    postMessage({ channelId: Band, text: 'Lunch?' });
    postMessage({ channelId: Band, text: 'Other song', ...about('track-1', 1000) });
    changeMessage({ id: idOf('The guitar'), text: 'That guitar!' });
    deleteMessage({ id: idOf('Could the bass') });
    await expect(row(page, 'That guitar!')).toBeVisible();
    // Three comments less the deleted one. Neither the plain message nor the comment on another
    // track has been added.
    await expect(rows).toHaveCount(2);

    // The deletion and the new comment follow right on the cut, so the list has to catch up with
    // both. One goes and one comes, which leaves the count at two; therefore the two texts are
    // checked by name as well.
    service.control.dropSockets();
    deleteMessage({ id: idOf('That guitar!') });
    postMessage({ channelId: Band, text: 'Intro', ...about('morning', 1000) });
    await expect(row(page, 'Intro')).toBeVisible();
    await expect(row(page, 'That guitar!')).toBeHidden();
    await expect(rows).toHaveCount(2);
  });

  test('of what is said in the channel, only the comments that are on screen raise no notification', async ({
    page,
    service,
  }) => {
    await openTrack(page, 'Morning');
    // Until the service knows that the track's comments are being read, one of them would still
    // raise a notification.
    await expect.poll(() => service.control.chatUser().reading).toEqual([`project:${Band}/morning`]);
    service.control.postMessage({ channelId: Band, text: 'Verse', ...about('morning', 9000) });
    service.control.postMessage({ channelId: Band, text: 'Lunch?' });
    // This message was posted after "Verse". Once its banner is up, a banner for "Verse" would
    // have had its chance, which gives the count of zero below its meaning.
    await expect(button(page, /Lunch\?/)).toBeVisible();
    await expect(row(page, 'Verse')).toBeVisible();
    await expect(button(page, /Ann Sommer in .*Verse/)).toHaveCount(0);
  });

  test('a comment that can’t be registered is marked in the list and keeps its text', async ({
    page,
    service,
  }) => {
    // Registering the comment comes before sending the message, so a refusal here must leave no
    // chatSend behind.
    service.control.fail({ name: 'CreateAssetAnnotation', problem: 'Forbidden' });
    await openTrack(page, 'Morning');
    await send(page, 'Too much reverb');
    await expect(row(page, 'Too much reverb')).toContainText(/not sent/i);
    expect(service.control.requests({ name: 'chatSend' })).toEqual([]);
  });

  test('a channel opened over the viewer takes plain messages, and the viewer comments again afterwards', async ({
    page,
    service,
  }) => {
    await openTrack(page, 'Morning');
    await expect(toggle(page)).toBeChecked();
    await openByPush(page, service, 'alex-ann');
    await expect(field(page)).toHaveAttribute('placeholder', 'Message Ann Sommer');
    // The viewer lies beneath with its switch on, but the chat on top writes plain messages: the
    // one sent next has no attachments.
    await expect(toggle(page)).toBeHidden();
    await send(page, 'Later');
    await expect
      .poll(() => lastMessage(service, 'alex-ann'))
      .toMatchObject({ text: 'Later', attachments: [] });
    await button(page, 'Back').click();
    // The duration shows that the track is back in the viewer before the next comment is pinned to
    // it.
    await expect(page.getByTestId('playbackDuration-label')).toHaveText('0:30');
    await send(page, 'Back to it');
    await expect
      .poll(() => lastMessage(service))
      .toMatchObject({ text: 'Back to it', attachments: [{ assetId: 'morning' }] });
  });

  test('a track that waits in the channel is still there after a comment', async ({ page, service }) => {
    await attachTrack(page, 'Track 01');
    await openTrack(page, 'Morning');
    // The waiting track would allow sending without a word in the channel, but it doesn't count
    // for the viewer's composer.
    await expect(button(page, 'Send')).toBeDisabled();
    await send(page, 'Warm');
    // One attachment and no more: the comment hasn't taken the waiting track along.
    await expect
      .poll(() => lastMessage(service))
      .toMatchObject({ text: 'Warm', attachments: [{ type: 'TavroAnnotation' }] });
    await button(page, 'Back').click();
    await expect(waitingItem(page, 'Track 01')).toBeVisible();
  });

  test('the viewer’s menu adds the track to the library, and the player’s downloads it, also over another chat', async ({
    page,
    service,
  }) => {
    // Played from its card, the track goes on while another chat is opened, and its player offers
    // the download there.
    await page.getByTestId('audio-card').getByRole('button', { name: 'Play' }).click();
    await openByPush(page, service, 'alex-ann');
    await expect(field(page)).toHaveAttribute('placeholder', 'Message Ann Sommer');
    const player = await openFullPlayer(page);
    await player.getByRole('button', { name: 'More actions' }).click();
    // Waiting starts before the click, or a quick download could be missed.
    const saved = page.waitForEvent('download');
    await button(page, 'Download').click();
    expect((await saved).suggestedFilename()).toBe('Morning.wav');

    // The new name tells the viewer's track from what was downloaded before, and the page is
    // loaded again to show it.
    service.control.changeItem({ id: 'morning', name: 'Dawn' });
    await page.goto(`/messages/${Band}`);
    await openTrack(page, 'Dawn');
    await button(page, 'More actions').click();
    await button(page, 'Add to library').click();
    // A press on the message leads to the library.
    await page.getByText('File added to your library.').click();
    // The owner has the track already, so the added copy makes two rows of the same name.
    await expect(libraryRow(page, 'Dawn')).toHaveCount(2);
  });

  test('a late "Add to library" leaves the menu alone that has been opened since', async ({ page }) => {
    await openTrack(page, 'Morning');
    // Holds the import back until letThrough is called, which is after the first menu was closed
    // and a second one opened.
    const letThrough = await holdRequests(page, 'ImportAssets');
    await button(page, 'More actions').click();
    await button(page, 'Add to library').click();
    await page.keyboard.press('Escape');
    await expect(sheet(page, 'Actions')).toBeHidden();
    await button(page, 'More actions').click();
    letThrough();
    await expect(toast(page, 'File added to your library.')).toBeVisible();
    // The late answer must not close the new menu. As nothing marks the moment when it would, half
    // a second is left for it.
    await page.waitForTimeout(500);
    await expect(button(page, 'Download')).toBeVisible();
  });

  test('the card and the anchors of a deleted track say so', async ({ page, service }) => {
    // The anchor has to be on screen before the deletion, so that the card changes in an open
    // page. The reload afterwards checks what a fresh load shows.
    await expect(button(page, 'Play Morning from 0:02')).toBeVisible();
    service.control.deleteItem({ id: 'morning' });
    await expect(row(page, 'New mix')).toContainText('This file was deleted');
    await page.reload();
    await expect(row(page, 'The guitar')).toContainText('0:02 This file was deleted');
    await expect(button(page, /^Play Morning/)).toHaveCount(0);
  });

  test('a track that is deleted while it is shown stops, and says so', async ({ page, service }) => {
    await openTrack(page, 'Morning');
    await button(page, 'Play').click();
    // Heard before the deletion; otherwise the silence at the end would prove nothing.
    await expectToHear(page, Morning);
    service.control.deleteItem({ id: 'morning' });
    await expect(shownText(page, 'This file was deleted')).toBeVisible();
    await expectSilence(page);
  });

  test('a recording whose processing fails for good says so, instead of waiting', async ({
    page,
    service,
  }) => {
    // The same card in two states: first posted as being processed, then changed to failed.
    const card = (state: string) => ({
      attachments: [{ type: 'TavroAudio', assetId: 'take', title: 'Take.wav', state }],
    });
    // An asset with neither a stream nor files has nothing to play yet. It is given as the answer
    // to several requests, so asking again doesn't end the wait.
    const chatAssetById = { id: 'take', name: 'Take.wav', streamUrl: null, files: [] };
    service.control.fail({ name: 'chatAssetByIdWithFiles', data: { chatAssetById }, times: 9 });
    service.control.postMessage({ channelId: Band, ...card('Processing') });
    await openTrack(page, 'Take.wav');
    await expect(page.getByTestId('playbackDuration-label')).toHaveText('0:00');
    // The asset's answer stays as it was; the changed state of the message is what tells the
    // viewer to stop waiting.
    service.control.changeMessage({ id: lastMessage(service).id, ...card('Failed') });
    await expect(shownText(page, 'This file can’t be played')).toBeVisible();
    await button(page, 'Back').click();
    await expect(page.getByRole('img', { name: 'This file can’t be played' })).toBeVisible();
  });

  test('a track that can’t be loaded can be asked for again; a failed search leaves the player', async ({
    page,
    service,
  }) => {
    // Given without a count, in contrast to the failures meant to last, and the press on Retry
    // gets the track.
    service.control.fail({ name: 'chatAssetByIdWithFiles', error: 'Broken' });
    service.control.fail({ name: 'chatSearch', status: 400 });
    await openTrack(page, 'Morning');
    await button(page, 'Retry').click();
    await button(page, 'Play').click();
    await expectToHear(page, Morning);
    // The failed search is still reported, but the loaded track plays and the player asks for no
    // second attempt.
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await expect(button(page, 'Retry')).toBeHidden();
  });
});

test('a viewer listens and reads, without a composer or a menu', async ({ page, openSignedIn }) => {
  await openSignedIn(`/messages/${Band}`, Ben);
  await button(page, 'Play Morning from 0:02').click();
  await expect(page.getByRole('heading', { name: 'Morning' })).toBeVisible();
  await expectToHear(page, Morning);
  await expect(row(page, 'The guitar')).toBeVisible();
  // The comment's row is visible by now, so the missing field and menu aren't just late.
  await expect(field(page)).toBeHidden();
  await expect(button(page, 'More actions')).toBeHidden();
});

test('the viewer of a track that the library plays goes on with it, and not with the next one', async ({
  page,
  service,
  openSignedIn,
}) => {
  // The card refers to the very track that the library plays, so both lead to the same sound.
  const attachments = [{ type: 'TavroAudio', assetId: 'track-1', source: 'Library' }];
  service.control.postMessage({ channelId: Band, userId: Alex, text: 'Rough cut', attachments });
  await openSignedIn();
  await playTrack(page, 1);
  await openByPush(page, service, Band);
  await openTrack(page, 'Track 01');
  // Opening the viewer neither stops the track nor starts another.
  await expectToHear(page, 1);

  const waveform = page.getByRole('slider');
  const { width, height } = (await waveform.boundingBox())!;
  // 97% of the 30 seconds is 29.1 s, so the track ends within a second. Half the height keeps the
  // click on the waveform.
  await waveform.click({ position: { x: width * 0.97, y: height / 2 } });
  // In the library another track could follow; with the viewer open, playback has to end here.
  await expectSilence(page);
  await expect(page.getByTestId('playbackDuration-label')).toHaveText('0:30');
  await send(page, 'What an ending');
  await expect.poll(() => lastMessage(service)).toMatchObject({ text: 'What an ending' });
  // The comment is pinned to the end: the track was sought to 29,100 ms and ran on, and its finish
  // must not set the moment back to 0.
  expect(lastMessage(service).attachments[0]!.timestamp).toBeGreaterThan(29_000);

  // After its end the same track can be started again, still without moving on to the next.
  await button(page, 'Play').click();
  await expectToHear(page, 1);
});
