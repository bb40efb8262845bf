/*
 * Carries a user through signing in, loading the user record and signing out, while tokens and
 * redirects are left to the auth provider. A login packs its context into an auth state. When the
 * redirect comes back, that state is validated, the backend reconciles the user, and both results
 * are kept together. Analytics properties are built from that pair, so there are none before a
 * completed login or after a logout.
 */
import type { Environment } from '#/foundation/config';
import type { Logger } from '#/foundation/logging';
import { isUnauthenticated } from '../../graphql/errors/isUnauthenticated';
import { AuthEventIds } from '../AuthEventIds';
import { OAuthError } from '../OAuthError';
import type {
  AbstractAuthProvider,
  AbstractPlatformProvider,
  AuthState,
  LoginOptions,
  RedirectResult,
  UserRecord,
} from '../types';
import { createAnalyticsProperties, type CompletedLogin } from './analyticsProperties';
import { askBackend } from './askBackend';
import { CurrentUserQuery, ReconcileUserMutation } from './user.generated';

type Options<Provider> = {
  authProvider: Provider;
  platformProvider: AbstractPlatformProvider;
  homepageForAnalyticsFallback?: string;
  environment: Environment;
  log: Logger;
};

/** The steps of signing in. All that depends on the platform is left to the two providers. */
export class AuthService<Provider extends AbstractAuthProvider = AbstractAuthProvider> {
  protected readonly authProvider: Provider;
  protected readonly log: Logger;
  private readonly initialization: Promise<void>;
  private completedLogin?: CompletedLogin;

  constructor(private readonly options: Options<Provider>) {
    this.authProvider = options.authProvider;
    this.log = options.log;
    this.initialization = this.authProvider.init();
    // Its failure is told to whoever waits for it, which may be seconds later.
    this.initialization.catch(() => undefined);
  }

  checkOrWaitForOngoingAuthentication() {
    return this.initialization;
  }

  login(options: LoginOptions) {
    const { platformProvider, homepageForAnalyticsFallback } = this.options;
    // This state has to hold whatever is wanted after the redirect: `reconcile` reads
    // `migrateAssetsOnSignup` from it, and the analytics traits read the home page, referrer and
    // UTM parameters.
    const authState: AuthState = {
      appState: options.appState,
      migrateAssetsOnSignup: options.migrateAssetsOnSignup,
      homePage: options.homePage ?? platformProvider.getDefaultHomePage() ?? homepageForAnalyticsFallback,
      documentReferrer: platformProvider.getDocumentReferrer(),
      utmParams: platformProvider.getUTMParams(),
    };
    return this.authProvider.redirectToLogin(authState, options);
  }

  async handleCodeStateAndError(result: RedirectResult) {
    // An error in the redirect is settled first, so no code is validated and no user reconciled
    // for a login that was refused.
    if (result.error) return this.authProvider.handleError(result.error, result.errorDescription);
    const { authState } = await this.authProvider.validateCodeAndState(result);
    // The field is assigned only after `reconcile` has resolved, so a login that fails there adds
    // no analytics properties.
    this.completedLogin = { authState, reconcileApiResponse: await this.reconcile(authState) };
  }

  getAccessToken(refused?: string) {
    return this.authProvider.getAccessToken(refused);
  }

  async getUser(): Promise<UserRecord | null> {
    try {
      // The `await` matters: without it a rejection would pass by the `catch` below, and a refused
      // token would never lead to a check with the provider. The second `fetchUser` is outside the
      // `try`, so there is one repeat at most.
      return await this.fetchUser();
    } catch (error) {
      // The backend doesn't know a token that isn't due. Only the identity provider can say that it is over.
      if (isUnauthenticated(error) && (await this.authProvider.silentlyCheckLogin())) return this.fetchUser();
      throw error;
    }
  }

  getAnalyticsProperties() {
    if (!this.completedLogin) return undefined;
    return createAnalyticsProperties({
      ...this.completedLogin,
      isLoggedOnBehalf: this.authProvider.getIsLoggedOnBehalf(),
      targetUrl: this.options.platformProvider.getTargetUrl(),
      log: this.log,
    });
  }

  logout(returnUrl?: string) {
    // Cleared before the provider is asked, so the properties are gone even if its logout fails.
    this.completedLogin = undefined;
    return this.authProvider.logout(returnUrl);
  }

  private async fetchUser() {
    const token = await this.getAccessToken();
    // No token means nobody is signed in, which is answered with null and without a request.
    return token ? (await askBackend(token, CurrentUserQuery)).currentUser : null;
  }

  private async reconcile({ migrateAssetsOnSignup }: AuthState) {
    try {
      const token = await this.getAccessToken();
      return (await askBackend(token, ReconcileUserMutation, { migrateAssetsOnSignup })).reconcileUser;
    } catch (cause) {
      this.log.warn('Failed to reconcile the user', AuthEventIds.ReconcileAuthUserFailed, cause);
      // The cause is logged and kept, but callers see one error code for whatever went wrong, be
      // it the token, the network or the backend.
      throw new OAuthError('reconcile_error', 'The service did not take the user', { cause });
    }
  }
}
