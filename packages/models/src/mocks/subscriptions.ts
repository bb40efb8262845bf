import {
  AccountStatus,
  Plan,
  Subscription,
  type SubscriptionMetadata,
  SubscriptionNext,
} from '../classes/subscriptions';
import { AccountGlobalStatusEnum } from '../enums/billing';
import {
  BillingSystemEnum,
  PlanFrequencyEnum,
  SubscriptionServiceOfferEnum,
  SubscriptionStatusEnum,
} from '../enums/subscriptions';
import { createMock } from './createMock';
import { aCurrency } from './price';
import { sample } from './sample';

const { Monthly, Yearly } = PlanFrequencyEnum;
const { Distribution, Mastering, Samples, Sessions } = SubscriptionServiceOfferEnum;

export const anAccountStatus = () =>
  sample(new AccountStatus(), { globalStatus: AccountGlobalStatusEnum.Active, overduePayments: [Mastering] });

export const aPoorStandingAccountStatus = () =>
  anAccountStatus().withGlobalStatus(AccountGlobalStatusEnum.PoorStanding);

export const aPlan = () => sample(new Plan(), { code: 'basic', frequency: Monthly });

const active = (code: string, serviceOffer: SubscriptionServiceOfferEnum, frequency: PlanFrequencyEnum) =>
  sample(new Subscription(), {
    code,
    serviceOffer,
    frequency,
    status: SubscriptionStatusEnum.Active,
    renewalDate: '2099-01-01T00:00:00Z',
  });

export const aSubscription = () => active('pro', Mastering, Monthly).withRenewalDate('2019-05-12T09:30:00Z');
export const aSubscriptionDistribution = () => active('distribution_pro', Distribution, Yearly);
export const aSubscriptionMastering = () => active('mastering_advanced', Mastering, Monthly);
export const aSubscriptionSamples = () => active('samples_100', Samples, Monthly);
export const aSubscriptionSessions = () => active('sessions_basic', Sessions, Yearly);

const next = (code: string, frequency: PlanFrequencyEnum) =>
  sample(new SubscriptionNext(), { code, frequency, startDate: '2019-06-01T00:00:00Z' });

export const aSubscriptionDistributionNext = () => next('distribution_pro', Yearly);
export const aSubscriptionMasteringNext = () => next('mastering_advanced', Monthly);
export const aSubscriptionSessionsNext = () => next('sessions_pro', Yearly);

// The factory is made at each call, or all its records would share one currency.
export const aSubscriptionMetadata = (overrides?: Partial<SubscriptionMetadata>) =>
  createMock<SubscriptionMetadata>({
    billingSystem: BillingSystemEnum.Stripe,
    currency: aCurrency({ currencyCode: 'CAD' }),
  })(overrides);
