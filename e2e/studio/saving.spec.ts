import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { tapPush } from '../foundation/support';
import { heldItem } from '../library/actions';
import { rowOf } from '../player/player';
import { expectSilence } from '../support/ear';
import { button, closeToasts, expectTitle, holdRequests, sent, sheet, toast } from '../support/steps';
import { Alex, expect, test } from '../support/test';
import {
  closeEditor,
  coverWithArchive,
  expectEditor,
  expectLibrary,
  isStem,
  openProject,
  play,
  prompt,
  shownTime,
  tapRuler,
  timeline,
  track,
} from './editor';

const Save = 'SaveStudioEditorScreenSession';
const saveButton = (page: Page) => button(page, 'Save').first();

test.beforeEach(async ({ page, service, openSignedIn }) => {
  service.control.addStudioProject({ name: 'Sketch' });
  await openSignedIn();
  await openProject(page, 'Sketch');
});

test('a saved mix is there again after a reload, and no stem is downloaded twice', async ({ page }) => {
  const downloads: string[] = [];
  page.on('request', (request) => isStem(new URL(request.url())) && downloads.push(request.url()));
  await expect(saveButton(page)).toBeDisabled();
  await track(page, 'Drums').mute.click();
  await track(page, 'Bass').solo.click();
  await track(page, 'Vocals').gain.press('ArrowLeft');
  await tapRuler(page, 96);
  await saveButton(page).click();
  await expect(saveButton(page)).toHaveText('Save');
  await expect(saveButton(page)).toBeDisabled();
  await closeEditor(page);

  await page.reload();
  await openProject(page, 'Sketch');
  await expect(track(page, 'Drums').mute).toBeChecked();
  await expect(track(page, 'Bass').solo).toBeChecked();
  await expect(track(page, 'Vocals').gain).toHaveAttribute('aria-valuenow', '95');
  expect(await shownTime(page)).toBe(3);
  await expect(saveButton(page)).toBeDisabled();
  expect(downloads).toEqual([]);
});

const WaysOut = {
  'the close button': (page: Page) => button(page, 'Close').click(),
  'hardware back': (page: Page) => page.keyboard.press('Escape'),
  "the browser's back": (page: Page) => page.evaluate(() => history.back()),
  'a tapped notification': (page: Page, service: TestService) =>
    tapPush(page, service, { kind: 'MasterReady' }),
};

for (const [name, leave] of Object.entries(WaysOut)) {
  test(`${name} asks before unsaved work is lost`, async ({ page, service }) => {
    await track(page, 'Drums').mute.click();
    await leave(page, service);
    await expect(prompt(page)).toContainText('Do you want to save your changes before exiting?');
    await page.touchscreen.tap(5, 700);
    await expect(prompt(page)).toBeHidden();
    await expect(track(page, 'Drums').mute).toBeChecked();

    await play(page);
    await leave(page, service);
    await button(prompt(page), "Don't save").click();
    await expectLibrary(page);
    await expect(page).toHaveURL(({ pathname }) => pathname === '/library');
    await expectSilence(page);
    expect(sent(service, Save)).toEqual([]);
  });
}

test('a reload asks as well', async ({ page }) => {
  await track(page, 'Drums').mute.click();
  const question = page.waitForEvent('dialog');
  await page.evaluate(() => void setTimeout(() => location.reload()));
  await (await question).dismiss();
  await expect(track(page, 'Drums').mute).toBeChecked();
});

test('a save that fails keeps the editor and its changes; the next one leaves', async ({ page, service }) => {
  service.control.fail({ name: Save, error: 'Broken' });
  await track(page, 'Drums').mute.click();
  await button(page, 'Close').click();
  await button(prompt(page), 'Save').click();
  await expect(toast(page, 'Oops! Something went wrong')).toBeVisible();
  await expect(prompt(page)).toBeHidden();
  await expect(timeline(page)).toBeVisible();
  await closeToasts(page);

  await page.keyboard.press('Escape');
  await button(prompt(page), 'Save').click();
  await expectLibrary(page);
  expect(heldItem(service, 'Sketch')?.studio?.session).toContain('"mute":true');
});

test('an edit that overtakes a save stays unsaved', async ({ page, service }) => {
  const release = await holdRequests(page, Save);
  const held = (await track(page, 'Vocals').gain.elementHandle())!;
  await track(page, 'Drums').mute.click();
  await saveButton(page).click();
  await track(page, 'Bass').solo.click();
  release();
  await expect(saveButton(page)).toBeEnabled();
  expect(await held.evaluate((fader) => fader.isConnected), 'a fader that a finger may hold').toBe(true);
  expect(heldItem(service, 'Sketch')?.studio?.session).not.toContain('"solo":true');

  await button(page, 'Close').click();
  await button(prompt(page), 'Save').click();
  await expectLibrary(page);
  expect(heldItem(service, 'Sketch')?.studio?.session).toContain('"solo":true');
});

test('another project, opened from a screen that a notification laid over the editor, asks first', async ({
  page,
  service,
}) => {
  const folderId = heldItem(service, 'Archive')!.id;
  service.control.addStudioProject({ name: 'Other song', seconds: 1, parentId: folderId });
  async function openOther() {
    await coverWithArchive(page, service);
    await expectSilence(page);
    await rowOf(page, 'Other song').click();
    await expect(prompt(page)).toBeVisible();
  }
  await track(page, 'Drums').mute.click();
  await play(page);
  await openOther();
  await page.touchscreen.tap(5, 700);
  await expectTitle(page, 'Sketch');
  await expect(track(page, 'Drums').mute).toBeChecked();

  await openOther();
  await button(prompt(page), 'Save').click();
  await expectTitle(page, 'Other song');
  await expectEditor(page);
  await expect(track(page, 'Drums').mute).not.toBeChecked();
  expect(heldItem(service, 'Sketch')?.studio?.session).toContain('"mute":true');
  await closeEditor(page);
});

test('a mix saved on another device replaces the remembered one, unless that has been edited', async ({
  page,
  openSecondDevice,
}) => {
  test.slow();
  const tablet = await openSecondDevice('/', Alex);
  await openProject(tablet, 'Sketch');
  async function muteThere(name: string) {
    await track(tablet, name).mute.click();
    await saveButton(tablet).click();
    await expect(saveButton(tablet)).toHaveText('Save');
    await expect(saveButton(tablet)).toBeDisabled();
  }
  async function reopenWithLateAnswer() {
    await closeEditor(page);
    const release = await holdRequests(page, 'studioProjectLoad');
    await openProject(page, 'Sketch');
    return release;
  }

  await muteThere('Drums');
  const answer = await reopenWithLateAnswer();
  await play(page);
  answer();
  await expect(track(page, 'Drums').mute).toBeChecked();
  expect(await shownTime(page), 'where the music is').toBeGreaterThan(0);
  await expect(saveButton(page)).toBeDisabled();

  await muteThere('Bass');
  await button(tablet, 'Settings').click();
  await tablet.getByLabel('Name').fill('Song');
  await button(sheet(tablet, 'Settings'), 'Save').click();
  await expect(tablet.getByRole('heading', { name: 'Song' })).toBeAttached();
  const release = await reopenWithLateAnswer();
  await track(page, 'Vocals').solo.click();
  release();
  await expectTitle(page, 'Song');
  await expect(track(page, 'Vocals').solo).toBeChecked();
});
