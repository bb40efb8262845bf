import type { Page } from '@playwright/test';
import { button, expectTitle } from '../support/steps';
import { expect } from '../support/test';

/** A screen's title, and a text that only its loaded content has. */
export type Destination = readonly [title: string, content: string | RegExp];

export const Shown = {
  Library: ['Library', 'Track 01'],
  Folder: ['Demos', 'Rough Idea'],
  Album: ['First Light', 'Sunrise'],
  Messenger: ['Messenger', 'Ann Sommer'],
  NewMessage: ['New message', 'Aisha Karim'],
  Band: ['Demo Band', /\d comments/],
  Sessions: ['Sessions', 'Thursday mix review'],
  Releases: ['Releases', 'Rough Draft'],
  Trends: ['Releases', /^Top /i],
  Earnings: ['Releases', '$1,284.37'],
  Release: ['Golden Hour', /Streams/],
} as const satisfies Record<string, Destination>;

export async function expectDestination(page: Page, [title, content]: Destination) {
  await expectTitle(page, title);
  await expect(page.getByText(content).filter({ visible: true }).first()).toBeVisible();
}

/** A screen that was opened from outside has the home tabs underneath. */
export async function returnToHomeTabs(page: Page) {
  await expect(async () => {
    if (await button(page, 'Settings').isHidden()) await page.keyboard.press('Escape');
    await button(page, 'Settings').click({ trial: true, timeout: 1000 });
  }).toPass({ timeout: 30_000 });
}
