import type { Page } from '@playwright/test';
import type { Push } from '../../service/src/features/push';
import type { TestService } from '../../service/src/testing';
import { Alex, expect } from '../support/test';

export async function tapPush(page: Page, service: TestService, push: Omit<Push, 'userId'>) {
  await expect.poll(() => service.control.pushDevices({ userId: Alex })).toBe(1);
  service.control.sendPush({ userId: Alex, body: 'Something is ready', ...push });
  await page.getByRole('button', { name: 'Something is ready' }).click();
}

/** Throws in the page where nobody catches it, and takes that off the page's errors again. */
export async function crash(page: Page, pageErrors: string[], message: string) {
  await page.evaluate((text) => {
    // Not from a timer: a clock that a journey has installed would catch it.
    queueMicrotask(() => {
      throw new Error(text);
    });
  }, message);
  await expect.poll(() => pageErrors.length).toBe(1);
  pageErrors.pop();
}
