import { expectToHear } from './support/ear';
import { expect, test } from './support/test';

test('a musician logs in, finds a track in the library, hears it, and is still there after a reload', async ({
  page,
}) => {
  await page.goto('/');
  const signInPage = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Log in' }).click();
  await (await signInPage).getByRole('button', { name: 'Continue as Alex Rivers' }).click();

  await page.getByText('Track 02').click();
  await expectToHear(page, 2);

  await page.reload();
  await expect(page.getByText('Track 02')).toBeVisible();
});
