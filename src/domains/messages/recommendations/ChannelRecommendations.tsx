/*
 * Shows channels the member may join as rows on a card. The hook supplies the list and its state,
 * and a press on a row passes that recommendation to offerToJoin, which opens the join sheet with
 * the channel's details and a handler for going there.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheetKeys, dismissBottomSheet, Loading, spacing, Text } from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { openJoinChannelBottomSheet } from '../channelSheets/join/joinChannelBottomSheetStore';
import { RecommendationItem } from './RecommendationItem';
import { ShadowWrapper } from './ShadowWrapper';
import { useChannelRecommendations, type Recommendation } from './useChannelRecommendations';

function offerToJoin({ id, type, title, description, owner, coverUrl }: Recommendation) {
  // Handed to the sheet, and not run by the press on the row.
  async function onPress() {
    // Waits until the sheet is dismissed, so that it does not lie over the channel's screen.
    await dismissBottomSheet(BottomSheetKeys.JOIN_CHANNEL);
    // Nothing is joined here; the flag passes that on to the channel's screen.
    navigate(ScreenName.MessagesChannel, {
      channelId: id,
      channelType: type,
      isUserJoiningCommunityChannel: true,
    });
  }
  openJoinChannelBottomSheet({ data: { owner, channelName: title, description, coverUrl, onPress } });
}

export function ChannelRecommendations() {
  const { recommendations, isLoading, userHasNoRecommendationLeftToJoin } = useChannelRecommendations();
  // An empty list alone is not enough to hide the card: while loading, it shows the indicator
  // instead.
  if (!isLoading && userHasNoRecommendationLeftToJoin) return null;
  // The indicator depends on the list being empty, so rows already there stay in view during a
  // later load.
  return (
    <ShadowWrapper>
      <Text size="sm" contrast="low" role="heading" style={styles.label}>
        RECOMMENDATIONS
      </Text>
      {recommendations.length === 0 && (
        <View style={styles.loading}>
          <Loading />
        </View>
      )}
      {recommendations.map((each) => (
        <RecommendationItem
          key={each.id}
          imageURI={each.coverUrl}
          title={each.title}
          description={each.description}
          onPress={() => offerToJoin(each)}
        />
      ))}
    </ShadowWrapper>
  );
}

const styles = StyleSheet.create({
  label: { paddingHorizontal: spacing.md, paddingVertical: spacing.xs },
  loading: { minHeight: 90 },
});
