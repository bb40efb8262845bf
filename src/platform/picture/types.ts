import type { ImageRequireSource, ImageStyle, StyleProp } from 'react-native';

/** A picture that covers its box, in any format that the service sends. */
export type PictureProps = {
  source: { uri: string } | ImageRequireSource;
  style?: StyleProp<ImageStyle>;
  onError?: () => void;
  testID?: string;
};
