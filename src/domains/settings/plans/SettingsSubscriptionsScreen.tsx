import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { GenericErrorView, Loading, Text, fadeIn, pullToRefresh, spacing } from '#/designsystem';
import { SettingsPage } from '../components/SettingsPage';
import { MasteringCard, SamplesCard } from './CreditCards';
import { SubscriptionCard } from './SubscriptionCard';
import { useSettingsSubscriptionsScreen } from './useSettingsSubscriptionsScreen';

function SettingsSubscriptionsTemplate({
  account,
  hasFailed,
  isRefreshing,
  refresh,
}: ReturnType<typeof useSettingsSubscriptionsScreen>) {
  if (hasFailed) return <GenericErrorView onPressRetry={refresh} />;
  if (!account) return <Loading />;
  return (
    <SettingsPage
      refreshControl={pullToRefresh({ onRefresh: () => void refresh(), refreshing: isRefreshing })}
    >
      <Animated.View style={[styles.content, fadeIn(300)]}>
        <Text contrast="low" role="heading">
          My plans
        </Text>
        {account.subscriptions?.map((subscription) => (
          <SubscriptionCard
            key={`${subscription.serviceOffer} ${subscription.current.code}`}
            subscription={subscription}
          />
        ))}
        <Text contrast="low" role="heading" style={styles.credits}>
          My credits
        </Text>
        <MasteringCard {...account} />
        <SamplesCard {...account.credits.samples} />
      </Animated.View>
    </SettingsPage>
  );
}

export const SettingsSubscriptionsScreen = () => (
  <SettingsSubscriptionsTemplate {...useSettingsSubscriptionsScreen()} />
);

const styles = StyleSheet.create({
  content: { gap: spacing.sm, padding: spacing.md },
  credits: { marginTop: spacing.sm },
});
