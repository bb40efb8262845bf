import type { Device, DeviceType } from './types';

const agent = navigator.userAgent;
const [, osVersion, model] = agent.match(/Android ([\d.]+); ([^;)]+)/) ?? [];

function readType(): DeviceType {
  if (/iPad/.test(agent)) return 'tablet';
  if (/Mobile/.test(agent)) return 'phone';
  return /Android/.test(agent) ? 'tablet' : 'desktop';
}

export const device: Device = {
  type: readType(),
  osName: agent.match(/Android|Windows|Mac OS/)?.[0] ?? agent.match(/Linux/)?.[0],
  osVersion,
  model,
  fontScale: 1,
  displayScale: 1,
};

export const isPhone = device.type === 'phone';

export const getDeviceTypeAsync = async () => device.type;
