import { Dimensions } from 'react-native';
import { isPhone } from '#/platform/device';

// Fixed at the start: turning the device doesn't change what kind of device it is.
export const isSmallScreen = isPhone && Dimensions.get('window').width <= 375;
export const isLargeScreen = !isPhone;
export const isIosTablet = false;
