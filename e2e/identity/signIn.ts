import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { Alex } from '../support/test';

/** Presses one of the two buttons, and gives the identity provider's window. */
export async function openSignInPage(page: Page, button: 'Log in' | 'Sign up' = 'Log in') {
  // Until the button shows, a window that opens may still be the logout page.
  await page.getByRole('button', { name: button }).waitFor();
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: button }).click();
  return popup;
}

export async function continueAs(page: Page, name: string, button?: 'Log in' | 'Sign up') {
  await (await openSignInPage(page, button)).getByRole('button', { name: `Continue as ${name}` }).click();
}

/** Makes the token due, and fires no timer. */
export const letTwoHoursPass = (page: Page) =>
  page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 2 * 3600_000;
  });

/** Two hours later the socket comes back, and finds the token due and its renewal refused. */
export async function endSessionFromOutside(page: Page, { control }: TestService, userId = Alex) {
  control.revokeSessions({ userId });
  await letTwoHoursPass(page);
  control.dropSockets();
}
