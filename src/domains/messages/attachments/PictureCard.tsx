/*
 * Shows a picture that opens in the image viewer when pressed, for both image and GIF cards. It
 * passes the shared card limits on to ResizableImage, which does the sizing.
 */
import { navigate, ScreenName } from '#/foundation/navigation';
import { CardRadius, CardWidth, PictureHeight } from './card';
import { CardPressable } from './CardPressable';
import type { Size } from './pictures';
import { ResizableImage } from './ResizableImage';

type Props = {
  label: string;
  uri: string;
  fullSizeUri: string;
  /**
   * The GIF card leaves it out, and room is then reserved from the maximum size.
   */
  originalSize?: Size;
  onLongPress?: () => void;
};

export function PictureCard({ label, uri, fullSizeUri, originalSize, onLongPress }: Props) {
  return (
    <CardPressable
      aria-label={label}
      onPress={() => navigate(ScreenName.ImageViewer, { imageUrl: fullSizeUri })}
      onLongPress={onLongPress}
    >
      <ResizableImage
        uri={uri}
        originalSize={originalSize}
        maxWidth={CardWidth}
        maxHeight={PictureHeight}
        borderRadius={CardRadius}
      />
    </CardPressable>
  );
}
