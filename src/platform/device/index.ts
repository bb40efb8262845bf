import { requireOptionalNativeModule } from 'expo';
import * as ExpoDevice from 'expo-device';
import { PixelRatio } from 'react-native';
import type { Device, DeviceType } from './types';

const Types: Record<number, DeviceType | undefined> = {
  [ExpoDevice.DeviceType.PHONE]: 'phone',
  [ExpoDevice.DeviceType.TABLET]: 'tablet',
  [ExpoDevice.DeviceType.DESKTOP]: 'desktop',
  [ExpoDevice.DeviceType.TV]: 'tv',
};

const description = {
  type: Types[ExpoDevice.deviceType ?? ExpoDevice.DeviceType.UNKNOWN],
  osName: ExpoDevice.osName || undefined,
  osVersion: ExpoDevice.osVersion || undefined,
  manufacturer: ExpoDevice.manufacturer || undefined,
  model: ExpoDevice.modelName || undefined,
};

export const isPhone = description.type === 'phone';

export const getDeviceTypeAsync = async () => Types[await ExpoDevice.getDeviceTypeAsync()];

const display = requireOptionalNativeModule<{ displayScale: number }>('TavroDisplay');

export const device: Device = {
  ...description,
  fontScale: PixelRatio.getFontScale(),
  displayScale: display?.displayScale ?? 1,
};
