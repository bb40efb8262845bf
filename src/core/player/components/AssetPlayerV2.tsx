import { Pressable, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { IconRowContainer } from '#/core/rows';
import { AudioFile, AudioFileMastered } from '#/core/rows/itemIcons';
import { LibraryIconSize, palette, spacing, Text } from '#/designsystem';
import type { AnalyticsInfo } from '../analyticsInfo';
import { openAssetPlayerV2BottomSheet } from '../sheet/assetPlayerV2BottomSheetStore';
import { useCurrentItemFromStore } from '../store/playerStore';
import { PlayerButtons } from './PlayerButtons';

type Props = Pick<ViewProps, 'onLayout' | 'style'> & { analyticsInfo: AnalyticsInfo };

/** Below this, the icon and three buttons would leave the title only a few letters. */
const NarrowWidth = 360;

export function AssetPlayerV2({ analyticsInfo, onLayout, style }: Props) {
  const { currentItem } = useCurrentItemFromStore();
  const isNarrow = useWindowDimensions().width < NarrowWidth;
  if (!currentItem) return null;

  const Icon = currentItem.libraryItem?.isMaster ? AudioFileMastered : AudioFile;
  const open = () => openAssetPlayerV2BottomSheet(analyticsInfo);
  return (
    // The bar takes every press that its buttons leave. A screen reader gets the title as a button of its own,
    // since it cannot reach buttons inside a button.
    <Pressable
      testID="mini-player"
      accessible={false}
      tabIndex={-1}
      onPress={open}
      onLayout={onLayout}
      style={({ pressed }) => [styles.bar, style, pressed && styles.pressed]}
    >
      <Pressable
        role="button"
        aria-label={`Open player: ${currentItem.title}`}
        onPress={open}
        style={({ pressed }) => [styles.item, isNarrow && styles.withoutIcon, pressed && styles.pressed]}
      >
        {!isNarrow && (
          <IconRowContainer>
            <Icon size={LibraryIconSize} />
          </IconRowContainer>
        )}
        <Text size="md" numberOfLines={1} ellipsizeMode="middle" style={styles.title}>
          {currentItem.title}
        </Text>
      </Pressable>
      <View style={styles.buttons}>
        <PlayerButtons analyticsInfo={analyticsInfo} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingHorizontal: spacing.md,
    backgroundColor: palette.neutral[900],
    borderBottomWidth: 1,
    borderBottomColor: palette.neutral[700],
  },
  pressed: { opacity: 0.6 },
  item: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  withoutIcon: { minHeight: 62, paddingLeft: spacing.sm },
  title: { flexShrink: 1, fontWeight: 'bold', paddingRight: spacing.md },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingRight: spacing.sm },
});
