// The authentication package as the service's web pages take it. The application imports none of this from here.
export { Languages } from '#/foundation/text';
export { MobileAppWebViewAuthProvider } from '../webview/page/MobileAppWebViewAuthProvider';
export * from './browser/authorizationEvents';
export { BrowserPlatformProvider } from './browser/BrowserPlatformProvider';
export { SessionStorage } from './browser/SessionStorage';
export { OAuthError } from './OAuthError';
export { AuthService } from './service/AuthService';
export type { AbstractAuthProvider, AbstractPlatformProvider } from './types';
