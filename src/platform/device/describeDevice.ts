// The package brings its own browser version, which reads the user agent.
import * as ExpoDevice from 'expo-device';
import type { DeviceType } from './types';

const Types: Record<number, DeviceType | undefined> = {
  [ExpoDevice.DeviceType.PHONE]: 'phone',
  [ExpoDevice.DeviceType.TABLET]: 'tablet',
  [ExpoDevice.DeviceType.DESKTOP]: 'desktop',
  [ExpoDevice.DeviceType.TV]: 'tv',
};

export const description = {
  type: Types[ExpoDevice.deviceType ?? ExpoDevice.DeviceType.UNKNOWN],
  osName: ExpoDevice.osName || undefined,
  osVersion: ExpoDevice.osVersion || undefined,
  manufacturer: ExpoDevice.manufacturer || undefined,
  model: ExpoDevice.modelName || undefined,
};

export const isPhone = description.type === 'phone';

export const getDeviceTypeAsync = async () => Types[await ExpoDevice.getDeviceTypeAsync()];
