/*
 * Puts the annotation's anchor above the normal bubble when a message carries one.
 */
import { MessageBubble, type MessageTextProps } from '../messageText/MessageBubble';
import { AttachmentTypes } from '../constants';
import { AnnotationAttachment } from './AnnotationAttachment';

export function CustomMessageText(props: MessageTextProps) {
  const { message, isRightAlignment } = props;
  // Only the first annotation counts. The type checks below let a timestamp of 0 through, and
  // milliseconds become seconds: 83000 gives 83.
  const { assetId, timestamp } =
    message.attachments.find(({ type }) => type === AttachmentTypes.TavroAnnotation) ?? {};
  return (
    <>
      {typeof assetId === 'string' && typeof timestamp === 'number' && (
        <AnnotationAttachment
          cid={message.cid}
          annotationAssetId={assetId}
          annotationTimestamp={timestamp / 1000}
          isRightAlignment={isRightAlignment}
        />
      )}
      <MessageBubble {...props} />
    </>
  );
}
