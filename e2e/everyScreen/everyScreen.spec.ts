import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { switchStudioOn } from '../studio/editor';
import { namelessControls } from '../support/controls';
import { Phone, Tablet } from '../support/devices';
import { drawInPhoneFont } from '../support/phoneFont';
import { expect, test } from '../support/test';
import { handOn } from './hand';
import { firstOf, Screens, type Screen } from './screens';
import { expectClearOfSides } from './sideways';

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

const withAddress = (screen: Screen): Screen => (screen.address ? screen : withAddress(screen.way!.from));

async function goTo(page: Page, service: TestService, screen: Screen) {
  if (screen.way) {
    await goTo(page, service, screen.way.from);
    await screen.way.go(handOn(page), service);
  }
  await expectShown(page, screen);
}

async function lookAt(page: Page, { name }: Screen, canTurn: boolean) {
  await drawInPhoneFont(page);
  expect(await namelessControls(await page.context().newCDPSession(page)), 'without a name').toEqual([]);
  await expect(page.locator('img:not([alt])'), 'pictures read out by their address').toHaveCount(0);
  if (canTurn) await expectClearOfSides(page);
  if (!pictures) return;
  await page.waitForTimeout(1500);
  await page.screenshot({ path: `${pictures}/${page.viewportSize()!.width}/${name}.png` });
}

async function prepare(page: Page, { control }: TestService, { needsDevBuild }: Screen) {
  control.addStudioProject({ name: 'Sketch', seconds: 8 });
  if (!needsDevBuild) return;
  control.configure({ build: { isDevBuild: true } });
  await switchStudioOn(page);
}

async function reload(page: Page, screen: Screen) {
  await page.reload();
  await expectShown(page, withAddress(screen));
}

async function goBack(page: Page, screen: Screen, step: () => Promise<unknown> = () => page.goBack()) {
  if (!screen.way || screen.isTab) return;
  await step();
  await expectShown(page, screen, false);
  await expectShown(page, screen.way.from);
}

async function pressHardwareBack(page: Page, screen: Screen) {
  if (!screen.blocksHardwareBack) await goBack(page, screen, () => page.keyboard.press('Escape'));
}

/** A load for each size, since some measures are taken once, at the start. Each tries another way out. */
const Visits = [
  { device: Phone, width: 390, height: 844, canTurn: true, wayOut: 'a reload', leave: reload },
  { device: Phone, width: 320, height: 568, wayOut: 'hardware back', leave: pressHardwareBack },
  { device: Tablet, width: 1280, height: 800, wayOut: "the browser's back", leave: goBack },
];

for (const { device, width, height, canTurn = false, wayOut, leave } of Visits)
  test.describe(`at ${width} × ${height}, controls have names and ${wayOut} finds its place`, () => {
    test.use({ ...device, viewport: { width, height } });

    for (const screen of Screens)
      test(screen.name, async ({ page, service, openSignedIn }) => {
        await prepare(page, service, screen);
        await openSignedIn(firstOf(screen).address, screen.userId);
        await goTo(page, service, screen);
        await lookAt(page, screen, canTurn);
        await leave(page, screen);
        expect(service.control.crashReports().filter(({ unhandled }) => unhandled)).toEqual([]);
      });
  });
