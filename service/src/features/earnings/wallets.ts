import { DayMs } from '../../kit/time';
import { defineState, type World } from '../../kit/world';
import type { GlobalPayoutState, PayeeStatus } from '../../schema.generated';
import { Alex } from '../identity/accounts';

export type Payout = {
  cents: number;
  status: GlobalPayoutState;
  creationTime: string;
  liftingFeeCents?: number;
  /** When the provider sends it. Demonstration data stays pending. */
  dueAt?: number;
};

export type Wallet = {
  balanceCents: number;
  payeeStatus: PayeeStatus;
  /** The share of a payout that is withheld. */
  taxRate: number;
  /** Newest first. */
  payouts: Payout[];
};

const earlier = (daysAgo: number, cents: number, status: GlobalPayoutState, liftingFeeCents?: number) => ({
  cents,
  status,
  liftingFeeCents,
  creationTime: new Date(Date.now() - daysAgo * DayMs).toISOString(),
});

export const wallets = defineState('wallets', (): Record<string, Wallet> => ({
  [Alex]: {
    balanceCents: 128_437,
    payeeStatus: 'Approved',
    taxRate: 0.05,
    payouts: [
      earlier(9, 41_250, 'Pending'),
      earlier(68, 96_418, 'Completed'),
      earlier(131, 73_005, 'Completed'),
      earlier(139, 74_505, 'RejectedFeeCharged', 1500),
      earlier(214, 28_790, 'Completed'),
      earlier(216, 28_790, 'Error'),
    ],
  },
}));

export const walletOf = (world: World, userId: string) =>
  (wallets(world)[userId] ??= { balanceCents: 0, payeeStatus: 'NeedToFill', taxRate: 0, payouts: [] });

export const Currency = { currencyCode: 'USD', currencySymbol: '$' };

export const amountLabel = (cents: number) =>
  (cents / 100).toLocaleString('en-US', { minimumFractionDigits: 2 });

export const moneyLabel = (cents: number) => Currency.currencySymbol + amountLabel(cents);
