import type { Locator, Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { expect } from './test';

export const button = (area: Page | Locator, name: string | RegExp) =>
  area.getByRole('button', { name, exact: true });

/** The screens beneath stay in the page, hidden. */
export const shownText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name });

export const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });

export const entry = (page: Page, text: string) =>
  sheet(page, 'Actions')
    .getByRole('button')
    .filter({ has: page.getByText(text, { exact: true }) });

export const openMenu = (page: Page, name: string) => button(page, `More actions for ${name}`).click();

export async function choose(page: Page, name: string, text: string) {
  await openMenu(page, name);
  await entry(page, text).click();
}

export const confirm = (page: Page, text: string) => button(sheet(page, 'Confirm'), text).click();

/** Within one frame, before the button can show that it is busy. */
export async function pressTwice(target: Locator) {
  await expect(target).toBeEnabled();
  await target.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
}

export const toast = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });

/** For a journey that presses a toast: a busy machine may need longer than its three seconds. */
export const keepToasts = (page: Page) =>
  page.addInitScript(() => {
    const wait = setTimeout;
    const longer = (run: () => void, ms?: number, ...values: unknown[]) =>
      wait(run, ms === 3000 ? 60_000 : ms, ...values);
    Object.assign(window, { setTimeout: longer });
  });

/** They lie over the header, and may have gone by themselves already. */
export const closeToasts = (page: Page) =>
  button(page.getByRole('alert'), 'Close').evaluateAll((all: HTMLElement[]) =>
    all.forEach((close) => close.click()),
  );

/** Keeps the requests of an operation from reaching the service until what it gives is called. */
export async function holdRequests(page: Page, name: string) {
  let release!: () => void;
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/*', async (route) => {
    if (route.request().postData()?.includes(`"operationName":"${name}"`)) await released;
    await route.continue();
  });
  return release;
}

export const expectTitle = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name, exact: true })).toBeVisible();

export const sent = (service: TestService, name: string) =>
  service.control.requests({ name }).map(({ variables }) => variables);

export const topOf = async (target: Locator) => (await target.boundingBox())?.y;
