import { expectSilence, expectToHear } from '../support/ear';
import { expect, test } from '../support/test';
import { continueAs } from './signIn';

// With its fades, the screen that leaves is drawn for a while longer than it exists.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test("logging out stops the music, and the next user finds none of the former's things", async ({
  page,
  service,
}) => {
  await page.goto('/');
  await continueAs(page, 'Alex Rivers');
  await page.getByText('Track 02').click();
  await expectToHear(page, 2);

  await page.getByRole('button', { name: 'Settings' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await expect(page.getByText('Sign up for FREE!')).toBeVisible();
  await expectSilence(page);
  expect(service.control.requests({ name: 'logout' })).toHaveLength(1);

  await continueAs(page, 'Robin Hale');
  await page.getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByText('Robin Hale')).toBeVisible();
  await expect(page.getByText(/Alex|Track 02|Sign up for FREE!/)).toHaveCount(0);
});
