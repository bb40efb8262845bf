import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar, BottomSheetModal, Button, spacing, Text } from '#/designsystem';
import { commonBottomSheetModalProps } from '../../people/commonBottomSheetModalProps';
import { CoverImage } from '../../people/CoverImage';
import { closeJoinChannelBottomSheet, useJoinChannelBottomSheetStore } from './joinChannelBottomSheetStore';

export function JoinChannelBottomSheet() {
  const { sheet } = useJoinChannelBottomSheetStore();
  return (
    <BottomSheetModal
      {...sheet}
      {...commonBottomSheetModalProps}
      onDismiss={closeJoinChannelBottomSheet}
      accessibilityLabel="Join channel"
    >
      <JoinChannelBottomSheetView />
    </BottomSheetModal>
  );
}

export function JoinChannelBottomSheetView() {
  const { data } = useJoinChannelBottomSheetStore();
  const { bottom } = useSafeAreaInsets();
  if (!data) return null;
  const { coverUrl, channelName, owner, description, onPress } = data;
  return (
    <>
      <CoverImage coverUrl={coverUrl} />
      {/* The sheet itself keeps clear of a bottom inset. */}
      <View style={[styles.column, !coverUrl && styles.belowHandle, !bottom && styles.aboveEdge]}>
        <Text size="lg" role="heading" numberOfLines={1} style={styles.name}>
          {channelName}
        </Text>
        <View style={styles.owner}>
          <Avatar key={owner.avatarUrl} isRound size={24} name={owner.name} avatarUrl={owner.avatarUrl} />
          <Text size="lg" numberOfLines={1} style={styles.ownerName}>
            {owner.name}
          </Text>
        </View>
        <Text contrast="low" numberOfLines={10} style={styles.description}>
          {description}
        </Text>
        <Button isRounded size="sm" title="Join channel" onPress={onPress} style={styles.button} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: 32 },
  belowHandle: { paddingTop: spacing.xxl },
  aboveEdge: { paddingBottom: spacing.xl },
  name: { marginTop: spacing.md },
  owner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    maxWidth: '80%',
    marginTop: spacing.sm,
  },
  ownerName: { flexShrink: 1 },
  description: { marginTop: spacing.lg, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.lg },
});
