import { Text } from '#/designsystem';
import { formatDate } from '#/foundation/text';
import type { SubscriptionFragment } from '#/identity';
import { PlanNames } from './planNames';
import { useLogUnknownPlanCode } from './useLogUnknownPlanCode';

/** Without a date, no sentence is better than half a one. */
function dated(what: string, date: string | null | undefined) {
  const day = formatDate(date);
  return day && `${what} on ${day}.`;
}

function describe({ status, current, next }: SubscriptionFragment) {
  const nextPlan = PlanNames.get(next?.code);
  const texts: Partial<Record<typeof status, string>> = {
    PauseScheduled: dated('Your plan will be paused', next?.startDate),
    Subscribed: dated('Your subscription will renew', current.renewalDate),
    Cancelling: dated('Your subscription will end', current.endDate),
    Downgrading:
      nextPlan && dated(`Your ${nextPlan} (${next?.billingCommitment}) will start`, next?.startDate),
    PauseActive: dated('Your subscription will resume', next?.startDate),
    Overdue: 'Last payment failed. Pay balance to restore plan.',
  };
  return texts[status];
}

export function SubscriptionStatusDescription({ subscription }: { subscription: SubscriptionFragment }) {
  useLogUnknownPlanCode(subscription.next?.code, subscription.status === 'Downgrading');
  return (
    <Text size="sm" contrast="low">
      {describe(subscription)}
    </Text>
  );
}
