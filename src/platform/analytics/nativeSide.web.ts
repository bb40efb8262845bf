import { NativeModules } from 'react-native';
import { buildInfo } from '#/platform/buildInfo';
import { device } from '#/platform/device';

/** The library asks its native module about the device, and sends no lifecycle events without an answer. */
export function standInForNativeModule() {
  NativeModules.AnalyticsReactNative = {
    getContextInfo: async () => ({
      appName: 'TAVRO',
      appVersion: buildInfo.version,
      bundleId: buildInfo.androidPackage,
      locale: navigator.language,
      timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
      osName: device.osName,
      osVersion: device.osVersion,
      manufacturer: device.manufacturer,
      model: device.model,
      screenWidth: screen.width,
      screenHeight: screen.height,
      screenDensity: devicePixelRatio,
    }),
  };
}

/** The link that opened the page, as the native module reports one: its address and its parameters. */
export function describeOpeningLink() {
  const [load] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  const url = new URL(load?.name ?? location.href);
  if (load?.type !== 'navigate' || url.pathname + url.search === '/') return undefined;
  return { ...Object.fromEntries(new URLSearchParams(url.search)), url: url.href };
}
