/*
 * Creates and hands out the app's one analytics service. `initAnalytics` has to run before
 * `getAnalytics`, which throws otherwise; calling it again returns the same service.
 */
import { Config } from '#/foundation/config';
import { createAnalyticsClient } from '#/platform/analytics';
import { device } from '#/platform/device';
import { CustomAnalyticsService } from './CustomAnalyticsService';
import { createEnrichment, isUrgent } from './eventRules';

let analytics: CustomAnalyticsService | undefined;

const createClient = () =>
  createAnalyticsClient({
    writeKey: Config.segmentAnalyticsApiKey,
    eventsUrl: Config.analyticsEventsUrl,
    settingsUrl: Config.analyticsSettingsUrl,
    debug: Config.isDevBuild,
    flushAt: 3,
    flushIntervalMs: 10_000,
    isUrgent,
    enrich: createEnrichment(device),
  });

/**
 * `??=` evaluates its right side only while the variable is unset, so a repeated call doesn't
 * create a second client.
 */
export const initAnalytics = () => (analytics ??= new CustomAnalyticsService(createClient()));

export function getAnalytics() {
  if (!analytics) throw new Error('Analytics service not initialized');
  return analytics;
}
