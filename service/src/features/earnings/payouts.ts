import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { pacedMs } from '../../kit/time';
import type { World } from '../../kit/world';
import type { RoyaltiesPayoutRequestInput } from '../../schema.generated';
import { findAccount } from '../identity/accounts';
import { sendMail } from '../mailbox';
import { Currency, moneyLabel, walletOf, type Payout, type Wallet } from './wallets';

const SmallestCents = 100;
const LargestCents = 10_000_000;
const PayoutSeconds = 600;

function payableCents(
  { payeeStatus, balanceCents }: Wallet,
  { amount, currencyCode }: RoyaltiesPayoutRequestInput,
) {
  const cents = Math.round(amount * 100);
  if (payeeStatus !== 'Approved') throw problem('PayoutRequestNotAllowed', { errors: { payeeStatus } });
  if (currencyCode !== Currency.currencyCode) throw problem('PayoutFailed');
  if (cents <= 0) throw problem('PayoutMustBeGreaterThanZero');
  if (cents > balanceCents) throw problem('InsufficientFunds');
  if (cents < SmallestCents) throw problem('FeesExceedAmountToBePaid');
  if (cents > LargestCents) throw problem('MaximumAmountExceeded');
  return cents;
}

export function previewPayout({ world, userId }: Asker, input: RoyaltiesPayoutRequestInput) {
  const wallet = walletOf(world, userId);
  const cents = payableCents(wallet, input);
  const taxCents = Math.round(cents * wallet.taxRate);
  return {
    payoutAmount: cents / 100,
    payoutAmountLabel: moneyLabel(cents),
    taxAmount: taxCents / 100,
    taxAmountLabel: moneyLabel(taxCents),
    totalAmountReceivedLabel: moneyLabel(cents - taxCents),
    currencyCode: Currency.currencyCode,
  };
}

export function awaitPayout(world: World, userId: string, payout: Payout) {
  if (payout.status !== 'Pending' || !payout.dueAt) return;
  world.after(Math.max(payout.dueAt - Date.now(), 0), () => {
    payout.status = 'Completed';
    const to = findAccount(world, userId)?.email;
    const paragraphs = [`Your withdrawal of ${moneyLabel(payout.cents)} has been sent.`];
    if (to) sendMail(world, { to, subject: 'Your payout is on its way', paragraphs });
  });
}

export function createPayout({ world, userId }: Asker, input: RoyaltiesPayoutRequestInput) {
  const wallet = walletOf(world, userId);
  const payout: Payout = {
    cents: payableCents(wallet, input),
    status: 'Pending',
    creationTime: new Date().toISOString(),
    dueAt: Date.now() + pacedMs(world, PayoutSeconds),
  };
  wallet.balanceCents -= payout.cents;
  wallet.payouts.unshift(payout);
  awaitPayout(world, userId, payout);
  return true;
}
