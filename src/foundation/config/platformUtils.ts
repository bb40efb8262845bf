import { isDesktopApp as isInDesktopShell } from '#/foundation/web/isDesktopApp';
import { device } from '#/platform/device';

// The phone application is native also when it runs in a browser: "web" is the service's web application.
export const isNativeApp: boolean = true;
export const isWeb: boolean = false;
export const isDesktopApp = isInDesktopShell();
export const isDesktopDevice = device.type === 'desktop';
export const hasAccessToFullNativeAudioEngine: boolean = true;

export const platformUtils = {
  isNativeApp,
  isWeb,
  isDesktopApp,
  isDesktopDevice,
  hasAccessToFullNativeAudioEngine,
};
