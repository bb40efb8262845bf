import { StyleSheet, View } from 'react-native';
import { GenericStateView, spacing } from '#/designsystem';
import { ChannelRecommendations } from '../recommendations/ChannelRecommendations';
import type { ListKind } from './channelFilter';
import { ColoredMessages } from './ColoredMessages';

const Quiet = {
  icon: { Component: ColoredMessages },
  title: 'Pretty quiet in here',
  subtitle: 'Invite your friends to collaborate on the go.',
};

export function EmptyChannelsState({ show }: { show: ListKind }) {
  if (show !== 'channels') return <GenericStateView {...Quiet} />;
  return (
    <View style={styles.column}>
      <GenericStateView {...Quiet} containerStyles={styles.state} headerStyles={styles.header} />
      <View style={styles.recommendations}>
        <ChannelRecommendations />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, width: '100%', paddingBottom: spacing.mg },
  state: { flexGrow: 1, marginHorizontal: 0 },
  header: { marginBottom: 0 },
  recommendations: { flexGrow: 2 },
});
