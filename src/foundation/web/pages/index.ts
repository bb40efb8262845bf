// For the service's web pages. The phone application calls none of this, so no other index lists it.
export * from '#/foundation/analytics/webPages/AbstractSegmentService';
export * from '#/foundation/analytics/webPages/campaignCookies';
export * from '#/foundation/analytics/webPages/getXTavroAnalytics';
export * from './addresses';
export * from './BrowserLogger';
export * from './ConsoleLogService';
export * from './eventBus';
export * from './fetching';
export * from './openLink';
export * from './ScriptLoader';
