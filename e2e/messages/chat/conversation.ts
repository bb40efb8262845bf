import type { Page } from '@playwright/test';
import { expect } from '../../support/test';

export const WithAnn = { channelId: 'alex-ann' };
export const DemoBand = { channelId: 'demo-band' };

export const pathOf = ({ channelId }: { channelId: string }) => `/messages/${channelId}`;

/** Of the screen in front: covered ones stay in the page. */
export const messageList = (page: Page) => page.getByTestId('message-list').filter({ visible: true });
export const rows = (page: Page) => messageList(page).getByTestId('message-row');
export const row = (page: Page, text: string) => rows(page).filter({ hasText: text });
export const field = (page: Page) => page.getByRole('textbox');
export const menu = (page: Page) => page.getByRole('dialog', { name: 'Message actions' });

export async function send(page: Page, text: string) {
  await field(page).fill(text);
  await page.getByRole('button', { name: 'Send', exact: true }).click();
}

export async function openMenu(page: Page, text: string) {
  await row(page, text).getByTestId('message-content').click({ button: 'right' });
  await expect(menu(page)).toBeVisible();
  return menu(page);
}

export async function choose(page: Page, text: string, entry: string) {
  await (await openMenu(page, text)).getByRole('button', { name: entry }).click();
  await expect(menu(page)).toBeHidden();
}

/** Lets the list lay out and draw what a change calls for. */
export const settle = (page: Page) =>
  page.evaluate(async () => {
    for (let frame = 0; frame < 12; frame++) await new Promise(requestAnimationFrame);
  });

/** Towards the older messages. */
export async function scrollUp(page: Page, distance: number) {
  await messageList(page).evaluate((list, by) => (list.scrollTop += by), distance);
  await settle(page);
}

/** The number in the text of the message that lies in the middle of the list, among those of `addMessages`. */
export const numberInView = (page: Page) =>
  messageList(page).evaluate((list) => {
    const { top, height } = list.getBoundingClientRect();
    const inView = [...list.querySelectorAll('[data-testid="message-row"]')].find(
      (each) => each.getBoundingClientRect().top < top + height / 2,
    );
    return Number(/Message (\d+)/.exec(inView?.textContent ?? '')?.[1]);
  });

export const numbered = (number: number) => `Message ${String(number).padStart(5, '0')}`;

/** Scrolls the band's conversation up until it has a button of that name. */
export async function reach(page: Page, name: RegExp) {
  const card = page.getByRole('button', { name });
  await expect(row(page, 'good ears')).toBeAttached();
  while (!(await card.count())) await scrollUp(page, 400);
  return card;
}
