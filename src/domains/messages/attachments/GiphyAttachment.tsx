/*
 * Draws a GIF and, below it, either buttons for its actions or a line that tells where it came
 * from. A pressed button hands its name and value to handleAction. GIF links come here as well,
 * and without giphy data or actions they show the picture alone.
 */
import { StyleSheet, View } from 'react-native';
import { Button, spacing, Text } from '#/designsystem';
import { CardWidth, type CardProps } from './card';
import { PictureCard } from './PictureCard';

export function GiphyAttachment({ attachment, onLongPress, handleAction, isRightAlignment }: CardProps) {
  const { thumb_url, giphy, actions = [], title } = attachment;
  if (!thumb_url) return null;
  // The actions are copied before they are reversed, because reverse() works in place and would
  // turn the attachment's own list round at each render. So send, shuffle, cancel is drawn as
  // cancel, shuffle, send.
  return (
    <View style={[styles.column, { alignItems: isRightAlignment ? 'flex-end' : 'flex-start' }]}>
      <PictureCard
        label={title ? `GIF: ${title}` : 'GIF'}
        uri={thumb_url}
        fullSizeUri={giphy?.original?.url ?? thumb_url}
        onLongPress={onLongPress}
      />
      {actions.length > 0 && (
        <View style={styles.actions}>
          {[...actions].reverse().map(({ name, value, text }, position) => (
            <Button
              key={position}
              size="sm"
              title={text}
              variant={value === 'send' ? 'primary' : 'ghost'}
              onPress={() => name && value && handleAction?.(name, value)}
              style={styles.action}
            />
          ))}
        </View>
      )}
      {!actions.length && giphy && (
        <Text size="xs" contrast="low">
          Posted using /giphy
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.xxs },
  actions: { flexDirection: 'row', minWidth: CardWidth, gap: spacing.xs },
  action: { flex: 1, paddingHorizontal: 0 },
});
