import {
  aGetAccountInformationQueryMock,
  ApolloMockedProviderDecorator,
  aSubscription,
  creditsOf,
  NotCenterViewDecorator,
  type Meta,
  type StoryObj,
} from '#/devtools/storyKit';
import type { SubscriptionFragment } from '#/identity';
import { SettingsSubscriptionsScreen } from './SettingsSubscriptionsScreen';

export default {
  title: 'Domains/Settings/Screens/Plans&Credits',
  component: SettingsSubscriptionsScreen,
  decorators: [ApolloMockedProviderDecorator, NotCenterViewDecorator],
  args: { mocks: [aGetAccountInformationQueryMock({ maxUsageCount: Infinity })] },
} satisfies Meta;

const answering = (
  myCreditsBalance: ReturnType<typeof creditsOf>,
  subscriptionsDetails: SubscriptionFragment[] = [],
): StoryObj => ({
  args: {
    mocks: [
      aGetAccountInformationQueryMock({
        maxUsageCount: Infinity,
        result: { myCreditsBalance, subscriptionsDetails },
      }),
    ],
  },
});

export const Default: StoryObj = {};
export const NoCredits = answering(creditsOf({}));
export const SamplesCredits = answering(creditsOf({ samples: 333 }));
export const MasteringCredits = answering(creditsOf({ mp3: 1, mp3watermark: 234, wav: 2345, hdwav: 3 }), [
  aSubscription('Subscribed', 'mastering-advanced'),
]);
export const UnlimitedCredits = answering(creditsOf({ samples: 333 }, true));
