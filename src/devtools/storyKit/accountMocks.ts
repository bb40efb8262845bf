/*
 * Builds account data for stories: a subscription, a set of credit balances, and a mocked answer
 * to the account query that combines both. The inner objects come from the generated builders, and
 * only what a story is likely to show is set here.
 */
import {
  aCreditBalanceFormat,
  aCreditsBalance,
  aCurrentSubscriptionDetails,
  aMyCreditsBalance,
  aNextSubscriptionDetails,
  aSubscriptionDetails,
  aSubscriptionPermissions,
  aUserPreferences,
} from '#/devtools/schemaMocks.generated';
import {
  GetAccountInformationDefinition,
  accountInformationVariables,
  type SubscriptionFragment,
} from '#/identity';
import { apolloMockBuilder } from '#/identity/graphql/mocks';

/**
 * The dates are literals, so a story reads the same at every run.
 */
export const aSubscription = (status: SubscriptionFragment['status'] = 'Subscribed', code = 'studio-pro') =>
  aSubscriptionDetails({
    status,
    current: aCurrentSubscriptionDetails({
      code,
      billingCommitment: 'Monthly',
      renewalDate: '2027-03-14',
      endDate: '2027-04-14',
    }),
    next: aNextSubscriptionDetails({ startDate: '2027-05-14' }),
    permissions: aSubscriptionPermissions({ canManage: false }),
  }) as SubscriptionFragment;

type Balances = Partial<Record<'mp3' | 'mp3watermark' | 'wav' | 'hdwav' | 'samples', number>>;

/**
 * A format left out counts as 0: `creditsOf({ mp3: 3 })` gives `mp3` a total of 3 and the other
 * four 0. `isUnlimited` applies to all five at once.
 */
export function creditsOf({ mp3, mp3watermark, wav, hdwav, samples }: Balances, isUnlimited = false) {
  const format = (totalBalance = 0) => aCreditBalanceFormat({ totalBalance, isUnlimited });
  const formats = {
    mp3: format(mp3),
    mp3watermark: format(mp3watermark),
    wav: format(wav),
    hdwav: format(hdwav),
    samples: format(samples),
  };
  return aMyCreditsBalance({ creditsBalance: [aCreditsBalance(formats)] });
}

/**
 * Mocks are matched by their variables, so by default this answers only a query sent with
 * `accountInformationVariables`.
 */
export const aGetAccountInformationQueryMock = apolloMockBuilder({
  query: GetAccountInformationDefinition,
  variables: accountInformationVariables,
  result: {
    userPreferences: aUserPreferences(),
    myCreditsBalance: creditsOf({ mp3: 12, mp3watermark: 12, wav: 12, hdwav: 12, samples: 12 }),
    subscriptionsDetails: [aSubscription()],
  },
});
