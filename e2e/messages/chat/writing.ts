/*
 * Holds the steps that tests of writing share: attaching a file or a track, opening a track and
 * moving to another channel. They go through the same buttons as a user, while the last message is
 * read from the service, so a test can compare what was stored with what is shown.
 */
import type { Page } from '@playwright/test';
import type { TestService } from '../../../service/src/testing';
import { button } from '../../support/steps';
import { expect } from '../../support/test';

export const Band = 'demo-band';

export const waitingItem = (page: Page, name: string) =>
  page.getByRole('list', { name: 'Files to send' }).getByRole('listitem').filter({ hasText: name });

/**
 * The channel must hold a message: for an empty list this gives undefined, whatever the type says.
 */
export const lastMessage = (service: TestService, channelId = Band) =>
  service.control.chatMessages({ channelId }).at(-1)!;

export async function attachFile(page: Page, path: string) {
  // Not awaited here, because the chooser opens only through the clicks below. Waiting at this
  // point would never get to them.
  const picker = page.waitForEvent('filechooser');
  await button(page, 'Attach a file').click();
  await button(page, 'Upload file').click();
  await (await picker).setFiles(path);
  await expect(button(page, 'Upload file')).toBeHidden();
}

export async function attachTrack(page: Page, name: string) {
  await button(page, 'Attach a file').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Library' }).click();
  await page.getByTestId('library-row').filter({ hasText: name, visible: true }).click();
  await expect(waitingItem(page, name)).toBeVisible();
}

export async function openTrack(page: Page, name: string) {
  await page.getByTestId('audio-card').getByText(name, { exact: true }).click();
  await expect(page.getByRole('heading', { name })).toBeVisible();
}

/** Opens another channel on top of what is shown. */
export async function openByPush(page: Page, service: TestService, channelId: string) {
  service.control.postMessage({ channelId, text: 'Got a minute?' });
  await page.getByRole('button', { name: /Got a minute/ }).click();
}
