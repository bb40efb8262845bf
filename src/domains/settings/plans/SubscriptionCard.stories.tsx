import type { ComponentProps } from 'react';
import { aSubscription, CenterViewDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { SubscriptionCard } from './SubscriptionCard';

type Props = ComponentProps<typeof SubscriptionCard>;

export default {
  title: 'Domains/Settings/Components/SubscriptionCard',
  component: SubscriptionCard,
  decorators: [CenterViewDecorator],
} satisfies Meta<Props>;

export const Default: StoryObj<Props> = { args: { subscription: aSubscription('Subscribed') } };
export const Unknown: StoryObj<Props> = {
  args: { subscription: aSubscription('Subscribed', 'unkown-code') },
};
export const Cancelling: StoryObj<Props> = { args: { subscription: aSubscription('Cancelling') } };
export const PauseScheduled: StoryObj<Props> = { args: { subscription: aSubscription('PauseScheduled') } };
export const PauseActive: StoryObj<Props> = { args: { subscription: aSubscription('PauseActive') } };
