import { defineState, type World } from '../../kit/world';
import type { SubscriptionDetails, UserPreferences } from '../../schema.generated';
import { Alex } from '../identity/accounts';

const DayMs = 24 * 3600 * 1000;

export const subscriptions = defineState('subscriptions', (): Record<string, SubscriptionDetails[]> => ({
  [Alex]: [
    {
      serviceOffer: 'Mastering',
      status: 'Subscribed',
      permissions: { canManage: true },
      current: {
        code: 'mastering-advanced',
        billingCommitment: 'Yearly',
        renewalDate: new Date(Date.now() + 200 * DayMs).toISOString(),
        nextPaymentAmount: { value: 108, currency: { currencyCode: 'USD', currencySymbol: '$' } },
      },
    },
  ],
}));

export const preferences = defineState('preferences', (): Record<string, Partial<UserPreferences>> => ({}));

export const preferencesOf = (world: World, userId: string): UserPreferences => ({
  hasAutomaticMastering: false,
  defaultMasteringIntensity: 'Medium',
  defaultMasteringStyle: 'PS2',
  ...preferences(world)[userId],
});
