/*
 * Draws a picture attachment with two addresses made from its preview, one for the card and one
 * for the viewer.
 */
import type { CardProps } from './card';
import { PictureCard } from './PictureCard';
import { getImageUrl } from './pictures';

export function ImageAttachment({ attachment, onLongPress }: CardProps) {
  const { previewUrl, title, original_width: width, original_height: height } = attachment;
  if (!previewUrl) return null;
  // The original size is passed only when both sides are known and not zero.
  return (
    <PictureCard
      label={title ? `Picture: ${title}` : 'Picture'}
      uri={getImageUrl(previewUrl, 480)}
      fullSizeUri={getImageUrl(previewUrl, 1000)}
      originalSize={width && height ? { width, height } : undefined}
      onLongPress={onLongPress}
    />
  );
}
