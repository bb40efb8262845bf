/*
 * Locators and short actions for the library and the mastering modal over it. The locators are
 * lazy, so each action finds its element afresh. Opening the comparison goes through a row's menu
 * and ends once a master can be created.
 */
import type { Page } from '@playwright/test';
import { button } from '../support/steps';
import { expect } from '../support/test';

export const choice = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
/**
 * Matches by prefix, so text after the name in the label doesn't matter. The name enters the
 * pattern unescaped.
 */
export const format = (page: Page, name: string) => page.getByRole('radio', { name: new RegExp(`^${name}`) });
export const seekBar = (page: Page) => page.getByRole('slider', { name: 'Playback position' });
export const libraryRow = (page: Page, name: string) =>
  page.getByTestId('library-row').filter({ has: page.getByText(name, { exact: true }) });

/**
 * Accepts "/storage/a.PS2_Medium.wav" and "/storage/a.Original"; the word boundary refuses
 * "/storage/a.Originals".
 */
export const isSample = ({ pathname }: URL) => /^\/storage\/.*\.(Original|PS\d_\w+)\b/.test(pathname);

export async function chooseFromMenu(page: Page, itemName: string, entry: string) {
  await libraryRow(page, itemName).getByRole('button', { name: /^More/ }).click();
  await page
    .getByRole('dialog', { name: 'Actions' })
    .getByRole('button', { name: new RegExp(`^${entry}( New)?$`) })
    .click();
}

/** "Morning" has its preview ready. */
export async function openComparison(page: Page) {
  await chooseFromMenu(page, 'Morning', 'Master preview');
  await expect(button(page, 'Create master')).toBeEnabled({ timeout: 30_000 });
}

/**
 * The share runs from 0 to 1: 0.5 on a bar 300 px wide clicks at 150 px, halfway up.
 */
export async function seekTo(page: Page, share: number) {
  const { width, height } = (await seekBar(page).boundingBox())!;
  await seekBar(page).click({ position: { x: width * share, y: height / 2 } });
}

export const expectModalGone = (page: Page) => expect(page.getByTestId('library-row').first()).toBeVisible();

/** A toast has a "Close" of its own, later in the page. */
export const closeModal = (page: Page) => button(page, 'Close').first().click();

/** Sooner than waiting for them to go. One may go by itself meanwhile. */
export const dismissToasts = (page: Page) =>
  button(page, 'Close').evaluateAll((buttons) => buttons.forEach((each) => (each as HTMLElement).click()));
