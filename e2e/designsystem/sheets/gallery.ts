import type { Page } from '@playwright/test';
import { button } from '../../support/steps';
import { expect, test as base } from '../../support/test';

/** Each journey starts on the gallery of a development build. */
export const test = base.extend<{ gallery: void }>({
  gallery: [
    async ({ page, service, openSignedIn }, use) => {
      service.control.configure({ build: { isDevBuild: true } });
      await openSignedIn('/catalogue?story=fixtures-journeys--overlays');
      await expect(page.getByTestId('gallery')).toBeVisible();
      await use();
    },
    { auto: true },
  ],
});

export const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

/** Also works on a button that a sheet covers, as code would that runs meanwhile. */
export const trigger = (page: Page, name: string) => button(page, name).dispatchEvent('click');
