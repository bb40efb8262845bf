import { Alert } from 'react-native';
import type { ShowBlockingAlert } from './types';

export const showBlockingAlert: ShowBlockingAlert = ({ title, message, button }) =>
  new Promise((resolve) =>
    Alert.alert(title, message, [{ text: button, onPress: () => resolve() }], { cancelable: false }),
  );
