/*
 * Locates the visible channel rows of the conversation list, checks their marks and order, and
 * presses the actions behind them. `row` narrows `rows` to one exact title, and `mark` and
 * `swipeAndPress` start from that row.
 */
import type { Page } from '@playwright/test';
import { button } from '../../support/steps';
import { expect } from '../../support/test';

export const rows = (page: Page) => page.getByTestId('channel-row').filter({ visible: true });

export const row = (page: Page, title: string) =>
  rows(page).filter({ has: page.getByText(title, { exact: true }) });

export const mark = (page: Page, title: string, name: 'Unread' | 'Muted' | 'Hidden') =>
  row(page, title).getByRole('img', { name });

export const badge = (page: Page, count: number | string) =>
  page.getByRole('tab', { name: `Messages, ${count} unread` });

/** From top to bottom, which is not the order of recycled cells in the page. */
const titles = (page: Page) =>
  rows(page).evaluateAll((all: HTMLElement[]) =>
    all
      .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
      .map((each) => each.querySelector('[role="button"] > :nth-child(2) > :first-child')?.textContent),
  );

/**
 * Compares only as many rows as are expected, so whatever follows them is ignored.
 */
export const expectFirstRows = (page: Page, expected: string[]) =>
  expect.poll(async () => (await titles(page)).slice(0, expected.length)).toEqual(expected);

/**
 * The hover scrolls the row into view before its box is read. In a row at x 0 that is 400 wide,
 * the drag runs from 370 to 200, with intermediate moves so that the page sees a gesture.
 */
export async function swipeAndPress(page: Page, title: string, action: string) {
  await row(page, title).hover();
  const { x, y, width } = (await row(page, title).boundingBox())!;
  await page.mouse.move(x + width - 30, y + 32);
  await page.mouse.down();
  await page.mouse.move(x + width - 200, y + 32, { steps: 10 });
  await page.mouse.up();
  await button(row(page, title), action).click();
}
