import { description } from './describeDevice';
import type { Device } from './types';

export { getDeviceTypeAsync, isPhone } from './describeDevice';

export const device: Device = { ...description, fontScale: 1, displayScale: 1 };
