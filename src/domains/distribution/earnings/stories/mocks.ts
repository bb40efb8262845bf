/*
 * Builds mock state and actions for the earnings stories, typed by what `useReleasesEarnings`
 * returns. The state shows loaded earnings with nothing running, and the actions answer without a
 * service.
 */
import {
  aPayoutHistoryItem,
  aRoyaltiesBalance,
  aRoyaltiesPayoutHistoryOutput,
  aRoyaltiesPayoutRequestOutput,
} from '#/devtools/schemaMocks.generated';
import { emptyAsyncFunction, mockBuilder } from '#/devtools/storyKit';
import { GlobalPayoutState } from '#/identity/schema.generated';
import { getRandomInt } from '../../releaseList/stories/random';
import type { ReleasesEarningsStore } from '../useReleasesEarnings';

const DayMs = 86_400_000;
const InDollars = { currencyCode: 'USD', currencySymbol: '$' };

/**
 * One payout for each state of the enum. The index doubles as the age in days, so the list runs
 * from newest to oldest, the order in which `payouts[0]` is read as the newest.
 */
const payouts = Object.values(GlobalPayoutState).map((status, daysAgo) => {
  // Drawn once when the module loads, so the figures differ between loads. An amount of 250 gives
  // "250$" with a fee of "25$".
  const amount = getRandomInt(0, 1000);
  return aPayoutHistoryItem({
    ...InDollars,
    status,
    amount,
    amountLabel: `${amount}$`,
    liftingFeeLabel: `${amount / 10}$`,
    creationTime: new Date(Date.now() - daysAgo * DayMs).toISOString(),
  });
});

/**
 * The labels are fixed texts that must agree with each other: 3,687.09 less 10.00 is 3,677.09.
 * Change one and the others have to follow.
 */
export const PayoutLabels = {
  payoutAmountLabel: '$3,687.09',
  taxAmountLabel: '$10.00',
  totalAmountReceivedLabel: '$3,677.09',
};

export const aReleasesEarningsStoreState = mockBuilder<ReleasesEarningsStore['state']>({
  releasesEarnings: {
    isLoading: false,
    isRefetching: false,
    data: {
      royaltiesBalance: aRoyaltiesBalance({ ...InDollars, amount: 100, amountLabel: '100' }),
      royaltiesPayoutHistory: aRoyaltiesPayoutHistoryOutput({ payouts }),
    },
  },
  payoutRequest: { isLoading: false },
  isPayoutRunning: false,
});

export const aReleasesEarningsStoreActions = mockBuilder<ReleasesEarningsStore['actions']>({
  refetchReleasesEarnings: emptyAsyncFunction,
  // Ignores the mocked balance of 100 and gives the fixed labels.
  fetchPayoutRequest: async () => aRoyaltiesPayoutRequestOutput(PayoutLabels),
});

export const aReleasesEarningsStore = mockBuilder<ReleasesEarningsStore>({
  state: aReleasesEarningsStoreState(),
  actions: aReleasesEarningsStoreActions(),
});
