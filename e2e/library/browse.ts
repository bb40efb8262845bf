import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { expect } from '../support/test';

export const list = (page: Page) => page.getByTestId('library-list').filter({ visible: true });

export const searchField = (page: Page) => page.getByRole('searchbox');

export const goBack = (page: Page) => page.getByRole('button', { name: 'Back', exact: true }).click();

export const refresh = (page: Page) => page.getByRole('button', { name: 'Refresh' }).press('Enter');

/** The names from top to bottom, which is not the order of recycled cells in the page. */
export const namesInPage = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('[data-testid="library-row"]')]
      .filter((row) => row.checkVisibility())
      .map((row) => ({
        top: row.getBoundingClientRect().top,
        name: (row as HTMLElement).innerText.split('\n')[0]!,
      }))
      .sort((a, b) => a.top - b.top)
      .map(({ name }) => name),
  );

export const expectRows = (page: Page, names: string[]) =>
  expect.poll(() => namesInPage(page)).toEqual(names);

export const expectFirstRows = (page: Page, names: string[]) =>
  expect.poll(async () => (await namesInPage(page)).slice(0, names.length)).toEqual(names);

export const scrollBy = (page: Page, pixels: number) =>
  list(page).evaluate(async (scroller, top) => {
    scroller.scrollTop += top;
    await new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
  }, pixels);

/** One timer reads where a scroll has ended, a second one settles the rows there. Gives what runs the next one. */
export async function holdEndOfScroll(page: Page) {
  const timers = await list(page).evaluateHandle((scroller) => {
    const { setTimeout, clearTimeout } = window;
    const held = new Map<unknown, () => void>();
    function hold(run: () => void) {
      const id = {};
      held.set(id, run);
      return id;
    }
    function holding(work: () => void) {
      Object.assign(window, { setTimeout: hold });
      work();
      Object.assign(window, { setTimeout });
    }
    window.clearTimeout = (id) => (held.delete(id) ? undefined : clearTimeout(id));
    holding(() => scroller.dispatchEvent(new Event('scroll')));
    return () => {
      const [id, run] = [...held][0] ?? [];
      held.delete(id);
      if (run) holding(run);
    };
  });
  return () =>
    timers.evaluate(async (next) => {
      next();
      await new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
    });
}

export const scrollPosition = (page: Page) => list(page).evaluate((scroller) => scroller.scrollTop);

/** Scrolls down, page by page, until that row is drawn. */
export async function scrollDownTo(page: Page, name: string, step = 600) {
  await expect
    .poll(async () => (await scrollBy(page, step), namesInPage(page)), { intervals: [0], timeout: 50_000 })
    .toContain(name);
}

export async function applyFilters(page: Page, ...choices: string[]) {
  await page.getByRole('button', { name: 'Sort and filter' }).click();
  const sheet = page.getByRole('dialog', { name: 'Sort and filter' });
  for (const choice of choices) await sheet.getByText(choice, { exact: true }).click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(sheet).toBeHidden();
}

/** An event sent before that would be lost. */
export const untilListsListen = (service: TestService) =>
  expect.poll(() => service.control.received().subscriptions).toContain('libraryUpdate');
