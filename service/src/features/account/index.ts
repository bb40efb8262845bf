/*
 * Joins credits, plans and flags into one feature: queries read a member's account, controls set
 * it up, and `forgetUser` clears it. All four states are keyed by user id.
 */
import type { Feature } from '../../kit/feature';
import type { SubscriptionDetails, UserPreferences } from '../../schema.generated';
import { credits, creditsOf, setCredits, type CreditAmounts, type CreditFormat } from './credits';
import { featureFlagsOf, userFlags, type Flags } from './featureFlags';
import { preferences, preferencesOf, subscriptions } from './plans';

export { creditsOf, hasCredit, refundCredit, spendCredit } from './credits';
export { preferencesOf } from './plans';

type ForUser<Input> = Input & { userId: string };

/**
 * The balance query reports all of these, even those at zero.
 */
const Formats: CreditFormat[] = ['mp3', 'mp3watermark', 'wav', 'hdwav', 'samples'];

export const account = {
  resolvers: {
    Query: {
      userPreferences: (_, __, { world, userId }) => preferencesOf(world, userId),
      myCreditsBalance: (_, __, { world, userId }) => ({
        creditsBalance: [
          Object.fromEntries(Formats.map((format) => [format, creditsOf(world, userId, format)])),
        ],
      }),
      subscriptionsDetails: (_, __, { world, userId }) => subscriptions(world)[userId] ?? [],
      // Takes the optional id, so a caller without one gets the defaults.
      featureFlags: (_, { featureFlagNames }, { world, optionalUserId }) =>
        featureFlagsOf(world, optionalUserId, featureFlagNames),
    },
  },
  controls: {
    setCredits: (world, { userId, ...amounts }: ForUser<CreditAmounts>) => setCredits(world, userId, amounts),
    // Replaces the earlier choice, unlike `setCredits`, which merges. Setting just the style puts
    // the intensity back to its default. `void` keeps the stored object out of the control's
    // result.
    setPreferences: (world, { userId, ...chosen }: ForUser<Partial<UserPreferences>>) =>
      void (preferences(world)[userId] = chosen),
    setSubscriptions: (world, input: ForUser<{ subscriptions: SubscriptionDetails[] }>) =>
      void (subscriptions(world)[input.userId] = input.subscriptions),
    setFeatureFlags: (world, { userId, flags }: ForUser<{ flags: Flags }>) =>
      void (userFlags(world)[userId] = flags),
  },
  forgetUser(world, userId) {
    // A new state held by user id must join this list, or its records would outlive the member.
    for (const byUser of [credits, subscriptions, preferences, userFlags]) delete byUser(world)[userId];
  },
} satisfies Feature;
