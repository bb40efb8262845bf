import type { Page } from '@playwright/test';
import type { TestService } from '../../service/src/testing';
import { button } from '../support/steps';
import { Alex, expect } from '../support/test';

export const subscription = (status: string, code: string, more: object = {}) =>
  ({
    serviceOffer: 'Studio',
    status,
    permissions: { canManage: false },
    current: { code, billingCommitment: 'Monthly' },
    ...more,
  }) as Parameters<TestService['control']['setSubscriptions']>[0]['subscriptions'][number];

export const makeIneligible = ({ control }: TestService) =>
  control.setSubscriptions({ userId: Alex, subscriptions: [subscription('Overdue', 'studio-pro')] });

export async function mailedLink({ control }: TestService, userId = Alex) {
  await control.actAs({ userId, query: 'mutation { requestUserAccountDeletion { isEligible } }' });
  return control.mails({})[0]!.link!.url;
}

export async function expectNothingLeft(page: Page, { control }: TestService) {
  await expect(button(page, 'Log in')).toBeVisible();
  const stored = await page.evaluate(() =>
    JSON.stringify([Object.entries(localStorage), Object.entries(sessionStorage)]),
  );
  expect(stored).not.toMatch(/Last_Open_Screen|authTokens|Alex Rivers|Push_UserId/);
  await expect.poll(() => control.pushDevices({ userId: Alex })).toBe(0);
}
