import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { switchStudioOn } from '../studio/editor';
import { namelessControls } from '../support/controls';
import { Tablet } from '../support/devices';
import { drawInPhoneFont } from '../support/phoneFont';
import { expect, test } from '../support/test';
import { Screens, type Screen } from './screens';

// SCREEN_PICTURES names a folder that gets a picture of each screen at each size.
const { SCREEN_PICTURES: pictures } = process.env;

/** In the application or in a page that it embeds. */
async function isShown(page: Page, { sign }: Screen) {
  for (const frame of page.frames()) {
    const found = frame.getByText(sign, { exact: true }).or(frame.getByLabel(sign, { exact: true }));
    // An embedded page may go while it is asked.
    if (
      await found
        .filter({ visible: true })
        .count()
        .catch(() => 0)
    )
      return true;
  }
  return false;
}

const expectShown = (page: Page, screen: Screen, wanted = true) =>
  expect.poll(() => isShown(page, screen), { message: screen.name, timeout: 30_000 }).toBe(wanted);

const firstOf = (screen: Screen): Screen => (screen.way ? firstOf(screen.way.from) : screen);
const withAddress = (screen: Screen): Screen => (screen.address ? screen : withAddress(screen.way!.from));

async function goTo(page: Page, service: TestService, screen: Screen) {
  if (screen.way) {
    await goTo(page, service, screen.way.from);
    await screen.way.go(page, service);
  }
  await expectShown(page, screen);
}

async function lookAt(page: Page, { name }: Screen, width: number, height: number) {
  await page.setViewportSize({ width, height });
  await drawInPhoneFont(page);
  expect(await namelessControls(await page.context().newCDPSession(page)), 'without a name').toEqual([]);
  if (!pictures) return;
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `${pictures}/${width}/${name}.png` });
}

async function prepare(page: Page, { control }: TestService, { needsDevBuild }: Screen) {
  control.addStudioProject({ name: 'Sketch', seconds: 8 });
  if (!needsDevBuild) return;
  control.configure({ build: { isDevBuild: true } });
  await switchStudioOn(page);
}

test.describe('on a phone', () => {
  for (const screen of Screens)
    test(`${screen.name}: its controls have names, and a reload finds its place`, async ({
      page,
      service,
      openSignedIn,
    }) => {
      await prepare(page, service, screen);
      await openSignedIn(firstOf(screen).address, screen.userId);
      await goTo(page, service, screen);
      await lookAt(page, screen, 390, 844);
      await lookAt(page, screen, 320, 568);
      await page.reload();
      await expectShown(page, withAddress(screen));
      expect(service.control.crashReports().filter(({ unhandled }) => unhandled)).toEqual([]);
    });
});

test.describe('on a tablet', () => {
  test.use({ ...Tablet, viewport: { width: 1280, height: 800 } });

  for (const screen of Screens)
    test(`${screen.name}: its controls have names, and the browser's back leaves it`, async ({
      page,
      service,
      openSignedIn,
    }) => {
      await prepare(page, service, screen);
      await openSignedIn(firstOf(screen).address, screen.userId);
      await goTo(page, service, screen);
      await lookAt(page, screen, 1280, 800);
      if (!screen.way || screen.isTab) return;
      await page.goBack();
      await expectShown(page, screen, false);
      await expectShown(page, screen.way.from);
    });
});
