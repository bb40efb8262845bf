/*
 * Plays the withdrawal through the rendered earnings screen against a service that each test
 * steers with `control`. Covered are refusals, a fresh question for each look, a payout whose
 * answer is lost, and balances that can't be withdrawn. Results are read from the screen where the
 * view is rendered, and otherwise from the toast and sheet stores.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { notificationStore } from '#/designsystem/toasts/notificationStore';
import { renderWithService } from '#/testing/renderWithService';
import { PayoutRequestBottomSheetView } from './payout/PayoutRequestBottomSheet';
import { payeeStatusBottomSheetStore, payoutRequestBottomSheetStore } from './payout/sheetStores';
import { ReleasesEarningsScreen } from './ReleasesEarningsScreen';

/**
 * The question asked by "Withdraw", not the payout itself, so these refusals come before any sheet
 * is up.
 */
const name = 'royaltiesPayoutRequest';

// The last row differs from `PayoutFailed` only in its case: types must match exactly, and an
// unknown one gets the general words.
test.each([
  ['UserBlacklistedFromRoyalties', /^We are unable to process payouts for your account/],
  ['RecipientNotAllowed', /^We are unable to process payouts for your account/],
  ['PayoutFailed', /^We are unable to process this payout\./],
  ['MaximumAmountExceeded', /exceeds the limit/],
  ['InsufficientFunds', /this payout at the moment/],
  ['MinimumAmountLessThanZero', /below the minimum threshold\.$/],
  ['PayoutMustBeGreaterThanZero', /below the minimum threshold\.$/],
  ['TaxFormNotSubmitted', /fill-out your tax information/],
  ['FeesExceedAmountToBePaid', /of the payout method you have selected/],
  ['UserHasUnpaidInvoices', /^Please wait for your current withdrawal/],
  ['payoutfailed', /^Oops! Something went wrong$/],
])('a refusal %s has its own words and opens no sheet', async (problem, words) => {
  await renderWithService(<ReleasesEarningsScreen />, {
    arrange: (control) => control.fail({ name, problem }),
  });
  fireEvent.press(await screen.findByText('Withdraw'));
  // The map keeps the order of insertion, so the last entry is the newest toast even if older ones
  // remain.
  await waitFor(() =>
    expect([...notificationStore.getState().notificationsMap.values()].at(-1)?.content).toMatch(words),
  );
  // Both sheets are checked because one kind of refusal, `PayoutRequestNotAllowed`, does open the
  // payee status sheet.
  expect(
    [payoutRequestBottomSheetStore, payeeStatusBottomSheetStore].some((store) => store.getState().isVisible),
  ).toBe(false);
});

test('what a payout gives is asked anew for each look, though the balance is the same', async () => {
  const { control } = await renderWithService(<ReleasesEarningsScreen />);
  // Read from the store, as this test doesn't render the sheet.
  const taxShown = () => payoutRequestBottomSheetStore.getState().data?.taxAmountLabel;
  fireEvent.press(await screen.findByText('Withdraw'));
  await waitFor(() => expect(taxShown()).toBe('$64.22'));
  payoutRequestBottomSheetStore.close();

  control.wallet({ taxRate: 0.3 });
  fireEvent.press(await screen.findByText('Withdraw'));
  // The sum fits a balance of $1,284.37, of which 30% is $385.31. A cached answer would still say
  // $64.22.
  await waitFor(() => expect(taxShown()).toBe('$385.31'));
});

// Both rows lose the answer to the payout and find an equal one in the history. Only its creation
// time tells whether it is this payout or an earlier one. Keeping 5 older entries instead of 6
// shows that the length of the list isn't what decides.
test.each([
  ['another device had made before', 6, true, /couldn't process your withdrawal/],
  // As with a service that gives only the newest few.
  ['was made although its answer was lost', 5, false, /^Payout in progress$/],
])('a payout that %s isn’t mistaken', async (_, keptCount, isEarlier, outcome) => {
  const { control } = await renderWithService(
    <>
      <ReleasesEarningsScreen />
      <PayoutRequestBottomSheetView onClose={() => {}} />
    </>,
  );
  function addPayout() {
    // The cents must equal the balance asked for, since a payout is recognised by its amount
    // label.
    const payout = { cents: 128_437, status: 'Pending' as const, creationTime: new Date().toISOString() };
    control.wallet({ payouts: [payout, ...control.wallet({}).payouts.slice(0, keptCount)] });
  }
  const withdraw = await screen.findByRole('button', { name: 'Withdraw' });
  // Added before the question is asked, the payout is already known when "Confirm" is pressed, so
  // it can't pass for the new one.
  if (isEarlier) addPayout();
  fireEvent.press(withdraw);
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  await waitFor(() => expect(confirm).toBeEnabled(), { timeout: 3000 });
  // Added once the sheet is up, it is missing from the cached history and so counts as the payout
  // just sent.
  if (!isEarlier) addPayout();
  // A network failure is no refusal, so the history is consulted. A GraphQL error would be
  // reported at once.
  control.fail({ name: 'createRoyaltiesPayoutRequest', network: true });
  fireEvent.press(confirm);
  await screen.findByText(outcome);
});

// A history or a balance other than zero, even -500 cents, keeps the heading "Balance". Only zero
// without a history gives "No balance".
test.each([
  [0, true, 'Balance'],
  [-500, false, 'Balance'],
  [0, false, 'No balance'],
])(
  '%i cents can’t be withdrawn (history: %s), under the heading %s',
  async (balanceCents, hasHistory, heading) => {
    await renderWithService(<ReleasesEarningsScreen />, {
      arrange: (control) => control.wallet({ balanceCents, ...(hasHistory ? {} : { payouts: [] }) }),
    });
    // Waits for the loaded screen first, because the button is also missing while nothing has
    // arrived.
    await screen.findByText(heading);
    expect(screen.queryByText('Withdraw')).toBeNull();
  },
);
