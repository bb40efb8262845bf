/*
 * Draws a web link as a card with its title, its address and, where there is one, a thumbnail. The
 * text shows title_link, while a press opens og_scrape_url through openOutside.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';
import { openOutside } from '#/foundation/web/openOutside';
import { CardRadius, CardWidth, type CardProps } from './card';
import { CardPressable } from './CardPressable';

export function LinkAttachment({ attachment, backgroundColor, onLongPress }: CardProps) {
  const { title, title_link, thumb_url, og_scrape_url } = attachment;
  // Both texts are required, and only the thumbnail may be missing.
  if (!title || !title_link) return null;
  // The role replaces the button role that CardPressable sets by default, so that a screen reader
  // announces a link.
  return (
    <CardPressable
      role="link"
      onPress={() => og_scrape_url && void openOutside(og_scrape_url)}
      onLongPress={onLongPress}
      style={[styles.card, { backgroundColor }]}
    >
      {!!thumb_url && (
        <Image
          accessibilityLabel=""
          source={{ uri: thumb_url }}
          contentFit="cover"
          style={styles.thumbnail}
        />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1}>{title}</Text>
        <Text size="sm" numberOfLines={1} color={palette.primary[500]}>
          {title_link}
        </Text>
      </View>
    </CardPressable>
  );
}

/**
 * The thumbnail reaches the edges of the card, and overflow cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: CardWidth, borderRadius: CardRadius, overflow: 'hidden' },
  thumbnail: { height: 135, backgroundColor: palette.neutral[700] },
  texts: { paddingHorizontal: spacing.sm, paddingVertical: spacing.xs },
});
