/*
 * Draws one recommended channel as a pressable row of picture, title and description. Missing
 * texts are left out, and the app's icon stands in for a missing picture.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';
import { Picture } from '#/platform/picture';

/**
 * Metro turns a required image into a number that stands for the asset, hence the cast. The path
 * must be a literal for the bundler to find it.
 */
const applicationIcon = require('../../../../assets/icon.png') as number;

type Props = { imageURI?: string; title?: string; description?: string; onPress: () => void };

export function RecommendationItem({ imageURI, title, description, onPress }: Props) {
  // The picture is hidden from screen readers. A long description is shortened in the middle,
  // which keeps its start and its end readable.
  return (
    <TouchableOpacity role="button" onPress={onPress} style={styles.row}>
      <View aria-hidden>
        <Picture source={imageURI ? { uri: imageURI } : applicationIcon} style={styles.picture} />
      </View>
      <View style={styles.texts}>
        {!!title && <Text numberOfLines={1}>{title}</Text>}
        {!!description && (
          <Text size="sm" contrast="low" numberOfLines={1} ellipsizeMode="middle">
            {description}
          </Text>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
  },
  picture: { width: 36, height: 36, borderRadius: 2, backgroundColor: palette.neutral[900] },
  texts: { flex: 1 },
});
