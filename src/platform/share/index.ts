import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { Sharing } from './types';

export const share: Sharing = {
  text: (message) => Share.share({ message }),
  file: (uri) => shareAsync(uri),
};
