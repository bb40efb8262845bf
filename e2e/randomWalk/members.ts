import type { Page } from '@playwright/test';
import type { Push } from '../../service/src/features/push';
import type { TestService } from '../../service/src/testing';
import { continueAs, endSessionFromOutside } from '../identity/signIn';
import { expectSilence } from '../support/ear';
import { expectNoLeftovers } from '../support/leftovers';
import { button } from '../support/steps';
import { Alex, expect, Robin } from '../support/test';

/** Nothing that a walk could have sent to the other member counts as `own`. */
const Members = [
  {
    userId: Alex,
    name: 'Alex Rivers',
    own: /Track \d\d|Night Drive|First Light|Golden Hour|Rehearsal|\$1,284/,
  },
  { userId: Robin, name: 'Robin Hale', own: /Upload your own track/ },
];

/** Two members who take turns on one device. */
export function createMembers(page: Page, service: TestService) {
  let turn = 0;
  let isSigningIn = false;
  const member = () => Members[turn % Members.length]!;
  /** Perhaps beneath another screen. */
  const libraryTab = () => page.getByRole('tab', { name: 'Library', includeHidden: true }).first();
  page.on('popup', (popup) => void (isSigningIn || popup.close().catch(() => {})));

  /** Without a network it doesn't come. */
  async function tapPush({ kind, payload }: Pick<Push, 'kind' | 'payload'>) {
    const { userId } = member();
    // The places are Alex's.
    service.control.sendPush({
      userId,
      kind,
      payload: userId === Alex ? payload : {},
      body: 'Something is ready',
    });
    await button(page, /Something is ready/)
      .first()
      .click({ timeout: 1000 })
      .catch(() => {});
  }

  return {
    tapPush,
    async logOut(goHome: () => Promise<void>) {
      // The screen of the last press may still be on its way, and open over the settings.
      await expect(async () => {
        await goHome();
        // Toasts and banners lie over the header.
        await button(page, 'Settings').dispatchEvent('click');
        await button(page, 'Log out').click();
      }).toPass({ timeout: 100_000 });
    },
    /** Wherever the member is, and whatever is running. */
    async endSession() {
      let attempt = 0;
      await expect(async () => {
        await endSessionFromOutside(page, service, member().userId);
        // Until the library has been seen there is no socket, and nothing asks for a token. The tab goes with the session.
        if (attempt++)
          await libraryTab()
            .dispatchEvent('click', undefined, { timeout: 1000 })
            .catch(() => {});
        await expect(button(page, 'Log in')).toBeVisible({ timeout: 3000 });
      }).toPass({ timeout: 60_000 });
      // What stands for an alert of the system says nothing of the member, and stays as that would.
      await button(page.locator('dialog[role=alertdialog]'), 'OK').evaluateAll((all: HTMLElement[]) =>
        all.forEach((each) => each.click()),
      );
    },
    async signInNext() {
      const former = member();
      const traces = new RegExp(`${former.name}|${former.userId}|${former.own.source}`);
      await button(page, 'Log in').click({ trial: true });
      await expectSilence(page);
      await expectNoLeftovers(page, traces);

      turn++;
      isSigningIn = true;
      await continueAs(page, member().name);
      // The tabs open where they were left, and over an empty list of releases the showcase covers them.
      await page.getByRole('tab', { name: 'Sessions', includeHidden: true }).waitFor({ state: 'attached' });
      isSigningIn = false;
      await expect(page.locator('body')).not.toContainText(former.own);
      await expect(page.locator('[role$=dialog]').filter({ visible: true })).toHaveCount(0);
    },
  };
}
