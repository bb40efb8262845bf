import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { notificationStore } from '#/designsystem/toasts/notificationStore';
import { renderWithService } from '#/testing/renderWithService';
import { payeeStatusBottomSheetStore, payoutRequestBottomSheetStore } from './payout/sheetStores';
import { ReleasesEarningsScreen } from './ReleasesEarningsScreen';

const name = 'royaltiesPayoutRequest';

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
  await waitFor(() =>
    expect([...notificationStore.getState().notificationsMap.values()].at(-1)?.content).toMatch(words),
  );
  expect(
    [payoutRequestBottomSheetStore, payeeStatusBottomSheetStore].some((store) => store.getState().isVisible),
  ).toBe(false);
});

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
    await screen.findByText(heading);
    expect(screen.queryByText('Withdraw')).toBeNull();
  },
);
