import type { Feature, Route } from '../../kit/feature';
import { sendPage } from '../../kit/page';
import type { World } from '../../kit/world';
import { Alex } from '../identity/accounts';
import { awaitPayout, createPayout, previewPayout } from './payouts';
import { amountLabel, Currency, moneyLabel, walletOf, wallets, type Payout, type Wallet } from './wallets';

const presentPayout = ({ cents, status, creationTime, liftingFeeCents }: Payout) => ({
  ...Currency,
  status,
  creationTime,
  amount: cents / 100,
  amountLabel: moneyLabel(cents),
  liftingFeeLabel: liftingFeeCents ? moneyLabel(liftingFeeCents) : undefined,
});

const withdrawalsPage: Route = {
  name: 'withdrawalsPage',
  method: 'GET',
  path: '/releases/earnings/withdrawals',
  handle: ({ response }) =>
    sendPage(
      response,
      'Withdrawals',
      '<p>In the online service, this is where you enter your tax and payout information.</p>',
    ),
};

export const earnings = {
  resolvers: {
    Query: {
      royaltiesBalance(_, __, { world, userId }) {
        const { balanceCents } = walletOf(world, userId);
        return { ...Currency, amount: balanceCents / 100, amountLabel: amountLabel(balanceCents) };
      },
      royaltiesPayoutHistory: (_, __, { world, userId }) => ({
        payouts: walletOf(world, userId).payouts.map(presentPayout),
      }),
      royaltiesPayoutRequest: (_, { input }, asker) => previewPayout(asker, input),
    },
    Mutation: { createRoyaltiesPayoutRequest: (_, { input }, asker) => createPayout(asker, input) },
  },
  webappRoutes: [withdrawalsPage],
  controls: {
    wallet: (world: World, { userId = Alex, ...changes }: { userId?: string } & Partial<Wallet>) =>
      structuredClone<Wallet>(Object.assign(walletOf(world, userId), changes)),
  },
  resume(world) {
    for (const [userId, { payouts }] of Object.entries(wallets(world)))
      for (const payout of payouts) awaitPayout(world, userId, payout);
  },
  forgetUser: (world, userId) => delete wallets(world)[userId],
} satisfies Feature;
