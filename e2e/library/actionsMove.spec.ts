/*
 * Browser tests of moving tracks and folders with the picker, which opens at the top of the
 * library and moves the item into whichever folder is open in it. pick walks down through existing
 * folders and pickNewFolder makes one on the way; "Move here" then sends moveToFolder, or
 * moveToRootFolder when the picker stands at the top. The tests follow the toast, the lists on the
 * way back with their file counts, and the parent that the service holds. Refused, delayed and
 * lost moves are covered as well.
 */
import type { Page } from '@playwright/test';
import { outwait } from '../support/outwait';
import {
  button,
  choose,
  closeToasts,
  expectTitle,
  holdRequests,
  keepToasts,
  pressTwice,
  sent,
  sheet,
  toast,
  topOf,
} from '../support/steps';
import { expect, test } from '../support/test';
import { chooseInHeader, heldItem, openFolder, row } from './actions';
import { expectFirstRows, expectRows, goBack, namesInPage, scrollDownTo, searchField } from './browse';

const moveHere = (page: Page) => button(page, 'Move here');

/** The picker loads when it is first opened, and the rows of the screen beneath look like its own. */
const untilPickerShows = (page: Page) => expect(moveHere(page)).toBeVisible();

/**
 * Goes down one folder after another. Waiting for the title makes sure that the next name is
 * looked for in the folder just opened and not in the one above.
 */
async function pick(page: Page, ...folders: string[]) {
  await untilPickerShows(page);
  for (const name of folders) {
    await openFolder(page, name);
    await expectTitle(page, name);
  }
}

/**
 * The new folder is opened in the picker at once, so a second call makes a folder inside the
 * first.
 */
async function pickNewFolder(page: Page, name: string) {
  await button(page, 'New folder').click();
  await page.getByPlaceholder('Enter folder name').fill(name);
  await button(sheet(page, 'Create folder'), 'Save').click();
  await expectTitle(page, name);
}

test('a track goes into a folder, on into another and back to the top, and the list keeps its place', async ({
  page,
  service,
  openSignedIn,
}) => {
  // Toasts are pressed later in this test as the way into the target folder, so they have to stay.
  await keepToasts(page);
  await openSignedIn();
  await scrollDownTo(page, 'Track 30');
  await row(page, 'Track 27').scrollIntoViewIfNeeded();
  // Measured before the track leaves, and compared when it has come back to the top.
  const place = await topOf(row(page, 'Track 25'));
  await choose(page, 'Track 26', 'Move to...');
  // The track already lies at the top, so there is nothing to move there.
  await expect(moveHere(page)).toBeDisabled();
  await searchField(page).fill('demo');
  // Search results are no place to move to, so the button is gone until the search is emptied.
  await expect(moveHere(page)).toBeHidden();
  await searchField(page).fill('');
  await pick(page, 'Demos');
  await pressTwice(moveHere(page));

  await toast(page, 'File moved to "Demos"').getByText('File moved').click();
  await expectRows(page, ['Released Song', 'Rough Idea', 'Lost Take', 'Track 26']);
  await choose(page, 'Track 26', 'Move to...');
  await pick(page, 'Demos');
  // Demos is where the track lies now, so it can't be chosen again.
  await expect(moveHere(page)).toBeDisabled();
  await goBack(page);
  await pick(page, 'Archive');
  await moveHere(page).click();
  // After the move the user is back on the screen where the menu was opened, not in the target
  // folder.
  await expectTitle(page, 'Demos');
  await expectRows(page, ['Released Song', 'Rough Idea', 'Lost Take']);

  await toast(page, 'File moved to "Archive"').getByText('File moved').click();
  await choose(page, 'Track 26', 'Move to...');
  // Nothing is picked, since the picker opens at the top and that is the target.
  await pressTwice(moveHere(page));
  await toast(page, 'File moved to "My library"').getByText('File moved').click();
  await expect(row(page, 'Track 26')).toBeInViewport();
  expect(await topOf(row(page, 'Track 25'))).toBe(place);
  // Into Demos and on into Archive are two moves, though the first was pressed twice. The move to
  // the top is sent once as well, and names the folder that the track leaves.
  expect(sent(service, 'moveToFolder')).toHaveLength(2);
  expect(sent(service, 'moveToRootFolder')).toEqual([
    { folderId: 'archive', assets: [{ assetId: 'track-26', type: 'Audio' }] },
  ]);
});

test('the open folder moves into folders made in the picker, and back to the top', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await openFolder(page, 'Demos');
  await chooseInHeader(page, 'Move to...');
  await untilPickerShows(page);
  await pickNewFolder(page, 'Years');
  // Made inside Years, which the picker has just opened, so Demos ends up two levels down.
  await pickNewFolder(page, '2026');
  await moveHere(page).click();
  await expect(toast(page, 'Folder moved to "2026"')).toBeVisible();
  await closeToasts(page);

  await expectTitle(page, 'Demos');
  await expectRows(page, ['Released Song', 'Rough Idea', 'Lost Take']);
  // Going back now follows the new parents: from Demos to 2026, then to Years and then to the top,
  // although the user came in straight from the top.
  await goBack(page);
  await expect(row(page, 'Demos')).toContainText('3 files');
  await goBack(page);
  await expectRows(page, ['2026']);
  await goBack(page);
  await expectFirstRows(page, ['Years', 'Archive']);

  for (const name of ['Years', '2026', 'Demos']) await openFolder(page, name);
  await chooseInHeader(page, 'Move to...');
  await moveHere(page).click();
  await expect(toast(page, 'Folder moved to "My library"')).toBeVisible();
  await closeToasts(page);
  await expectTitle(page, 'Demos');
  await goBack(page);
  await expectFirstRows(page, ['Years', 'Demos', 'Archive']);
  // An item at the top has no parent.
  expect(heldItem(service, 'Demos')?.parentId).toBeUndefined();
});

test('a list that loses a row while another screen covers it shows the rest on return', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn();
  await openFolder(page, 'Demos');
  await choose(page, 'Lost Take', 'Move to...');
  // The hold is set before the press, so that the move is still open while the user closes the
  // picker and goes on to another screen.
  const release = await holdRequests(page, 'moveToRootFolder');
  await moveHere(page).click();
  await button(page, 'Close').click();
  await choose(page, 'Rough Idea', 'Send to a chat');
  await expectTitle(page, 'New message');
  // The answer arrives now, when the list of Demos lies covered. The toast shows, but the user
  // stays on the new screen.
  release();
  await expect(toast(page, 'File moved to "My library"')).toBeVisible();
  await closeToasts(page);
  await expectTitle(page, 'New message');
  await goBack(page);
  // The covered list has lost its row in the meantime and must still draw the other two.
  await expectRows(page, ['Released Song', 'Rough Idea']);
});

test('a folder goes neither into itself nor below itself', async ({ page, service, openSignedIn }) => {
  await openSignedIn();
  await choose(page, 'Demos', 'Move to...');
  await pick(page, 'Demos');
  // In the picker Demos itself can be opened, but not chosen as its own target.
  await expect(moveHere(page)).toBeDisabled();
  await pickNewFolder(page, 'Inner');
  // Below Demos the button can be pressed; the move ends in an error, the picker closes and the
  // folder stays at the top.
  await moveHere(page).click();
  await expect(toast(page, 'An error occurred. Your folder was not moved to "Inner" folder')).toBeVisible();
  await expect(moveHere(page)).toBeHidden();
  await expectFirstRows(page, ['Demos', 'Archive']);
  expect(heldItem(service, 'Demos')?.parentId).toBeUndefined();
});

test('a move over a cut network changes nothing, and leaves alone a user who has gone elsewhere', async ({
  page,
  service,
  openSignedIn,
}) => {
  await page.clock.install();
  await openSignedIn();
  await openFolder(page, 'Demos');
  await choose(page, 'Rough Idea', 'Move to...');
  // Set after the picker has been opened and before the press, so the failures meet the move
  // itself.
  service.control.fail({ name: 'moveToRootFolder', network: true, times: 5 });
  await moveHere(page).click();
  await expect(moveHere(page)).toBeDisabled();
  // The user leaves while the move is still being tried, and the error must come as a toast
  // without pulling the user back.
  await button(page, 'Close').click();
  await expectTitle(page, 'Demos');
  await goBack(page);

  await outwait(page, () =>
    expect(toast(page, 'An error occurred. Your file was not moved to "My library"')).toBeVisible({
      timeout: 50,
    }),
  );
  // All three files are still counted in Demos, and the track hasn't been left behind in the list
  // at the top.
  await expect(row(page, 'Demos')).toContainText('3 files');
  expect(await namesInPage(page)).not.toContain('Rough Idea');
});

test('a track that a search found in a folder moves from that folder, and stays among the results', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn();
  await searchField(page).fill('rough');
  await expectRows(page, ['Rough Idea']);
  await choose(page, 'Rough Idea', 'Move to...');
  // The search was started at the top, but the track lies in Demos. The picker goes by where the
  // track lies, so the top is open to it and Demos, below, is not.
  await expect(moveHere(page)).toBeEnabled();
  await pick(page, 'Demos');
  await expect(moveHere(page)).toBeDisabled();
  await goBack(page);
  await pick(page, 'Archive');
  await moveHere(page).click();
  await expect(toast(page, 'File moved to "Archive"')).toBeVisible();
  await closeToasts(page);
  // The results are bound to the search and not to a folder, so the track stays among them after a
  // move.
  await expectRows(page, ['Rough Idea']);

  await choose(page, 'Rough Idea', 'Move to...');
  await moveHere(page).click();
  await expect(toast(page, 'File moved to "My library"')).toBeVisible();
  await expectRows(page, ['Rough Idea']);
  // The second move names Archive, the folder the first one led to, and not Demos, where the
  // search had found the track.
  expect(sent(service, 'moveToRootFolder')).toMatchObject([{ folderId: 'archive' }]);
  await searchField(page).fill('');
  // Three files less the one that has moved out.
  await expect(row(page, 'Demos')).toContainText('2 files');
});

test('the folder that a toast opens is not left under a sheet', async ({ page, openSignedIn }) => {
  await keepToasts(page);
  await openSignedIn();
  await choose(page, 'Voice', 'Move to...');
  await pick(page, 'Archive');
  await moveHere(page).click();
  // A sheet for another track is opened over the list while the toast is still there.
  await button(page, 'More actions for Morning').click();
  await expect(page.getByRole('dialog')).toBeVisible();

  await toast(page, 'File moved to "Archive"').getByText('File moved').click();
  // Pressing the toast changes the screen, so the sheet that belonged to the old one has to close
  // with it.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expectRows(page, ['Voice']);
});
