import { Image } from 'expo-image';
import type { PictureProps } from './types';

/** React Native's own `Image` draws no SVG. The key keeps a recycled row from showing its last picture. */
export function Picture(props: PictureProps) {
  const { source } = props;
  return <Image {...props} recyclingKey={typeof source === 'object' ? source.uri : undefined} />;
}
