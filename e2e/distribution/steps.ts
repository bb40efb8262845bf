import type { Page } from '@playwright/test';

export const releaseRow = (page: Page, title: string) =>
  page.getByTestId('release-row').filter({ has: page.getByText(title, { exact: true }) });

export const topTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

export const homeTab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) });

export const wizard = (page: Page) => page.frameLocator('iframe[src*="/releases/wizard/"]');

export const pressInWizard = (page: Page, name: string) =>
  wizard(page).getByRole('button', { name, exact: true }).click();

export const chartPoints = (page: Page) =>
  page.getByRole('group', { name: 'Streams and downloads' }).getByRole('button');

/** How many of the showcase's cards have played, such as 1.5 in the middle of the second. */
export const showcaseProgress = (page: Page) =>
  page
    .getByTestId('showcase-progress')
    .evaluateAll((bars) =>
      bars.reduce((sum, bar) => sum + new DOMMatrix(getComputedStyle(bar).transform).a, 0),
    );
