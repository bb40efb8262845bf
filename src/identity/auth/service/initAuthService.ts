/*
 * Builds the mobile auth service with its two providers and holds it for the life of the module.
 */
import type { CustomAnalyticsService } from '#/foundation/analytics';
import { Config } from '#/foundation/config';
import { log } from '#/foundation/logging';
import { FusionAuthProvider } from '../oauth/FusionAuthProvider';
import { AuthServiceMobile } from './AuthServiceMobile';
import { MobilePlatformProvider } from './MobilePlatformProvider';

let authService: AuthServiceMobile | undefined;

/**
 * Only the first call builds anything. Later calls get the same instance, and the `analytics` they
 * pass is ignored.
 */
export const initAuthService = (analytics: CustomAnalyticsService) =>
  (authService ??= new AuthServiceMobile({
    authProvider: new FusionAuthProvider(),
    platformProvider: new MobilePlatformProvider(analytics),
    environment: Config.environment,
    log: log.getInstance('AuthService'),
  }));
