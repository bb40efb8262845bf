/*
 * Follows the withdrawal of earnings from the balance through the sheet to the payout, with
 * presses, answers and reloaded figures arriving at awkward moments. Faults are set through the
 * service's control or by holding requests in the page, and have to be in place before the press
 * they are meant for. What the sheet says is then compared with the payouts in the service's
 * wallet. The central rule is that one confirmed withdrawal makes one payout, however its answer
 * travels.
 */
import type { Page } from '@playwright/test';
import { outwait } from '../support/outwait';
import { button, holdRequests, pressTwice, sheet, toast } from '../support/steps';
import { tapAgain } from '../support/tapAgain';
import { expect, test } from '../support/test';
import { centreOf, touch } from '../support/touch';
import { homeTab } from './steps';

const name = 'createRoyaltiesPayoutRequest';
/**
 * The wallet holds this many payouts before a test acts, so one successful withdrawal makes 7.
 */
const EarlierPayouts = 6;
const withdrawal = (page: Page) => sheet(page, 'Withdraw');

// The delay keeps the first request open while the second press lands. The lost answer leaves the
// page not knowing that the payout was made, where a careless repeat would make another.
for (const [how, fault] of [
  ['two quick presses', { delayMs: 300 }],
  ['a lost answer', { loseAnswer: true }],
] as const)
  test(`with ${how}, exactly one payout of the shown amount is made`, async ({
    page,
    service,
    openSignedIn,
  }) => {
    await openSignedIn('/releases/earnings');
    await pressTwice(button(page, 'Withdraw'));
    // The figures have to add up in this order: $1,284.37 less $64.22 withheld leaves $1,220.15.
    await expect(withdrawal(page)).toContainText(/\$1,284\.37.*\$64\.22.*\$1,220\.15/);
    service.control.fail({ name, ...fault });
    await pressTwice(button(page, 'Confirm'));
    await expect(page.getByText('Payout in progress')).toBeVisible();
    // The outcome has a button of the same name, and this press closes it.
    await button(page, 'Confirm').click();

    await expect(page.getByText('$0.00')).toBeVisible();
    await expect(page.getByTestId('payout-row').filter({ hasText: '$1,284.37' })).toContainText(
      'Withdrawal pending',
    );
    await expect(button(page, 'Withdraw')).toBeHidden();
    expect(service.control.wallet({}).payouts).toHaveLength(EarlierPayouts + 1);
  });

test('the second tap on "Confirm" doesn’t close the outcome unread', async ({ page, openSignedIn }) => {
  await openSignedIn('/releases/earnings');
  await button(page, 'Withdraw').click();
  const confirm = button(page, 'Confirm');
  await expect(confirm).toBeEnabled();
  const { x, y } = await centreOf(confirm);
  // The outcome has its button a little to the left.
  await tapAgain(page, { x: x - 20, y }, { text: 'Payout in progress', isShown: true });
  // This press comes as soon as the outcome is there, and must not count as having read it.
  await confirm.click();
  await expect(page.getByText('Payout in progress')).toBeVisible();
  // Gives the sheet time to close if the press did count; checking at once would pass even then.
  await page.waitForTimeout(500);
  await expect(withdrawal(page)).toContainText('Payout in progress');
});

test('taps that go on below "Withdraw" make no payout before its figures can be read', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases/earnings');
  await button(page, 'Withdraw').click();
  await expect(withdrawal(page)).toContainText('Subtotal');
  await touch(page, await centreOf(button(page, 'Confirm')));
  // Without the pause, an empty list could merely mean that a request had not arrived yet.
  await page.waitForTimeout(300);
  expect(service.control.requests({ name })).toEqual([]);
  await button(page, 'Confirm').click();
  await expect(page.getByText('Payout in progress')).toBeVisible();
});

test('when every answer is lost, the sheet and the balance still tell what the service did', async ({
  page,
  service,
  openSignedIn,
}) => {
  // The clock is replaced before the page loads, so that the timers the application starts are
  // under the test's control.
  await page.clock.install();
  await openSignedIn('/releases/earnings');
  await button(page, 'Withdraw').click();
  service.control.fail({ name, loseAnswer: true, times: 9 });
  await button(page, 'Confirm').click();
  await outwait(page, () => expect(page.getByText('$0.00')).toBeVisible({ timeout: 100 }));
  await expect(withdrawal(page)).toContainText('Payout in progress');
  expect(service.control.wallet({}).payouts).toHaveLength(EarlierPayouts + 1);
});

test('a sheet that is closed and opened again shows the running payout instead of offering a second', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases/earnings');
  await button(page, 'Withdraw').click();
  // The hold begins after the figures have loaded and before the press, so the payout is still
  // running while the sheet is closed and opened again.
  const letThrough = await holdRequests(page, name);
  await button(page, 'Confirm').click();
  await page.keyboard.press('Escape');
  await expect(withdrawal(page)).toBeHidden();
  // As when the service has made the payout, and only its answer is still on the way.
  service.control.fail({ name: 'royaltiesPayoutRequest', problem: 'InsufficientFunds' });
  await button(page, 'Withdraw').click();
  // The disabled button is what prevents a second payout, even though the new request for figures
  // is refused.
  await expect(button(page, 'Confirm')).toBeDisabled();
  letThrough();
  await expect(page.getByText('Payout in progress')).toBeVisible();
});

test('refusals are explained, and the next try starts afresh', async ({ page, service, openSignedIn }) => {
  service.control.fail({ name: 'releasesEarnings', error: 'Down' });
  service.control.wallet({ payeeStatus: 'Pending' });
  await openSignedIn('/releases/earnings');
  await button(page, 'Retry').click();
  await button(page, 'Withdraw').click();
  await expect(withdrawal(page)).toContainText('Tax form in review');
  await button(page, 'Cancel').click();

  // With no tax, the reopened sheet should show the full $1,284.37 and no withholding line. Both
  // are checked below, after the refusal, which also shows that the old outcome is gone.
  service.control.wallet({ payeeStatus: 'Approved', taxRate: 0 });
  service.control.fail({ name, problem: 'UserHasUnpaidInvoices' });
  await button(page, 'Withdraw').click();
  await button(page, 'Confirm').click();
  await expect(toast(page, 'Please wait for your current withdrawal')).toBeVisible();
  await expect(withdrawal(page)).toContainText("We couldn't process your withdrawal.");
  await button(withdrawal(page), 'Close').last().click();
  await button(page, 'Withdraw').click();
  // There is no space after "Subtotal" because the texts of neighbouring elements are joined as
  // they stand.
  await expect(withdrawal(page)).toContainText('Subtotal$1,284.37');
  await expect(withdrawal(page)).not.toContainText('Tax withholding');
});

test('a payout that never reached the service is told as failed', async ({ page, service, openSignedIn }) => {
  await page.clock.install();
  await openSignedIn('/releases/earnings');
  await button(page, 'Withdraw').click();
  // The function that releases the requests is dropped on purpose: the payout never leaves the
  // page, so the wallet must still hold 6 afterwards.
  await holdRequests(page, name);
  await button(page, 'Confirm').click();
  await page.clock.fastForward(25_000);
  await outwait(page, () => expect(withdrawal(page)).toContainText("We couldn't process", { timeout: 100 }));
  expect(service.control.wallet({}).payouts).toHaveLength(EarlierPayouts);
});

test('a balance that another device has withdrawn is refused, and shown as it is', async ({
  page,
  service,
  openSignedIn,
}) => {
  await openSignedIn('/releases/earnings');
  await expect(page.getByText('$1,284.37')).toBeVisible();
  // Changed after the page has shown the old amount, so the press is made on an outdated balance.
  service.control.wallet({ balanceCents: 0 });
  await button(page, 'Withdraw').click();
  await expect(toast(page, 'We are unable to process this payout at the moment')).toBeVisible();
  await expect(page.getByText('$0.00')).toBeVisible();
});

test('a withdrawal’s late figures don’t put "Confirm" under the finger on another screen', async ({
  page,
  openSignedIn,
}) => {
  await openSignedIn('/releases/earnings');
  const letThrough = await holdRequests(page, 'royaltiesPayoutRequest');
  // Once another tab is in front, the button is hidden from the accessibility tree, and without
  // includeHidden the locator would no longer find it there.
  const withdraw = page.getByRole('button', { name: 'Withdraw', exact: true, includeHidden: true });
  await withdraw.click();
  await expect(withdraw).toBeDisabled();
  await homeTab(page, 'Library').click();
  letThrough();
  // The button is disabled while the figures are on their way, so its return shows that they have
  // arrived. The check for a hidden sheet would otherwise pass too early.
  await expect(withdraw).toBeEnabled();

  await homeTab(page, 'Releases').click();
  await expect(withdrawal(page)).toBeHidden();
});
