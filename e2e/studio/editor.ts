import type { Locator, Page } from '@playwright/test';
import { button, entry } from '../library/actions';
import { rowOf } from '../player/player';
import { expect } from '../support/test';

export const PixelsPerSecond = 32;

export const transport = (page: Page) => page.getByRole('toolbar');
export const timeline = (page: Page) => page.getByRole('slider', { name: 'Timeline' });
export const prompt = (page: Page) => page.getByRole('dialog', { name: 'Save project' });

export function track(page: Page, name: string) {
  const header = page.getByRole('group', { name });
  return {
    mute: header.getByRole('switch', { name: 'Mute' }),
    solo: header.getByRole('switch', { name: 'Solo' }),
    gain: header.getByRole('slider', { name: 'Track gain' }),
  };
}

export const expectEditor = (page: Page) => expect(timeline(page)).toBeVisible({ timeout: 60_000 });

export async function openProject(page: Page, name: string) {
  await rowOf(page, name).click();
  await expectEditor(page);
}

export async function play(page: Page) {
  await button(transport(page), 'Play').click();
  const start = await shownTime(page);
  await expect.poll(() => shownTime(page), { intervals: [50] }).not.toBe(start);
}

export const shownTime = async (page: Page) => Number(await page.getByLabel('Current time').inputValue());

export const tapRuler = (page: Page, x: number) => timeline(page).click({ position: { x, y: 30 } });

/** From the left edge of the timeline. */
export const xOf = async (page: Page, element: Locator) =>
  (await element.boundingBox())!.x - (await timeline(page).boundingBox())!.x;

/** Holds still before it lets go unless it `flings`. */
export async function drag(element: Locator, pixels: number, { from = 0.9, flings = false } = {}) {
  const page = element.page();
  const { x, y, width, height } = (await element.boundingBox())!;
  const moveTo = (offset: number, steps = 1) =>
    page.mouse.move(x + width * from + offset, y + height / 2, { steps });
  await moveTo(0);
  await page.mouse.down();
  await moveTo(pixels, 12);
  if (!flings) {
    await page.waitForTimeout(150);
    await moveTo(pixels);
  }
  await page.mouse.up();
}

/** The library's add menu offers the studio only in a development build, once its flag is switched on. */
export async function openStudioHome(page: Page, openSignedIn: () => Promise<void>) {
  await page.addInitScript(() =>
    localStorage.setItem(
      'OverriddenFeatureFlags',
      JSON.stringify([{ name: 'E_StudioAI', overriddenValue: true }]),
    ),
  );
  await openSignedIn();
  await button(page, 'Add').click();
  await entry(page, 'Studio AI').click();
  await expect(page.getByText('What song do you have in mind?')).toBeVisible();
}

export const isStem = ({ pathname }: URL) => /^\/storage\/.*\.(vocals|drums|bass|other)\.wav$/.test(pathname);

export const expectLibrary = (page: Page) => expect(page.getByTestId('library-row').first()).toBeVisible();

export async function closeEditor(page: Page) {
  await button(page, 'Close').first().click();
  await expectLibrary(page);
}
