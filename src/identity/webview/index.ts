// Kept apart from the floor's index, so that it loads with the first screen that hosts a page.
export type { WebViewHandle, WebViewMessageEvent } from '#/platform/webView/types';
export { openAddressFromPage } from './addresses';
export * from './bridge';
export { DeviceType, TavroMobileEventType, requestType } from './protocol';
export { TavroAppWebview } from './TavroAppWebview';
export { useWebViewInit } from './useWebViewInit';
