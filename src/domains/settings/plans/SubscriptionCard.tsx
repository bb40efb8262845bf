import { StyleSheet, View } from 'react-native';
import {
  Button,
  DistributionBadgeIcon,
  MasteringBadgeIcon,
  Text,
  spacing,
  type IconComponent,
} from '#/designsystem';
import { Config } from '#/foundation/config';
import { openOutside } from '#/foundation/web/openOutside';
import type { SubscriptionFragment } from '#/identity';
import { getSubscriptionStatusBadgeProps } from './getSubscriptionStatusBadgeProps';
import { Plan } from './Plan';
import { PlanNames, hasUnlimitedFeatures } from './planNames';
import { SubscriptionStatusDescription } from './SubscriptionStatusDescription';
import { useLogUnknownPlanCode } from './useLogUnknownPlanCode';

/** Only a plan that was bought in the store can be managed there. */
const managementPage = ({ permissions }: SubscriptionFragment) =>
  permissions.canManage
    ? `https://play.google.com/store/account/subscriptions?package=${Config.androidPackage}`
    : `${Config.webappUrl}/account/plans`;

const FeatureRow = ({ Icon, text }: { Icon: IconComponent; text: string }) => (
  <View style={styles.row}>
    <Icon size={28} />
    <Text style={styles.rest}>{text}</Text>
  </View>
);

export function SubscriptionCard({ subscription }: { subscription: SubscriptionFragment }) {
  const { code, billingCommitment } = subscription.current;
  const name = PlanNames.get(code);
  useLogUnknownPlanCode(code);
  if (!name) return null;

  return (
    <Plan.Card>
      <Plan.Title
        title={name}
        subtitle={billingCommitment}
        badge={getSubscriptionStatusBadgeProps(subscription)}
      />
      {hasUnlimitedFeatures(code) && (
        <>
          <FeatureRow Icon={MasteringBadgeIcon} text="Unlimited MP3 masters" />
          <FeatureRow Icon={DistributionBadgeIcon} text="Unlimited distribution" />
        </>
      )}
      <SubscriptionStatusDescription subscription={subscription} />
      <Button
        isRounded
        size="sm"
        variant="ghost"
        title="Manage"
        accessibilityLabel={`Manage ${name}`}
        onPress={() => openOutside(managementPage(subscription))}
        style={styles.manage}
      />
    </Plan.Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  rest: { flex: 1 },
  manage: { minHeight: 44 },
});
