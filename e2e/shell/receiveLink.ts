import type { Page } from '@playwright/test';
import { button } from '../support/steps';
import { expect } from '../support/test';

/** Runs in the page, before the navigation starts to listen. */
export const divertHistory = () =>
  addEventListener('popstate', () => {
    const address = sessionStorage.getItem('arrivingLink');
    sessionStorage.removeItem('arrivingLink');
    if (address) history.replaceState(history.state, '', address);
  });

/**
 * A browser hands no link to a running page. But a step forward to an address that the navigation hasn't seen
 * takes the road that a link takes on a phone.
 */
export async function receiveLink(page: Page, address: string) {
  await button(page, 'Settings').click();
  await expect(page).toHaveURL('/account/settings');
  await page.goBack();
  await expect(button(page, 'Close')).toBeHidden();
  await stepForwardTo(page, address);
}

/** For a page that has just gone a step back. */
export const stepForwardTo = (page: Page, address: string) =>
  page.evaluate((to) => {
    sessionStorage.setItem('arrivingLink', to);
    history.forward();
  }, address);
