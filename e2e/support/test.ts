import { join } from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';
import { Alex } from '../../service/src/features/identity/accounts';
import { startTestService, type TestService } from '../../service/src/testing';
import { installEar } from './ear';
import { pressWithFinger } from './touch';

export { Alex, Robin } from '../../service/src/features/identity/accounts';
export { Ann, Ben, Cleo, Dan } from '../../service/src/features/members/people';
export { expect };

type Fixtures = {
  service: TestService;
  /** Opens the application as a user who signed in earlier. */
  openSignedIn(path?: string, userId?: string): Promise<void>;
  /** The same in another browser, with a network of its own: for another member, or the same one twice. */
  openSecondDevice(path: string, userId: string): Promise<Page>;
  /** What the page threw and nobody caught. A journey that expects something here takes it out. */
  pageErrors: string[];
};

async function open(page: Page, service: TestService, path = '/', userId = Alex) {
  const issued = service.control.issueTokens({ userId });
  const record = {
    token: issued.access_token,
    refreshToken: issued.refresh_token,
    expiresIn: issued.expires_in,
  };
  // Once only: a reload must find what the application left, also when that is nothing.
  await page.addInitScript(
    ({ tokens, boundTo }) => {
      if (
        window !== top ||
        !location.protocol.startsWith('http') ||
        sessionStorage.getItem(tokens.refreshToken)
      )
        return;
      sessionStorage.setItem(tokens.refreshToken, 'planted');
      sessionStorage.setItem('v2-authTokensOnly', JSON.stringify(tokens));
      sessionStorage.setItem('Push_UserId', boundTo);
    },
    { tokens: record, boundTo: userId },
  );
  await page.goto(path);
}

export const test = base.extend<Fixtures>({
  async service({}, use) {
    const service = await startTestService(join(import.meta.dirname, '../../dist'));
    await use(service);
    await service.close();
  },
  baseURL: ({ service }, use) => use(service.url),
  async page({ page, hasTouch }, use) {
    await installEar(page);
    const release = hasTouch ? pressWithFinger(page) : undefined;
    await use(page);
    release?.();
  },
  pageErrors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.stack || error.message));
      await use(errors);
      expect(errors, 'uncaught errors in the page').toEqual([]);
    },
    { auto: true },
  ],
  openSignedIn: ({ page, service }, use) => use((path, userId) => open(page, service, path, userId)),
  async openSecondDevice({ browser, service, pageErrors, viewport, userAgent, hasTouch, isMobile }, use) {
    const context = await browser.newContext({
      baseURL: service.url,
      viewport,
      userAgent,
      hasTouch,
      isMobile,
    });
    await use(async (path, userId) => {
      const page = await context.newPage();
      page.on('pageerror', (error) => pageErrors.push(error.stack || error.message));
      await open(page, service, path, userId);
      return page;
    });
    await context.close();
  },
});
