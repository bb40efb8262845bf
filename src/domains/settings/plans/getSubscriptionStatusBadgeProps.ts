/*
 * Picks a subscription's badge from its status alone. A status missing from the table gets a
 * neutral badge with empty text, so a caller has something to render for it too.
 */
import { ClockOutlined, type BadgeProps } from '#/designsystem';
import type { SubscriptionFragment } from '#/identity';

const Active: BadgeProps = { variant: 'primary', text: 'Active' };
const AboutToChange: BadgeProps = { ...Active, icon: ClockOutlined };

const Badges: Partial<Record<SubscriptionFragment['status'], BadgeProps>> = {
  Subscribed: Active,
  PauseScheduled: AboutToChange,
  Cancelling: AboutToChange,
  Downgrading: AboutToChange,
  PauseActive: { variant: 'warning', text: 'Paused' },
  Overdue: { variant: 'warning', text: 'Overdue' },
};

export const getSubscriptionStatusBadgeProps = ({ status }: SubscriptionFragment): BadgeProps =>
  Badges[status] ?? { variant: 'default', text: '' };
