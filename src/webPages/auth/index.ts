// The authentication package as the web pages take it.
export { Languages } from '#/foundation/text';
export { OAuthError } from '#/identity/auth/OAuthError';
export { AuthService } from '#/identity/auth/service/AuthService';
export type { AbstractAuthProvider, AbstractPlatformProvider } from '#/identity/auth/types';
export * from './authorizationEvents';
export { BrowserPlatformProvider } from './BrowserPlatformProvider';
export { MobileAppWebViewAuthProvider } from './MobileAppWebViewAuthProvider';
export { SessionStorage } from './SessionStorage';
