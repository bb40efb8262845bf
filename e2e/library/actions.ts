/*
 * Locators and steps that the library tests share, with a look at what the service itself holds.
 */
import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { button, entry } from '../support/steps';

/**
 * The exact match keeps "Demo" from finding "Demos", and the last filter drops rows of screens
 * that lie hidden.
 */
export const row = (page: Page, name: string) =>
  page
    .getByTestId('library-row')
    .filter({ has: page.getByText(name, { exact: true }) })
    .filter({ visible: true });

export const openFolder = (page: Page, name: string) =>
  row(page, name).getByText(name, { exact: true }).click();

export async function chooseInHeader(page: Page, text: string) {
  await button(page, 'More actions').click();
  await entry(page, text).click();
}

export const heldItem = (service: TestService, name: string) =>
  service.control.libraryItems().find((item) => item.name === name);
