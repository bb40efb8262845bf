/*
 * Browser tests of making, renaming and deleting tracks, folders and albums from a row's menu, a
 * screen's header and the player. The outcome is read from the screen and often from the service
 * too: sent gives the inputs of a mutation that arrived, heldItem and libraryItems what the
 * library holds afterwards. Deleting goes through the Confirm sheet, and pressTwice proves that a
 * quick second press sends nothing more. Where the network or another device plays a part,
 * service.control prepares it before the step that should meet it.
 */
import { expectPlaying, miniPlayer, openFullPlayer, playTrack } from '../player/player';
import { expectSilence, expectToHear } from '../support/ear';
import { outwait } from '../support/outwait';
import {
  button,
  choose,
  closeToasts,
  entry,
  expectTitle,
  pressTwice,
  sent,
  sheet,
  shownText,
  toast,
  topOf,
} from '../support/steps';
import { expect, test } from '../support/test';
import { chooseInHeader, heldItem, openFolder, row } from './actions';
import { expectFirstRows, expectRows, goBack, scrollDownTo, searchField } from './browse';

/**
 * The pattern has 14 characters, 20 times makes 280, cut to 254, and the last letter brings it to
 * 255, the longest name allowed. It mixes scripts and writing directions, and ends in a letter, so
 * trimming would not change it.
 */
const LongName = 'Ночь 夜の歌 ليلة '.repeat(20).slice(0, 254) + 'ß';

test('a track far down the list is renamed and its neighbour deleted, and the list stays where it is', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await scrollDownTo(page, 'Track 30');
  await row(page, 'Track 27').scrollIntoViewIfNeeded();
  await choose(page, 'Track 26', 'Rename');
  // Track 25 is touched by neither change, so its top edge, measured now and compared at the end,
  // tells whether the list has jumped.
  const place = await topOf(row(page, 'Track 25'));

  const rename = sheet(page, 'Rename');
  const field = rename.getByPlaceholder('Enter file name');
  await expect(field).toHaveValue('Track 26');
  // One character more makes 256, which is over the limit: the hint shows and Save is disabled.
  await field.fill(`${LongName}!`);
  await expect(rename.getByText('255 characters maximum')).toBeVisible();
  await expect(button(rename, 'Save')).toBeDisabled();
  await field.fill(LongName);
  await pressTwice(button(rename, 'Save'));
  await expect(rename).toBeHidden();
  // The longest name must not push the row's menu button out of the screen, not even in part.
  await expect(button(page, `More actions for ${LongName}`)).toBeInViewport({ ratio: 1 });
  // The exact list with one entry also shows that the second press on Save sent nothing.
  expect(sent(service, 'renameAssetV2')).toEqual([
    { asset: { assetId: 'track-26', type: 'Audio' }, name: LongName },
  ]);

  await choose(page, 'Track 27', 'Delete');
  await expect(sheet(page, 'Confirm')).toContainText('Are you sure you want to delete "Track 27"?');
  await pressTwice(button(sheet(page, 'Confirm'), 'Delete'));
  await expect(row(page, 'Track 27')).toBeHidden();
  expect(sent(service, 'deleteAssets')).toHaveLength(1);
  expect(await topOf(row(page, 'Track 25'))).toBe(place);
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('the playing track is renamed and then deleted from the player', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await playTrack(page, 1);
  // The track that would come next is deleted during playback, so "Next" has to skip it and go on
  // from the first track to the third.
  await choose(page, 'Track 02', 'Delete');
  await button(sheet(page, 'Confirm'), 'Delete').click();
  await expect(row(page, 'Track 02')).toBeHidden();
  const player = await openFullPlayer(page);
  await player.getByRole('button', { name: 'Next' }).click();
  await expectPlaying(page, 3, player);

  await button(player, 'More actions').click();
  await entry(page, 'Rename').click();
  await page.getByPlaceholder('Enter file name').fill('Evening');
  await page.keyboard.press('Enter');
  await expect(miniPlayer(page)).toContainText('Evening');
  // The name changes in the player while the same track goes on sounding.
  await expectToHear(page, 3);

  await button(await openFullPlayer(page), 'More actions').click();
  await expect(sheet(page, 'Actions')).toContainText('Evening');
  await entry(page, 'Delete').click();
  await button(sheet(page, 'Confirm'), 'Delete').click();
  // Deleting the playing track ends the playback too: the player goes away and nothing is heard.
  await expect(miniPlayer(page)).toBeHidden();
  await expectSilence(page);
  await expect(row(page, 'Evening')).toBeHidden();
  expect(heldItem(service, 'Evening')).toBeUndefined();
});

test('a released track keeps itself and its folder from being deleted', async ({ page, openSignedIn }) => {
  await openSignedIn();
  await openFolder(page, 'Demos');
  await choose(page, 'Rough Idea', 'Delete');
  await button(sheet(page, 'Confirm'), 'Delete').click();
  // A track without a release can be deleted from the same folder, so the refusal below is due to
  // the released track and not to the folder.
  await expectRows(page, ['Released Song', 'Lost Take']);

  await choose(page, 'Released Song', 'Delete');
  await button(sheet(page, 'Confirm'), 'Delete').click();
  await expect(toast(page, "Oops! This track is released and can't be deleted.")).toBeVisible();
  // The refused track is still in the list, in its old place.
  await expectRows(page, ['Released Song', 'Lost Take']);
  await closeToasts(page);

  // The header's menu acts on the open folder itself, here Demos.
  await chooseInHeader(page, 'Delete');
  await button(sheet(page, 'Confirm'), 'Delete').click();
  await expect(toast(page, 'This folder has a track that is part of a release')).toBeVisible();
  // The test doesn't go back, so the app has left the folder's screen by itself. The folder is
  // still there, with 3 files less the one deleted above.
  await expect(row(page, 'Demos')).toContainText('2 files');
});

test('a folder is made, given a sub-folder, renamed and deleted from its own screen', async ({
  page,
  service,
  openSignedIn,
}) => {
  const form = sheet(page, 'Create folder');
  // Makes a folder wherever the user is. Saving opens the new folder, which the title confirms, so
  // a second call makes a sub-folder of the first.
  async function createFolder(name: string) {
    await button(page, 'Add').click();
    await entry(page, 'Folder').click();
    // An empty name can't be saved.
    await expect(button(form, 'Save')).toBeDisabled();
    await form.getByPlaceholder('Enter folder name').fill(name);
    await pressTwice(button(form, 'Save'));
    await expectTitle(page, name);
  }

  await openSignedIn();
  await createFolder('Sketches');
  await createFolder(LongName);
  await expect(button(page, 'More actions')).toBeInViewport({ ratio: 1 });
  // Two entries for four presses on Save, and the second folder names the first as its parent.
  expect(sent(service, 'createFolder')).toEqual([
    { name: 'Sketches', assetIds: [] },
    { name: LongName, assetIds: [], parentId: heldItem(service, 'Sketches')?.id },
  ]);
  await goBack(page);
  await expect(button(page, `More actions for ${LongName}`)).toBeVisible();

  // After going back the open folder is Sketches, so this renames the parent and not the
  // sub-folder.
  await chooseInHeader(page, 'Rename');
  await page.getByPlaceholder('Enter folder name').fill('Ideas');
  await button(sheet(page, 'Rename'), 'Save').click();
  await expectTitle(page, 'Ideas');
  await goBack(page);
  await expectFirstRows(page, ['Ideas', 'Demos']);

  await openFolder(page, 'Ideas');
  await chooseInHeader(page, 'Delete');
  await expect(sheet(page, 'Confirm')).toContainText('The folder "Ideas" and its content');
  await pressTwice(button(sheet(page, 'Confirm'), 'Delete'));
  await expectFirstRows(page, ['Demos', 'Archive']);
  expect(sent(service, 'deleteFolder')).toHaveLength(1);
  // The sub-folder went with its parent, although a single deleteFolder was sent.
  expect(heldItem(service, LongName)).toBeUndefined();
  expect(service.control.crashReports()).toEqual([]);
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('with the network cut a name is kept for another try, and a lost answer makes no second folder', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Installed before the app starts, so that the waits between its attempts can be skipped instead
  // of sat through.
  await page.clock.install();
  await openSignedIn();
  await button(page, 'Add').click();
  await entry(page, 'Folder').click();
  const form = sheet(page, 'Create folder');
  await form.getByPlaceholder('Enter folder name').fill('Tour');

  service.control.fail({ name: 'createFolder', network: true, times: 5 });
  await button(form, 'Save').click();
  // The field is locked while saving, so the name can't change under a request that is on its way.
  await expect(form.getByPlaceholder('Enter folder name')).not.toBeEditable();
  // The look at the toast ends after 50 ms, which leaves the long waiting to outwait.
  await outwait(page, () => expect(toast(page, 'Oops! Something went wrong')).toBeVisible({ timeout: 50 }));
  await expect(form.getByPlaceholder('Enter folder name')).toHaveValue('Tour');

  // Here the service makes the folder and the answer gets lost. A repeated request must lead to
  // that same folder, which the count of one below confirms.
  service.control.fail({ name: 'createFolder', loseAnswer: true });
  await button(form, 'Save').click();
  await expectTitle(page, 'Tour');
  expect(service.control.libraryItems().filter(({ name }) => name === 'Tour')).toHaveLength(1);

  await page.context().setOffline(true);
  // Without a network nothing can be added, so the button goes away and comes back with the
  // connection.
  await expect(button(page, 'Add')).toBeHidden();
  await page.context().setOffline(false);
  await expect(button(page, 'Add')).toBeVisible();
});

test('an album is renamed from its header, and an unchanged name sends nothing', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/library/album/first-light');
  await expectTitle(page, 'First Light');
  await chooseInHeader(page, 'Rename');
  // Save can be pressed with the name unchanged; it closes the sheet like a success, but no
  // request is sent.
  await button(sheet(page, 'Rename'), 'Save').click();
  await expect(sheet(page, 'Rename')).toBeHidden();
  expect(sent(service, 'renameAssetV2')).toEqual([]);

  await chooseInHeader(page, 'Rename');
  await page.getByPlaceholder('Enter album name').fill('Last Light');
  await button(sheet(page, 'Rename'), 'Save').click();
  await expectTitle(page, 'Last Light');
  await goBack(page);
  // The list beneath was loaded under the old name and has to show the new one on return.
  await expect(shownText(page, 'Last Light')).toBeVisible();
});

test('what another device has deleted already can be deleted here too, and is counted once', async ({
  page,
  service,
  openSignedIn,
}) => {
  async function remove(name: string) {
    await choose(page, name, 'Delete');
    await button(sheet(page, 'Confirm'), 'Delete').click();
    await expect(row(page, name)).toBeHidden();
  }

  await openSignedIn();
  await openFolder(page, 'Demos');
  await expect(row(page, 'Rough Idea')).toBeVisible();
  // Deleted at the service, as if by another device, while this page still shows both items.
  service.control.deleteItem({ id: 'archive' });
  service.control.deleteItem({ id: 'rough-idea' });
  service.control.addItem({ name: 'Later', folderId: 'demos' });
  // This row shows that later changes have arrived, and yet the deleted ones must still be there
  // to be chosen in the next steps.
  await expect(row(page, 'Later')).toBeVisible();
  await remove('Rough Idea');

  await goBack(page);
  await remove('Archive');
  // Three files and "Later" make four, less "Rough Idea" makes three. Counting the deletion once
  // for the other device and again for this one would give two.
  await expect(row(page, 'Demos')).toContainText('3 files');
  await expect(toast(page, 'could not be deleted')).toHaveCount(0);
});

test('a track deleted from a search result is taken off the count of the folder where it lay', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Without live events, which would put a wrong count right after a while.
  await page.routeWebSocket(/core-bff/, () => {});
  // Demos now holds Archive, and Archive holds the track, so the search below finds it one level
  // under the folder that is open.
  service.control.changeItem({ id: 'archive', parentId: 'demos' });
  service.control.addItem({ name: 'Old Sketch', folderId: 'archive' });
  await openSignedIn();
  await openFolder(page, 'Demos');
  await expect(row(page, 'Archive')).toContainText('1 file');
  await searchField(page).fill('Sketch');
  // The wait begins before the menu opens, or a quick answer could be missed. A request may have
  // no body, hence the optional call.
  const located = page.waitForResponse((answer) => !!answer.request().postData()?.includes('itemParents'));
  await choose(page, 'Old Sketch', 'Delete');
  // The answer tells where the track lies. Confirming before it is complete would leave open which
  // folder's count has to change.
  await (await located).finished();
  await button(sheet(page, 'Confirm'), 'Delete').click();
  await expect(row(page, 'Old Sketch')).toBeHidden();

  await goBack(page);
  // Demos must read the three tracks that lie in it directly; the deleted one lay in Archive.
  await expect(row(page, 'Demos')).toContainText('3 files');
});
