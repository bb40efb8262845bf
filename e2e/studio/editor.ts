import type { Locator, Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { tapPush } from '../foundation/support';
import { heldItem } from '../library/actions';
import { rowOf } from '../player/player';
import { button, entry, expectTitle } from '../support/steps';
import { expect } from '../support/test';

export const PixelsPerSecond = 32;
const DragSteps = 10;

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

/**
 * Moves at 1,000 px a second, and holds still before it lets go unless it `flings`.
 * The events carry their own times, so that the speed is the same on a busy machine.
 */
export async function drag(element: Locator, pixels: number, { from = 0.9, flings = false } = {}) {
  const page = element.page();
  const { x, y, width, height } = (await element.boundingBox())!;
  const input = await page.context().newCDPSession(page);
  const start = Date.now();
  const send = (type: 'mousePressed' | 'mouseMoved' | 'mouseReleased', offset: number, pauseMs = 0) =>
    input.send('Input.dispatchMouseEvent', {
      type,
      button: 'left',
      buttons: type === 'mouseReleased' ? 0 : 1,
      x: x + width * from + offset,
      y: y + height / 2,
      timestamp: (start + Math.abs(offset) + pauseMs) / 1000,
    });
  await send('mousePressed', 0);
  for (let step = 1; step <= DragSteps; step++) await send('mouseMoved', (pixels * step) / DragSteps);
  if (!flings) await send('mouseMoved', pixels, 200);
  await send('mouseReleased', pixels, flings ? 0 : 200);
  await input.detach();
}

/** The library's add menu offers the studio only in a development build, once its flag is switched on. */
export const switchStudioOn = (page: Page) =>
  page.addInitScript(() =>
    localStorage.setItem(
      'OverriddenFeatureFlags',
      JSON.stringify([{ name: 'E_StudioAI', overriddenValue: true }]),
    ),
  );

export async function openStudioHome(page: Page, openSignedIn: () => Promise<void>) {
  await switchStudioOn(page);
  await openSignedIn();
  await button(page, 'Add').click();
  await entry(page, 'Studio AI').click();
  await expect(page.getByText('What song do you have in mind?')).toBeVisible();
}

export const isStem = ({ pathname }: URL) => /^\/storage\/.*\.(vocals|drums|bass|other)\.wav$/.test(pathname);

export const expectLibrary = (page: Page) =>
  expect(page.getByTestId('library-row').filter({ visible: true }).first()).toBeVisible();

export async function closeEditor(page: Page) {
  await button(page, 'Close').first().click();
  await expectLibrary(page);
}

/** A tapped notification lays a folder over the studio. */
export async function coverWithArchive(page: Page, service: TestService) {
  const folderId = heldItem(service, 'Archive')!.id;
  await tapPush(page, service, { kind: 'MasterReady', payload: { folderId } });
  await expectTitle(page, 'Archive');
}
