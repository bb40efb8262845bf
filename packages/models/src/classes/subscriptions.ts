/*
 * Describes the standing of an account, its current subscription, the one that follows, and the
 * billing system and currency behind them. Both subscriptions extend the same plan, which consists
 * of a code and a frequency. The key lists beside them have to follow any change to the fields.
 */
import type { AccountGlobalStatusEnum } from '../enums/billing';
import type {
  BillingSystemEnum,
  PlanFrequencyEnum,
  SubscriptionServiceOfferEnum,
  SubscriptionStatusEnum,
} from '../enums/subscriptions';
import { type KeyList, keysOf } from './keyList';
import type { Currency } from './price';

export class AccountStatus {
  globalStatus: AccountGlobalStatusEnum | null = null;
  /**
   * null means not filled in, which differs from an empty list.
   */
  overduePayments: SubscriptionServiceOfferEnum[] | null = null;
}

export const keysOfAccountStatus = keysOf(new AccountStatus());

export class Plan {
  code: string | null = null;
  frequency: PlanFrequencyEnum | null = null;
}

export class Subscription extends Plan {
  serviceOffer: SubscriptionServiceOfferEnum | null = null;
  status: SubscriptionStatusEnum | null = null;
  endDate: string | null = null;
  renewalDate: string | null = null;
}

/**
 * The keys inherited from Plan come last; leaving them out would lose the plan itself.
 */
export const keysOfSubscription: KeyList<Subscription> = [
  'serviceOffer',
  'status',
  'endDate',
  'renewalDate',
  'code',
  'frequency',
];

/**
 * Has a startDate where Subscription has an end and a renewal date, so the two cannot stand in for
 * each other.
 */
export class SubscriptionNext extends Plan {
  startDate: string | null = null;
}

export const keysOfSubscriptionNext: KeyList<SubscriptionNext> = ['startDate', 'code', 'frequency'];

export type SubscriptionMetadata = { billingSystem: BillingSystemEnum; currency: Currency };

/**
 * Lists top-level keys only: currency is one entry, and the fields inside it are not named.
 */
export const keysOfSubscriptionMetadata: KeyList<SubscriptionMetadata> = ['billingSystem', 'currency'];
