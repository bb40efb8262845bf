export { ClaimsNamespace, type Claims } from './accountEvents';
export type { PageProperties } from './host';
export type { CustomAnalyticsService } from './mobile/CustomAnalyticsService';
export { useInstallAttributedAnalytics } from './mobile/installAttribution';
export { getAnalytics, initAnalytics } from './mobile/singleton';
export { getSanitizedPageName, getXTavroAnalyticsV2 } from './pageContext';
export * from './plan/interactionSources';
export * from './plan/values';
export * from './vocabulary';
