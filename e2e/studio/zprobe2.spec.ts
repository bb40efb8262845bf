import { tapPush } from '../foundation/support';
import { button, sheet, holdRequests, pressTwice, sent } from '../library/actions';
import { rowOf } from '../player/player';
import { expectSilence } from '../support/ear';
import { expect, test } from '../support/test';
import {
  expectEditor,
  expectLibrary,
  openStudioHome,
  openProject,
  coverWithArchive,
  play,
  track,
  prompt,
  timeline,
  drag,
  tapRuler,
} from './editor';
test.use({ contextOptions: { reducedMotion: 'no-preference' } });
test.afterEach(({ service }) =>
  console.log(test.info().title, JSON.stringify(service.control.crashReports()).slice(0, 300)),
);
test('quick', async ({ page, service, openSignedIn }) => {
  test.setTimeout(120000);
  service.control.addStudioProject({ name: 'Sketch', seconds: 20 });
  await openSignedIn();
  await rowOf(page, 'Sketch').dblclick();
  await expectEditor(page);
  await pressTwice(button(page, 'Play'));
  await page.waitForTimeout(300);
  await pressTwice(button(page, 'Lyrics'));
  await page.waitForTimeout(600);
  if (await sheet(page, 'Lyrics').isVisible()) await pressTwice(button(sheet(page, 'Lyrics'), 'Close'));
  await expect(sheet(page, 'Lyrics')).toBeHidden();
  await drag(timeline(page), -100, { flings: true });
  await tapRuler(page, 40);
  await pressTwice(button(page, 'Save'));
  await expect(button(page, 'Save')).toBeDisabled();
  await page.waitForTimeout(800);
  console.log('saves', sent(service, 'SaveStudioEditorScreenSession').length);
  await track(page, 'Bass').mute.click();
  await pressTwice(button(page, 'Close'));
  await expect(prompt(page)).toHaveCount(1);
  await coverWithArchive(page, service);
  await expect(prompt(page)).toBeHidden();
  await expectSilence(page);
  await page.goBack();
  await expect(track(page, 'Bass').mute).toBeChecked();
  await button(page, 'Settings').click();
  await coverWithArchive(page, service);
  await page.keyboard.press('Escape');
  await expect(sheet(page, 'Settings')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(prompt(page)).toBeVisible();
  await pressTwice(button(prompt(page), "Don't save"));
  await expectLibrary(page);
  await openProject(page, 'Sketch');
  await pressTwice(button(page, 'Close'));
  await expectLibrary(page);
  await openProject(page, 'Sketch');
  await track(page, 'Bass').mute.click();
  await page.context().setOffline(true);
  await button(page, 'Close').click();
  await button(prompt(page), 'Save').click();
  await expect(page.getByText('Oops! Something went wrong')).toBeVisible({ timeout: 40000 });
  await page.context().setOffline(false);
  await expect(track(page, 'Bass').mute).toBeChecked();
});
test('job back', async ({ page, service, openSignedIn }) => {
  service.control.configure({ pace: 0, build: { isDevBuild: true, isLocalBuild: true } });
  await openStudioHome(page, openSignedIn);
  service.control.planStudioJob({ outcome: 'Endless' });
  service.control.planStudioJob({ outcome: 'Endless' });
  await page.getByLabel('Description').fill('a song');
  await button(page, 'Create').click();
  await expect(page.getByText('Processing...')).toBeVisible();
  await page.goBack();
  await expect(page.getByLabel('Description')).toBeVisible();
  await button(page, 'Create').click();
  await pressTwice(button(page, 'Cancel'));
  await expect(page.getByLabel('Description')).toBeVisible();
  await page.getByLabel('Description').fill('still here');
  await pressTwice(button(page, 'Close'));
  await expectLibrary(page);
});
