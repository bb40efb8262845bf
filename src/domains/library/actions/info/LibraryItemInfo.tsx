/*
 * Draws the icon, the name and the subtitle of a track in a centred row, or nothing while there is
 * no track. The deleted and loading flags affect the subtitle alone, as no other part receives
 * them.
 */
import { StyleSheet, View } from 'react-native';
import type { ItemSummary } from '#/core/player';
import { AudioFile, AudioFileMastered } from '#/core/rows/itemIcons';
import { LibraryIconSize, spacing, Text } from '#/designsystem';
import { LibraryItemSubtitle } from '../../rows/subtitle/LibraryItemSubtitle';

/** The played track, as the full-screen player shows it. */
export function LibraryItemInfo({ libraryItem, isDeleted, isLoading }: Partial<ItemSummary>) {
  if (!libraryItem) return null;
  const Icon = libraryItem.isMaster ? AudioFileMastered : AudioFile;
  return (
    <View style={styles.row}>
      <Icon size={LibraryIconSize} />
      <View style={styles.texts}>
        <Text size="md" numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {libraryItem.name}
        </Text>
        <LibraryItemSubtitle item={libraryItem} isDeleted={isDeleted} isLoading={isLoading} />
      </View>
    </View>
  );
}

/**
 * flexShrink lets the text column give way beside the icon, so a long name is cut in the middle
 * instead of pushing the row wider.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.xl },
  texts: { flexShrink: 1, maxWidth: 450 },
  name: { fontWeight: 'bold' },
});
