/*
 * Shows the icon, name and format of one library item in a centred row. A deleted item reads 'No
 * info available' in place of the format, and an unknown format leaves that line empty.
 */
import { StyleSheet, View } from 'react-native';
import { AudioFile, AudioFileMastered, type ItemSummary } from '#/core/player';
import { isLargeScreen, LibraryIconSize, spacing, Text } from '#/designsystem';

export function LibraryItemInfo({ libraryItem, isDeleted }: ItemSummary) {
  const Icon = libraryItem.isMaster ? AudioFileMastered : AudioFile;
  return (
    <View style={styles.row}>
      <Icon size={LibraryIconSize} />
      <View style={styles.texts}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {libraryItem.name}
        </Text>
        <Text size="sm" contrast="low">
          {isDeleted ? 'No info available' : libraryItem.audioInfo?.format?.toUpperCase()}
        </Text>
      </View>
    </View>
  );
}

/**
 * The width cap is what cuts a long name, and the cut falls in the middle so both ends stay
 * visible.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.xl },
  texts: { maxWidth: isLargeScreen ? 450 : 250 },
  name: { fontWeight: 'bold' },
});
