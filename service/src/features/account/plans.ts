/*
 * Holds the subscriptions and mastering preferences of members. The starting subscriptions cover
 * an active plan, a coming downgrade and an overdue payment. Preferences are stored as
 * differences, and the defaults are filled in on reading.
 */
import { DayMs } from '../../kit/time';
import { defineState, type World } from '../../kit/world';
import type { SubscriptionDetails, UserPreferences } from '../../schema.generated';
import { Alex } from '../identity/accounts';

/**
 * Counts from the moment of the call and returns fixed text, so a stored date does not move along
 * with the clock. Negative days lie in the past, as the overdue plan's -3 does.
 */
const inDays = (days: number) => new Date(Date.now() + days * DayMs).toISOString();

export const subscriptions = defineState('subscriptions', (): Record<string, SubscriptionDetails[]> => ({
  [Alex]: [
    {
      serviceOffer: 'Mastering',
      status: 'Subscribed',
      permissions: { canManage: false },
      current: {
        code: 'mastering-advanced',
        billingCommitment: 'Yearly',
        renewalDate: inDays(200),
        nextPaymentAmount: { value: 108, currency: { currencyCode: 'USD', currencySymbol: '$' } },
      },
    },
  ],
  'ann-sommer': [
    {
      serviceOffer: 'Studio',
      status: 'Downgrading',
      permissions: { canManage: false },
      current: { code: 'studio-pro', billingCommitment: 'Monthly', renewalDate: inDays(12) },
      next: { code: 'studio-essentials', billingCommitment: 'Yearly', startDate: inDays(12) },
    },
  ],
  'ben-okafor': [
    {
      serviceOffer: 'Distribution',
      status: 'Overdue',
      permissions: { canManage: false },
      current: { code: 'distribution-basic', billingCommitment: 'Monthly', renewalDate: inDays(-3) },
    },
  ],
}));

export const preferences = defineState('preferences', (): Record<string, Partial<UserPreferences>> => ({}));

/**
 * The stored choice comes last so that it wins. The result is a new object, and changing it leaves
 * the state as it was.
 */
export const preferencesOf = (world: World, userId: string): UserPreferences => ({
  hasAutomaticMastering: false,
  defaultMasteringIntensity: 'Medium',
  defaultMasteringStyle: 'PS2',
  ...preferences(world)[userId],
});
