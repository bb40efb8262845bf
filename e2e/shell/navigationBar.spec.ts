import type { Page } from '@playwright/test';
import { NewMessage } from '../messages/network/people';
import { button, entry } from '../support/steps';
import { expect, test } from '../support/test';

const BarHeight = 48;
// Low enough for the shortest of the lists to reach beneath the bar.
test.use({ viewport: { width: 390, height: 420 } });

/** The name of the row there, if any. */
const beneathTheBar = (page: Page) =>
  page.evaluate(
    (height) =>
      document.elementFromPoint(innerWidth / 2, innerHeight - height / 2)?.closest('[role=button]')
        ?.textContent,
    BarHeight,
  );

const Lists: [string, string, (page: Page) => Promise<unknown>][] = [
  ['the network', NewMessage, (page) => button(page, /^Browse TAVRO Network/).click()],
  ['the phone’s contacts', NewMessage, (page) => button(page, /^Invite from my contact list/).click()],
  [
    'the mini library',
    '/messages/demo-band',
    async (page) => {
      await button(page, 'Attach a file').click();
      await entry(page, 'Library').click();
    },
  ],
];

for (const [name, address, open] of Lists)
  test(`the last row of ${name} can be scrolled out from beneath the system's buttons`, async ({
    page,
    openSignedIn,
  }) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { bottom: BarHeight } });
    await openSignedIn(address);
    await open(page);
    await expect.poll(() => beneathTheBar(page)).toBeTruthy();
    await page.mouse.move(195, 300);
    await expect(async () => {
      await page.mouse.wheel(0, 10_000);
      expect(await beneathTheBar(page)).toBeUndefined();
    }).toPass({ timeout: 15_000 });
  });
