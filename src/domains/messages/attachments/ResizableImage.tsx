/*
 * Shows a picture scaled to fit its limits, with a loading indicator until its size has been
 * measured. The height of the room is settled first, and the measured size only decides how the
 * picture fits into it.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Image as ImageLoader, StyleSheet, View } from 'react-native';
import { LoadingIndicator, palette } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { fitInside, type Size } from './pictures';

type Props = {
  uri: string;
  maxWidth: number;
  maxHeight: number;
  borderRadius: number;
  /** Where the service has told it. */
  originalSize?: Size;
};

function useImageSize(uri: string) {
  const [size, setSize] = useState<Size>();
  useEffect(() => {
    // Each run of the effect has its own flag, which the cleanup lowers. An answer that comes
    // after the address has changed or the component has gone is then dropped.
    let isCurrent = true;
    ImageLoader.getSize(
      uri,
      (width, height) => isCurrent && setSize({ width, height }),
      (error) => log.warn('Failed to load image size', EventIds.ImageSizeFailed, error),
    );
    return () => void (isCurrent = false);
  }, [uri]);
  return size;
}

/** Its room has its final height from the start, so that no message moves when the picture arrives. */
export function ResizableImage({ uri, maxWidth, maxHeight, borderRadius, originalSize }: Props) {
  const size = useImageSize(uri);
  const max = { width: maxWidth, height: maxHeight };
  // Must not depend on the measured size, or the height would change when that arrives.
  const room = fitInside(originalSize ?? max, max);

  if (!size)
    return (
      <View style={[styles.room, styles.waiting, room, { borderRadius }]}>
        <LoadingIndicator style={styles.indicator} />
      </View>
    );
  // A side of zero gives no ratio to scale by.
  if (!size.width || !size.height) return null;
  // The picture is fitted to the height of the room and not to maxHeight, so it can't outgrow the
  // space that was reserved.
  return (
    <View style={[styles.room, { height: room.height }]}>
      <Image
        accessibilityLabel=""
        source={{ uri }}
        contentFit="cover"
        style={[fitInside(size, { width: maxWidth, height: room.height }), { borderRadius }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { alignItems: 'center', justifyContent: 'center' },
  waiting: { backgroundColor: palette.neutral[900] },
  indicator: { margin: 10 },
});
