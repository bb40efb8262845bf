import type { Page } from '@playwright/test';
import { expectToHear } from '../support/ear';
import { button } from '../support/steps';
import { expect } from '../support/test';

export const trackName = (trackNumber: number) => `Track ${String(trackNumber).padStart(2, '0')}`;

export const rowOf = (page: Page, name: string) =>
  page.getByTestId('library-row').getByText(name, { exact: true }).filter({ visible: true });

export const miniPlayer = (page: Page) => page.getByTestId('mini-player').filter({ visible: true });

export const fullPlayer = (page: Page) => page.getByRole('dialog', { name: 'Player' });

/** The track sounds, and the controls say so. */
export async function expectPlaying(page: Page, trackNumber: number, area = miniPlayer(page)) {
  await expectToHear(page, trackNumber);
  await expect(area.getByText(trackName(trackNumber))).toBeVisible();
  await expect(button(area, 'Pause')).toBeVisible();
}

export async function playTrack(page: Page, trackNumber: number) {
  await rowOf(page, trackName(trackNumber)).click();
  await expectPlaying(page, trackNumber);
}

export async function openFullPlayer(page: Page) {
  await page.getByRole('button', { name: /^Open player/ }).click();
  await expect(fullPlayer(page)).toBeVisible();
  return fullPlayer(page);
}

export async function touchWaveformAt(page: Page, share: number) {
  const slider = fullPlayer(page).getByRole('slider');
  const { width, height } = (await slider.boundingBox())!;
  await slider.click({ position: { x: width * share, y: height / 2 } });
}

/** In seconds, as the full-screen player shows it. */
export async function shownPosition(page: Page) {
  const [minutes, seconds] = (await page.getByTestId('playbackPosition-label').innerText()).split(':');
  return Number(minutes) * 60 + Number(seconds);
}

declare const mediaKeys: Record<string, (details: object) => void>;

/** Media keys don't reach a page without a window, so this calls what the page has registered for them. */
export async function installMediaKeys(page: Page) {
  await page.addInitScript(() => {
    const handlers: Record<string, unknown> = {};
    Object.assign(window, { mediaKeys: handlers });
    navigator.mediaSession.setActionHandler = (action, handler) => void (handlers[action] = handler);
  });
  return (action: MediaSessionAction, details = {}) =>
    page.evaluate(([name, values]) => mediaKeys[name]!(values), [action, details] as const);
}
