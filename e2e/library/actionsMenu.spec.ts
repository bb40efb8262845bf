/*
 * Browser tests of where the menu entries of a track or album and of the add button lead: sharing,
 * releasing, sending, uploading, mastering, splitting into stems and the studio. The entries are
 * pressed as a user would, and sent then shows which inputs reached the service and how many. What
 * the browser would hand to the system, such as a share or a file picker, is caught by a
 * replacement or an event, prepared before the press that sets it off.
 */
import { wizard } from '../distribution/steps';
import {
  button,
  choose,
  entry,
  expectTitle,
  holdRequests,
  openMenu,
  pressTwice,
  sent,
  sheet,
  toast,
} from '../support/steps';
import { expect, test } from '../support/test';
import { aWavFile } from '../support/transfers';
import { openFolder } from './actions';
import { goBack } from './browse';

test('a shared link leads to the track', async ({ page, service, openSignedIn }) => {
  const shared: string[] = [];
  // Both the function and the script have to be in place before the app loads. The system's share
  // dialog can't be driven from a test, so the text is handed to the array above instead.
  await page.exposeFunction('keepShared', (text: string) => shared.push(text));
  await page.addInitScript('navigator.share = ({ text }) => keepShared(text)');
  await openSignedIn();
  await openMenu(page, 'Track 01');
  // The link is held back so that both presses fall while it is still being made, and the sheet
  // for that time can be seen.
  const release = await holdRequests(page, 'createSharingProjectLink');
  await pressTwice(entry(page, 'Share'));
  await expect(sheet(page, 'Download')).toBeVisible();
  release();

  // One share for two presses. The text has two lines, and the link is the second, which is why it
  // is split off and fetched below.
  await expect
    .poll(() => shared)
    .toEqual([expect.stringMatching(/^Hey, check out my track: Track 01 \nhttp/)]);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(sent(service, 'createSharingProjectLink')).toEqual([
    { assetId: 'track-1', assetName: 'Track 01', canDownload: true },
  ]);
  await expect(await page.request.get(shared[0]!.split('\n')[1]!)).toBeOK();
});

test('a refused release leaves the menu open, and a draft opens its wizard', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  // Without a number of times the failure is spent on one request, so the second try below goes
  // through with the menu still open.
  service.control.fail({ name: 'createReleaseDraft', problem: 'TrackReuseError' });
  await choose(page, 'First Light', 'Release');
  await expect(
    toast(page, 'The track cannot be added because it is already used in another release.'),
  ).toBeVisible();

  await pressTwice(entry(page, 'Release'));
  await expect(wizard(page).getByRole('listitem').filter({ hasText: 'Sunrise' })).toBeVisible();
  await expect(sheet(page, 'Actions')).toBeHidden();
  const input = { assets: [{ libraryAssetId: 'first-light', libraryType: 'Album' }] };
  // One refused request and one accepted; the double press added no third.
  expect(sent(service, 'createReleaseDraft')).toEqual([{ input }, { input }]);
});

test('the add button offers what fits the place, and entries lead to their screens', async ({
  page,
  openSignedIn,
}) => {
  const offered = sheet(page, 'Actions').getByRole('button');
  await openSignedIn();
  await openFolder(page, 'Archive');
  await button(page, 'Add').click();
  // An array compares number and order as well, so inside a folder there is neither Stems nor
  // Folder. At the top, below, patterns match just the start of each entry.
  await expect(offered).toHaveText(['Master', 'Upload']);
  await page.keyboard.press('Escape');
  await goBack(page);

  await choose(page, 'Morning', 'Send to a chat');
  await expectTitle(page, 'New message');
  await goBack(page);
  await choose(page, 'Morning', 'Send to a channel');
  await expectTitle(page, 'Channels');
  await goBack(page);

  await button(page, 'Add').click();
  await expect(offered).toHaveText([/^Master/, /^Stems/, /^Upload/, /^Folder/]);
});

test('a new file is split into stems from the top, and mastered into a folder', async ({
  page,
  service,
  openSignedIn,
}) => {
  async function add(action: string, fileName: string) {
    // The wait for the picker starts before the presses, or the event could pass unnoticed.
    const picker = page.waitForEvent('filechooser');
    await button(page, 'Add').click();
    await entry(page, action).click();
    await (await picker).setFiles(aWavFile(service, fileName));
  }

  service.control.holdProcessing({});
  await openSignedIn();
  await add('Stems', 'Band.wav');
  await page.getByRole('checkbox', { name: 'Vocals' }).click();
  await button(page, 'Create Stem').click();
  // The first upload is complete before the screen changes and the second begins, which also fixes
  // the order of the two inputs below.
  await expect.poll(() => sent(service, 'completeMultipartUpload')).toHaveLength(1);

  await openFolder(page, 'Demos');
  await add('Master', 'Mix.wav');
  // The master carries the id of the folder that was open when it was added.
  await expect
    .poll(() => sent(service, 'createAssetMultipartUpload'))
    .toMatchObject([{ input: { stems: ['Vocals'] } }, { input: { folderId: 'demos', isMaster: true } }]);
});

test('two quick presses on "Upload" open one picker', async ({ page, service, openSignedIn }) => {
  let pickers = 0;
  await openSignedIn();
  // Counts every picker, while the wait below takes just the first.
  page.on('filechooser', () => pickers++);
  const picker = page.waitForEvent('filechooser');
  await button(page, 'Add').click();
  await pressTwice(entry(page, 'Upload'));
  await (await picker).setFiles(aWavFile(service, 'Take.wav'));
  // The count is read after a whole upload, which gives a second picker time to appear.
  await expect.poll(() => sent(service, 'completeMultipartUpload')).toHaveLength(1);
  expect(pickers).toBe(1);
});

test('with its flag, the add button leads to the studio', async ({ page, service, openSignedIn }) => {
  service.control.configure({ build: { isDevBuild: true } });
  // Runs before the app's own scripts, so the override is already stored when the app first reads
  // its flags.
  await page.addInitScript(() =>
    localStorage.setItem(
      'OverriddenFeatureFlags',
      JSON.stringify([{ name: 'E_StudioAI', overriddenValue: true }]),
    ),
  );
  await openSignedIn();
  await button(page, 'Add').click();
  await entry(page, 'Studio AI').click();
  await expect(page.getByText('What song do you have in mind?')).toBeVisible();
  await expect(sheet(page, 'Actions')).toBeHidden();
});
