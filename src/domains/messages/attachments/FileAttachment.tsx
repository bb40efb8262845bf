/*
 * Draws a card with an icon chosen by type, a title, and below it either the size or a notice of
 * deletion. CustomAttachment sends text and raw files here, and deleted files of other types too,
 * which is why there is an icon for video. The card doesn't react to a press.
 */
import { StyleSheet, View } from 'react-native';
import {
  palette,
  RawFileOutlined,
  spacing,
  Text,
  TextFileOutlined,
  VideoSquareOutlined,
} from '#/designsystem';
import { formatBytes } from '#/foundation/files';
import { BotMessage } from '../messageText/BotMessage';
import { AttachmentStates, AttachmentTypes } from '../constants';
import { CardRadius, CardWidth, type CardProps } from './card';

/**
 * Types other than video and text share the raw icon, so a deleted picture or track gets it as
 * well.
 */
function FileIcon({ type }: { type: string }) {
  if (type === AttachmentTypes.TavroVideo || type === AttachmentTypes.TavroVideoMessaging)
    return <VideoSquareOutlined size={48} />;
  return type === AttachmentTypes.Text ? <TextFileOutlined size={48} /> : <RawFileOutlined size={48} />;
}

export function FileAttachment({ attachment, backgroundColor }: CardProps) {
  const { type, state, file_size } = attachment;
  // An empty title also gives way to the fallback, which ?? would not do.
  const title = attachment.title || attachment.fallback;
  if (!type || !title) return null;

  const isDeleted = state === AttachmentStates.Deleted;
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <FileIcon type={type} />
      <View style={styles.texts}>
        <Text numberOfLines={1} ellipsizeMode="middle">
          {title}
        </Text>
        {isDeleted && <BotMessage text="This file was deleted" />}
        {/* A file that was just sent has no size yet. */}
        {!isDeleted && !!file_size && (
          <Text size="sm" contrast="low">
            {formatBytes(file_size)}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CardWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    padding: spacing.xs,
    borderRadius: CardRadius,
    borderWidth: 1,
    borderColor: palette.neutral[700],
  },
  texts: { flex: 1, maxWidth: 180 },
});
