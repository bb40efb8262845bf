/*
 * Draws the attachment as a file card that hands its WebM address to openOutside when pressed, and
 * logs an error for that address.
 */
import { useEffect } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { openOutside } from '#/foundation/web/openOutside';
import type { CardProps } from './card';
import { CardPressable } from './CardPressable';
import { FileAttachment } from './FileAttachment';

export function WebmAudioOnlyFormat(props: CardProps) {
  const audioUrl = props.attachment.videoMessageWebmUrl ?? '';
  useEffect(() => {
    // The effect is keyed on the address, so drawing the card again with the same one adds no log
    // entry.
    log.error('Yet another case of WebM format (Audio only)', EventIds.WebmFileFormatWarning, undefined, {
      audioUrl,
    });
  }, [audioUrl]);

  return (
    <CardPressable role="link" onPress={() => void openOutside(audioUrl)} onLongPress={props.onLongPress}>
      <FileAttachment {...props} />
    </CardPressable>
  );
}
