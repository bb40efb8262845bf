import { Image } from 'react-native';
import type { PictureProps } from './types';

/** A browser draws every format, so the first script is spared a picture library. */
export const Picture = (props: PictureProps) => <Image {...props} />;
