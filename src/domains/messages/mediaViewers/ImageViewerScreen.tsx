import { Image } from 'expo-image';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { fitContainer, ResumableZoom } from 'react-native-zoom-toolkit';
import { spacing } from '#/designsystem';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { isWebAddress } from '#/foundation/web/openOutside';
import { ViewerFrame } from './ViewerFrame';

export function ImageViewerScreen({ route }: ScreenProps<typeof ScreenName.ImageViewer>) {
  const { imageUrl } = route.params;
  const { width, height } = useWindowDimensions();
  const [aspectRatio, setAspectRatio] = useState<number>();
  const [hasFailed, setHasFailed] = useState(!isWebAddress(imageUrl));

  return (
    <ViewerFrame isLoading={!aspectRatio && !hasFailed} hasFailed={hasFailed} closeButtonTop={spacing.md}>
      <ResumableZoom extendGestures maxScale={5}>
        <Image
          source={{ uri: imageUrl }}
          accessibilityLabel="Picture"
          // Android decodes for any other fit no more than the view's own size, which is a blur once zoomed.
          contentFit="fill"
          onLoad={({ source }) => setAspectRatio(source.width / source.height || 1)}
          onError={() => setHasFailed(true)}
          // No larger than the picture, so that a drag stops at its edges.
          style={aspectRatio ? fitContainer(aspectRatio, { width, height }) : { width, height, opacity: 0 }}
        />
      </ResumableZoom>
    </ViewerFrame>
  );
}
