/*
 * Chooses the card for a message's attachment and puts it on the left or the right. The raw
 * attachment goes through readAttachment first, and the cards get only the result. State is looked
 * at before type, and an attachment of a type not listed gets a card only if it has a link
 * address.
 */
import { StyleSheet, View } from 'react-native';
import { palette, spacing } from '#/designsystem';
import type { Attachment } from '../client/types';
import { AttachmentStates, AttachmentTypes } from '../constants';
import { AudioAttachment } from './AudioAttachment';
import type { CardProps } from './card';
import { FileAttachment } from './FileAttachment';
import { GiphyAttachment } from './GiphyAttachment';
import { ImageAttachment } from './ImageAttachment';
import { LinkAttachment } from './LinkAttachment';
import { isGiphyLink } from './pictures';
import { readAttachment } from './readAttachment';
import { SessionAttachment } from './SessionAttachment';
import { VideoAttachment } from './VideoAttachment';
import { WebmAudioOnlyFormat } from './WebmAudioOnlyFormat';

/**
 * All three must hold: still processing, no thumbnail, and an address that ends in .webm. A
 * missing address gives false.
 */
const isWebmAudioFile = ({ state, thumbnailUrl, videoMessageWebmUrl }: Attachment) =>
  state === AttachmentStates.Processing && !thumbnailUrl && !!videoMessageWebmUrl?.endsWith('.webm');

function AttachmentContent(props: CardProps) {
  const { type, state, og_scrape_url } = props.attachment;
  // Before the switch, so that a deleted picture or track gets the file card with its notice and
  // not a card that opens it.
  if (state === AttachmentStates.Deleted) return <FileAttachment {...props} />;
  // Also before the switch, or a recording of type Raw would be drawn as a plain file.
  if (isWebmAudioFile(props.attachment)) return <WebmAudioOnlyFormat {...props} />;
  switch (type) {
    case AttachmentTypes.TavroImage:
      return <ImageAttachment {...props} />;
    case AttachmentTypes.TavroAudio:
      return <AudioAttachment {...props} />;
    case AttachmentTypes.TavroSessionLink:
      return <SessionAttachment {...props} />;
    case AttachmentTypes.TavroVideo:
    case AttachmentTypes.TavroVideoMessaging:
      return <VideoAttachment {...props} />;
    case AttachmentTypes.Text:
    case AttachmentTypes.Raw:
      return <FileAttachment {...props} />;
    case AttachmentTypes.Giphy:
      return <GiphyAttachment {...props} />;
    default:
      // Types without a case end here. One without a link address draws nothing.
      if (!og_scrape_url) return null;
      return isGiphyLink(og_scrape_url) ? <GiphyAttachment {...props} /> : <LinkAttachment {...props} />;
  }
}

/** Draws from the message as it is now and keeps no copy, so a card follows its asset's processing by itself. */
export function CustomAttachment({ attachment: raw, ...settings }: Omit<CardProps, 'backgroundColor'>) {
  // Everything below reads this result and not the raw value, which may be null or have fields of
  // the wrong type.
  const attachment = readAttachment(raw);
  // An annotation is drawn with the message's text.
  if (attachment.type === AttachmentTypes.TavroAnnotation) return null;
  return (
    <View style={[styles.card, { alignSelf: settings.isRightAlignment ? 'flex-end' : 'flex-start' }]}>
      <AttachmentContent {...settings} attachment={attachment} backgroundColor={palette.neutral[800]} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginTop: spacing.xxs } });
