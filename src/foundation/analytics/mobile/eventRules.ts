/*
 * Decides which events the phone's client treats as urgent and which properties it adds to them.
 * `createEnrichment` reads the device once and returns a function that the client applies to event
 * after event.
 */
import { Mask, maskSecrets } from '#/foundation/secrets';
import type { AnalyticsEvent, Properties } from '#/platform/analytics/types';
import type { Device, DeviceType } from '#/platform/device/types';
import { CtaGoal } from '../plan/values';
import { AnalyticsPlatformName } from '../vocabulary';

const UrgentEvents: unknown[] = ['Asset Played', 'Action Attributed'];
const UrgentGoals: unknown[] = [CtaGoal.UseABPlayer];

/**
 * A 'CTA Clicked' event is urgent only for a listed goal, here 'Use AB Player'; other clicks are
 * not.
 */
export const isUrgent = ({ type, event, properties }: AnalyticsEvent) =>
  type === 'track' &&
  (UrgentEvents.includes(event) || (event === 'CTA Clicked' && UrgentGoals.includes(properties?.cta_goal)));

export const deviceTypeBeautifier = (type: DeviceType | undefined) => type ?? 'unknown';

/**
 * One scale other than 1 is enough: font 1.3 with display 1 counts as customized.
 */
export const getDeviceScale = ({ fontScale, displayScale }: Device) => ({
  device_scale_customized: fontScale !== 1 || displayScale !== 1,
  device_scale_display: displayScale,
  device_scale_font: fontScale,
});

/** The client reports a link with each parameter as a property, also the code that ends a sign-in. */
const maskLink = (link: Properties = {}) =>
  maskSecrets(link.code ? { ...link, code: Mask } : link) as Properties;

export function createEnrichment(device: Device) {
  const deviceProperties = {
    device_kind: deviceTypeBeautifier(device.type),
    device_os_name: device.osName?.toLowerCase() ?? 'unknown',
    device_os_version: device.osVersion,
    platform: AnalyticsPlatformName.Mobile,
  };
  const scale = getDeviceScale(device);

  return (event: AnalyticsEvent): AnalyticsEvent => {
    // Other types, such as 'identify', come back as the same object, without device properties.
    if (event.type !== 'track' && event.type !== 'screen') return event;
    // Later spreads win, so an event's own `platform` replaces 'Mobile'.
    const properties = {
      ...deviceProperties,
      ...(event.event === 'Application Opened' ? scale : {}),
      ...(event.event === 'Deep Link Opened' ? maskLink(event.properties) : event.properties),
    };
    return { ...event, properties };
  };
}
