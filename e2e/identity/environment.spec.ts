/*
 * Tests that the choice of environment is missing from an ordinary build and offered in a
 * development build, and that the sign-in after it uses the chosen one, as the address of the
 * library's request shows.
 */
import { expect, test } from '../support/test';
import { continueAs } from './signIn';

test('only a development build offers other environments, and signs in to the chosen one', async ({
  page,
  service,
}) => {
  // Exact names respect case and length, which keeps 'Demo' apart from 'demo' and 'Dev' from
  // 'development'.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  await page.goto('/');
  await expect(button('Log in')).toBeVisible();
  await expect(button(/production|development/)).toHaveCount(0);

  service.control.configure({ build: { isDevBuild: true } });
  await page.reload();
  await button('development').click();
  await expect(button('Dev')).toBeDisabled();
  await button('Demo').click();
  await expect(button('demo')).toBeVisible();

  await continueAs(page, 'Alex Rivers');
  await expect(page.getByText('Track 01')).toBeVisible();
  expect(service.control.requests({ name: 'myLibrary' })[0]?.url).toContain('/demo/');
});
