import type { Page } from '@playwright/test';
import { reach } from '../messages/chat/conversation';
import type { Hand } from './screens';

/** The nearest to the eye: what lies on top comes last in the page. */
const control = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByRole('tab', { name, exact: true }))
    .or(page.getByText(name, { exact: true }))
    .filter({ visible: true })
    .last();

export const handOn = (page: Page): Hand => ({
  press: (name) => control(page, name).click(),
  async choose(opener, entry) {
    await control(page, opener).click();
    await page.getByRole('dialog').getByText(entry, { exact: true }).click();
  },
  pressInChat: async (name) => (await reach(page, name)).click(),
  write: (field, text) => page.getByRole('textbox', { name: field }).fill(text),
});
