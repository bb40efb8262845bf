/*
 * Follows attachments from the composer into the sent message: library tracks, pictures,
 * recordings and text files, with uploads that stall, fail, are refused or are left behind. Each
 * test starts in the band's channel. What waits is read from the page, while what was sent is read
 * from the service, so a card on screen alone doesn't pass for a delivered message. The later
 * tests stack other screens on the channel and come back to find its draft intact.
 */
import { openFullPlayer, playTrack } from '../../player/player';
import { expectSilence, expectToHear } from '../../support/ear';
import { outwait } from '../../support/outwait';
import { button, entry, expectTitle } from '../../support/steps';
import { Alex, expect, test } from '../../support/test';
import { aFile, aWavFile, UploadedTrackNumber } from '../../support/transfers';
import { pickContact } from '../network/people';
import { field, row, send } from './conversation';
import { attachFile, attachTrack, Band, lastMessage, openByPush, waitingItem } from './writing';

const Cover = 'service/src/features/chatAssets/samples/cover.jpg';

test.beforeEach(async ({ page, service, openSignedIn }) => {
  service.control.configure({ pace: 0.05 });
  // The clock has to be installed before the app loads, or timers set during loading would run on
  // real time.
  await page.clock.install();
  await openSignedIn(`/messages/${Band}`);
});

test('a library track, a picture and a recording go out without a word, as cards that play', async ({
  page,
  service,
}) => {
  await attachFile(page, Cover);
  await attachFile(page, aWavFile(service, 'Ночь.wav'));
  await attachTrack(page, 'Track 01');
  await attachTrack(page, 'Track 02');
  // Two tracks are attached and one is taken back, so the message must carry track-2 alone.
  await button(page, 'Remove Track 01').click();
  await expect(waitingItem(page, 'cover.jpg')).toContainText('JPG 37 KB');
  await expect(waitingItem(page, 'Ночь.wav')).toContainText('WAV 977 KB');
  await button(page, 'Send').click();

  // The empty name matches whatever waits, so this says that the composer has been emptied.
  await expect(waitingItem(page, '')).toHaveCount(0);
  // An array in toMatchObject must match in length and order. The library track comes first
  // although it was attached last; the two files follow in the order they were attached.
  await expect
    .poll(() => lastMessage(service).attachments)
    .toMatchObject([
      { type: 'TavroAudio', assetId: 'track-2', source: 'Library', timestamp: 0, projectId: Band },
      { type: 'TavroImage', title: 'cover.jpg', original_width: 900 },
      { type: 'TavroAudio', title: 'Ночь.wav', state: 'Available' },
    ]);
  await page
    .getByTestId('audio-card')
    .filter({ hasText: 'Ночь' })
    .getByRole('button', { name: 'Play' })
    .click();
  await expectToHear(page, UploadedTrackNumber);
});

test('a press while a file uploads loses nothing, and removing the file ends its transfer', async ({
  page,
  service,
}) => {
  // The stall comes after 20 of the 60 MB, so the upload can't finish and is still running at each
  // step until the file is removed.
  service.control.disturbTransfers({ direction: 'upload', stallAfterBytes: 20_000_000 });
  await attachFile(page, aWavFile(service, 'Long take.wav', 60_000_000));
  await expect(waitingItem(page, 'Long take.wav')).toContainText(/\d\.\d\/60\.0 MB/);
  await send(page, 'Here it comes');
  // The press sent nothing, so the text has to be in the field still.
  await expect(field(page)).toHaveValue('Here it comes');

  // Listening starts before the click, because the aborted PUT could otherwise fail before anybody
  // waits for it.
  const aborted = page.waitForEvent('requestfailed', (request) => request.method() === 'PUT');
  await button(page, 'Remove Long take.wav').click();
  await aborted;
  await button(page, 'Send').click();
  await expect.poll(() => lastMessage(service)).toMatchObject({ text: 'Here it comes', attachments: [] });
});

test('a recording that a comment opens while it is processed can be played when that is done', async ({
  page,
  service,
}) => {
  // Replaces the 0.05 set before each test, so that the recording is still being processed when
  // the comment opens it.
  service.control.configure({ pace: 4 });
  await attachFile(page, aWavFile(service, 'Take.wav'));
  await expect(waitingItem(page, 'Take.wav')).toContainText('WAV 977 KB');
  await button(page, 'Send').click();
  await expect.poll(() => lastMessage(service).attachments[0]?.title).toBe('Take.wav');
  // The asset's id is taken from the sent message, as the comment must point to this very upload.
  const { assetId } = lastMessage(service).attachments[0]!;
  const attachments = [{ type: 'TavroAnnotation', assetId, timestamp: 3000 }];
  service.control.postMessage({ channelId: Band, text: 'Already?', attachments });
  // The timestamp of 3000 ms appears as 0:03 in the label. The filter leaves out hidden copies,
  // since a click on a locator with several matches fails.
  const comment = button(page, 'Play Take.wav from 0:03').filter({ visible: true });
  await comment.click();
  await expectTitle(page, 'Take.wav');
  // No Play button while processing lasts; the duration below turns up when it is done, hence the
  // longer timeout there.
  await expect(button(page, 'Play')).toBeHidden();
  await expect(page.getByTestId('playbackDuration-label')).toHaveText('0:11', { timeout: 20_000 });
  await expect(page.getByRole('slider', { name: 'Playback position' })).toBeVisible();
  await button(page, 'Play').click();
  await expectToHear(page, UploadedTrackNumber);
  await button(page, 'Back').click();
  await expectSilence(page);
  // Now that the recording is ready, the same comment starts it by itself, without the press on
  // Play needed before.
  await comment.click();
  await expectToHear(page, UploadedTrackNumber);
});

test('leaving the channel ends its uploads', async ({ page, service }) => {
  service.control.disturbTransfers({ direction: 'upload', stallAfterBytes: 20_000_000 });
  await attachFile(page, aWavFile(service, 'Long take.wav', 60_000_000));
  await expect(waitingItem(page, 'Long take.wav')).toContainText('/60.0 MB');
  // Waiting begins before Back is pressed, so the failure of the PUT can't be missed.
  const aborted = page.waitForEvent('requestfailed', (request) => request.method() === 'PUT');
  await button(page, 'Back').click();
  await aborted;
});

/**
 * Request names from the start of an upload to its completion. Each gives a test of its own, so a
 * failure report names the step at which the network was cut.
 */
const Steps = [
  'createChatMultipartUpload',
  'prepareUploadPart',
  'storagePut',
  'listUploadParts',
  'completeChatMultipartUpload',
];
for (const step of Steps)
  test(`with the network cut at ${step} the upload fails, and holds the message back until it is removed`, async ({
    page,
    service,
  }) => {
    // The high count outlasts repeated attempts: a retry must not get through and complete the
    // upload after all.
    service.control.fail({ name: step, network: true, times: 100 });
    await field(page).fill('The rider');
    await attachFile(page, aFile(service, 'rider.txt', 'Two DI boxes'));
    // The check itself gives up after 100 ms, which leaves the waiting to outwait.
    await outwait(page, () =>
      expect(waitingItem(page, 'rider.txt')).toContainText('Upload failed', { timeout: 100 }),
    );
    // The text alone could be sent, so it is the failed file that holds the button back.
    await expect(button(page, 'Send')).toBeDisabled();
    await button(page, 'Remove rider.txt').click();
    await button(page, 'Send').click();
    await expect(row(page, 'The rider')).toBeVisible();
  });

test('a file that is too large or of a refused type is never sent', async ({ page, service }) => {
  // One byte more than 500 MiB, which is 500 × 1024 × 1024 = 524,288,000 bytes.
  await attachFile(page, aWavFile(service, 'Concert.wav', 524_288_001));
  await expect(page.getByText('Concert.wav - File size exceeds limit')).toBeVisible();
  await attachFile(page, aFile(service, 'logo.svg', '<svg/>'));
  await expect(page.getByText('Sorry, this file type is not supported')).toBeVisible();
  // Both refusals are on screen by now, and no upload has been asked for: the files were turned
  // away in the browser.
  expect(service.control.requests({ name: 'createChatMultipartUpload' })).toEqual([]);
});

test('text, tracks and files stay with their channel while another one lies on top', async ({
  page,
  service,
}) => {
  await field(page).fill('For the band');
  await attachFile(page, aFile(service, 'rider.txt', 'Two DI boxes'));
  await attachTrack(page, 'Track 01');
  // The push opens the chat over the band's channel, so Back returns to the draft beneath it.
  await openByPush(page, service, 'alex-ann');
  await expect(field(page)).toHaveAttribute('placeholder', 'Message Ann Sommer');
  await expect(waitingItem(page, 'rider.txt')).toBeHidden();
  await expect(waitingItem(page, 'Track 01')).toBeHidden();
  await send(page, 'For Ann');
  // The empty list matters: nothing attached to the channel beneath may slip into this message.
  await expect
    .poll(() => lastMessage(service, 'alex-ann'))
    .toMatchObject({ text: 'For Ann', attachments: [] });

  await button(page, 'Back').click();
  await expect(waitingItem(page, 'rider.txt')).toContainText('TXT');
  await button(page, 'Send').click();
  // The track precedes the file here too, although the file was attached first.
  await expect
    .poll(() => lastMessage(service))
    .toMatchObject({ text: 'For the band', attachments: [{ title: 'Track 01' }, { title: 'rider.txt' }] });
});

test('what waits in a channel is still there after a track was to be sent elsewhere, or somebody invited', async ({
  page,
  service,
}) => {
  await page.goto('/');
  // Something has to play first, because the entries tried below are in the menu of the full
  // player.
  await playTrack(page, 2);
  await openByPush(page, service, Band);
  await attachFile(page, aFile(service, 'rider.txt', 'Two DI boxes'));
  await attachTrack(page, 'Track 01');
  for (const [entryText, title] of [
    ['Send to a channel', 'Channels'],
    ['Send to a chat', 'New message'],
  ] as const) {
    await button(await openFullPlayer(page), 'More actions').click();
    await entry(page, entryText).click();
    await expectTitle(page, title);
    await button(page, 'Back').click();
    // A list of patterns also fixes count and order, so a lost item, a doubled one or a stray
    // Track 02 would fail.
    await expect(waitingItem(page, '')).toHaveText([/Track 01/, /rider.txt/]);
  }
  await button(page, 'More actions').click();
  await entry(page, 'Invite people').click();
  await expectTitle(page, 'Invite people');
  await button(page, 'Back').click();
  await expect(waitingItem(page, '')).toHaveText([/Track 01/, /rider.txt/]);
});

test('a file that waits in a chat is still there after its member was picked in "New message"', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await playTrack(page, 2);
  await openByPush(page, service, 'alex-ann');
  await attachFile(page, aFile(service, 'rider.txt', 'Two DI boxes'));
  await button(await openFullPlayer(page), 'More actions').click();
  await entry(page, 'Send to a chat').click();
  // Picking Ann leads to the chat that already lies beneath, this time with the playing Track 02
  // waiting in it.
  await pickContact(page, 'Ann');
  await expect(waitingItem(page, 'Track 02').filter({ visible: true })).toBeVisible();
  await button(page, 'Back').click();
  // Exactly one item: the track offered on the upper screen hasn't been added to the draft below.
  await expect(waitingItem(page, '')).toHaveText([/rider.txt/]);
});

test('leaving a channel that hasn’t loaded yet drops nothing of the one beneath', async ({
  page,
  service,
}) => {
  await attachFile(page, aFile(service, 'rider.txt', 'Two DI boxes'));
  // A delay of a minute on each request keeps the upper channel unloaded while it is opened and
  // left.
  service.control.fail({ name: 'chatChannels', delayMs: 60_000, times: 99 });
  service.control.sendPush({
    userId: Alex,
    kind: 'MessageReceived',
    payload: { channelType: 'project', channelId: 'beat-makers' },
    body: 'Got a minute?',
  });
  await page.getByRole('button', { name: /Got a minute/ }).click();
  // The address shows that the screen did change, though nothing of the new channel has loaded.
  await expect(page).toHaveURL(/beat-makers/);
  await expect(waitingItem(page, 'rider.txt')).toBeHidden();
  await button(page, 'Back').click();
  await expect(waitingItem(page, 'rider.txt')).toContainText('TXT');
});
