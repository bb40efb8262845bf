import { Linking } from 'react-native';
import type { GetLaunchURL, OpenURL } from './types';

export const openURL: OpenURL = async (url) => {
  await Linking.openURL(url);
};

export const getLaunchURL: GetLaunchURL = () => Linking.getInitialURL();
