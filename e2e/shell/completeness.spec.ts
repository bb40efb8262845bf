import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import type * as Sheets from '../../src/designsystem/sheets/BottomSheetKeys';
import type * as Screens from '../../src/foundation/navigation/screenNames';
import { row } from '../library/actions';
import { chooseFromMenu } from '../mastering/steps';
import { button, choose } from '../support/steps';
import { expect, test } from '../support/test';
import { readMounted } from './readMounted';

// The application's files count as CommonJS here, and their names cannot be imported.
const require = createRequire(import.meta.url);
const { BottomSheetKeys } = require('../../src/designsystem/sheets/BottomSheetKeys.ts') as typeof Sheets;
const { ScreenName } = require('../../src/foundation/navigation/screenNames.ts') as typeof Screens;

async function openMiniLibrary(page: Page) {
  await button(page, 'Attach a file').click();
  await button(page.getByRole('dialog'), 'Library').click();
}

/** Each navigator by one of its screens, and the way there. */
const Navigators: [screen: Screens.ScreenName, path: string, open?: (page: Page) => Promise<void>][] = [
  ['MessengerChannelsTab', '/messages'],
  ['MyReleases', '/releases'],
  ['Settings', '/account/settings'],
  ['MiniLibrary', '/messages/demo-band', openMiniLibrary],
  ['MoveToPickerLibraryRoot', '/library', (page) => choose(page, 'Morning', 'Move to...')],
  ['MasterPreviewAB', '/library', (page) => chooseFromMenu(page, 'Morning', 'Master preview')],
  ['ReviseMasterScreen', '/library', (page) => chooseFromMenu(page, 'Morning Master', 'Revise.*')],
  ['LibraryCreateStemsScreen', '/library', (page) => chooseFromMenu(page, 'Track 01', '.*[Ss]tems')],
  ['StudioEditor', '/library', (page) => row(page, 'Sketch').click()],
];

test('every screen name has its screen', async ({ page, service, openSignedIn }) => {
  test.slow();
  const known = new Set<string>();
  const expectToKnow = (screen: string) =>
    expect
      .poll(async () => {
        for (const name of (await readMounted(page)).screenNames) known.add(name);
        return [...known];
      })
      .toContain(screen);
  service.control.addStudioProject({ name: 'Sketch', seconds: 1 });

  await page.goto('/');
  await expectToKnow('SignIn');
  await openSignedIn();
  for (const [screen, path, open] of Navigators) {
    await page.goto(path);
    await open?.(page);
    await expectToKnow(screen);
  }
  // That one only has its area in analytics: the list of releases is `MyReleases`.
  expect(Object.keys(ScreenName).filter((name) => !known.has(name))).toEqual(['ReleasesMusic']);
});

test('each application-wide sheet is mounted once, wherever the user is', async ({ page, openSignedIn }) => {
  // The destination of a move is a screen, so no sheet bears that key.
  const keys = Object.values(BottomSheetKeys).filter((key) => key !== BottomSheetKeys.MOVE_TO_FOLDER);
  const expectEachOnce = () =>
    expect.poll(async () => (await readMounted(page)).sheetKeys.toSorted()).toEqual(keys.toSorted());

  await openSignedIn('/messages/demo-band');
  await expect(button(page, 'Attach a file')).toBeVisible();
  await expectEachOnce();
  await button(page, 'Back').click();
  for (const name of ['Messages', 'Sessions', 'Releases', 'Earnings'])
    await page.getByRole('tab', { name }).click();
  await expect(page.getByText('$1,284.37').first()).toBeVisible();
  await expectEachOnce();
});
