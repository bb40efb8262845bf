import { requireOptionalNativeModule } from 'expo';
import { PixelRatio } from 'react-native';
import { description } from './describeDevice';
import type { Device } from './types';

export { getDeviceTypeAsync, isPhone } from './describeDevice';

const display = requireOptionalNativeModule<{ displayScale: number }>('TavroDisplay');

export const device: Device = {
  ...description,
  fontScale: PixelRatio.getFontScale(),
  displayScale: display?.displayScale ?? 1,
};
