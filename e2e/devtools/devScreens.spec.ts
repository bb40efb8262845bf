/*
 * Checks that developer screens stay out of a release build and that they work in a development
 * build. The release test walks through the addresses and watches the requested scripts, while the
 * nested group switches the build before each page opens and then uses the screens as a person
 * would. Results are read from the page, the clipboard, session storage and the service's control.
 * The asset test is one long sequence in which each step starts from the cache the previous one
 * left.
 */
import { button } from '../support/steps';
import { expect, test } from '../support/test';

test('no address reaches a developer screen in a release build', async ({ page, openSignedIn }) => {
  const scripts: string[] = [];
  // Listening starts before sign-in, so scripts loaded at startup count as well as those loaded by
  // the visits.
  page.on('request', (request) => scripts.push(request.url()));
  await openSignedIn();
  for (const path of [
    '/feature-flags',
    '/change-env',
    '/local-storage',
    '/who-am-i',
    '/bugsnag',
    '/asset-manager',
  ]) {
    await page.goto(path);
    // Waiting for the home content lets each address finish loading before the next one replaces
    // it; otherwise a late script could go unnoticed.
    await expect(page.getByText('Track 01')).toBeVisible();
  }
  expect(scripts.filter((url) => url.includes('devScreens'))).toEqual([]);
});

test.describe('a development build', () => {
  test.beforeEach(({ service }) => void service.control.configure({ build: { isDevBuild: true } }));

  test('closes the settings before it opens the catalogue', async ({ page, openSignedIn }) => {
    await openSignedIn();
    await button(page, 'Settings').click();
    await button(page, 'Catalogue').click();
    await expect(page).toHaveURL(/\/catalogue/);
    await button(page, 'Close').click();
    await expect(page.getByText('Track 01')).toBeVisible();
  });

  test('signs out to change the environment', async ({ page, openSignedIn }) => {
    await openSignedIn('/account/settings');
    await button(page, 'Change env').click();
    await expect(page.getByText('Current environment: development')).toBeVisible();
    await page.getByText('Partner').first().click();
    await button(page, 'Apply').click();
    await expect(button(page, 'partner')).toBeVisible();
  });

  test('shows, copies and resets what it holds', async ({ page, context, openSignedIn }) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    await openSignedIn('/who-am-i');
    await page.getByTestId('Tavro user id-copy').click();
    await expect(page.getByText('Copied to clipboard')).toBeVisible();
    expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('alex-rivers');
    // Plain JSON.stringify turns a Map into "{}", so this result shows that the running page
    // serialises Maps as lists of entries.
    expect(await page.evaluate(() => JSON.stringify(new Map([['a', 1]])))).toBe('[["a",1]]');

    await button(page, 'Back').click();
    await button(page, 'Local storage').click();
    await expect(page.getByText('"HasUserPromptedForPushNotification": "true"')).toBeVisible();
    await button(page, 'Reset').click();
    await expect(page.getByText('"HasUserPromptedForPushNotification": null')).toBeVisible();
  });

  test('raises each kind of failure', async ({ page, service, openSignedIn, pageErrors }) => {
    // A function rather than a value, so that each poll reads the reports anew.
    const reported = () => JSON.stringify(service.control.crashReports());
    await openSignedIn('/bugsnag');
    await button(page, 'JS side').first().click();
    await expect.poll(reported).toContain('handled error!');
    await button(page, 'JS side').last().click();
    await expect.poll(reported).toContain('crash on the script side');
    // splice(0) returns the collected errors and empties the shared array in one step. Exactly one
    // is expected, because the handled error before it must not surface as an uncaught one.
    expect(pageErrors.splice(0)).toHaveLength(1);
    await button(page, 'Crash the screen').click();
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await expect.poll(reported).toContain('crash in a component');
  });

  test('tries the asset cache without touching the application’s own', async ({
    page,
    service,
    openSignedIn,
  }) => {
    test.slow();
    const rows = page.getByRole('group', { name: /^asset-/ });
    const add = () => button(page, 'Add new asset').click();
    // The button's return to enabled marks the end of the running operation, so it is awaited
    // first, for up to 20 seconds. The size then has to match the rows: one asset gives 3594975
    // bytes, none gives 0.
    async function expectHeld(count: number) {
      await expect(button(page, 'Add new asset')).toBeEnabled({ timeout: 20_000 });
      await expect(page.getByRole('alert')).toHaveCount(0);
      await expect(rows).toHaveCount(count);
      await expect(page.getByText(`Size used: ${count * 3_594_975} bytes`)).toBeVisible();
    }
    await openSignedIn('/asset-manager');
    await add();
    await expectHeld(1);
    // The count stays at 1 after the second download, so the name is what tells a replaced asset
    // from a kept one.
    const evicted = await rows.getAttribute('aria-label');
    await add();
    await expectHeld(1);
    await expect(rows).not.toHaveAccessibleName(evicted!);
    expect(await page.evaluate(() => sessionStorage.getItem('AssetManager_CacheDump') ?? '')).not.toContain(
      'asset-',
    );

    service.control.disturbTransfers({ direction: 'download', times: 1, breakAfterBytes: 1000 });
    await add();
    await expect(page.getByText(/^Error while downloading asset: /)).toBeVisible();
    service.control.disturbTransfers({ direction: 'download', times: 1, stallAfterBytes: 100_000 });
    await add();
    // The first digit must not be zero, so "0 / 3594975" doesn't pass. The stalled transfer keeps
    // the progress on screen long enough to be read and cancelled.
    await expect(page.getByText(/^[1-9]\d* \/ 3594975$/)).toBeVisible();
    await button(page, 'Cancel').click();
    // One asset is still held, so neither the broken nor the cancelled download cost the cache
    // what it had.
    await expectHeld(1);

    await page.reload();
    await add();
    await expectHeld(1);
    await button(page, 'Use').click();
    await expectHeld(1);
    await button(page, 'Delete').click();
    await expectHeld(0);

    // A limit of 1000 bytes is far below the 3594975 of one asset, so even an empty cache has to
    // refuse it.
    await page.getByLabel('Cache size').fill('1000');
    await button(page, 'update').click();
    await add();
    await expect(page.getByRole('alert')).toHaveText(
      'Error while downloading asset: Error: Asset group cannot be stored in cache, exceeding max size',
    );
  });
});
