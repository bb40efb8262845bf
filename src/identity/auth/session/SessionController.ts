import { addNotification, closeAllNotifications } from '#/designsystem';
import type { CustomAnalyticsService } from '#/foundation/analytics';
import { runEach, withinTime } from '#/foundation/async';
import { EventIds, log as rootLog } from '#/foundation/logging';
import { registerDeviceWithUserId } from '#/foundation/push';
import { createStore, endUserWork, resetUserStores } from '#/foundation/store';
import { OAuthError, OAuthErrors, getAuthErrorMessage } from '../OAuthError';
import type { AuthServiceMobile } from '../service/AuthServiceMobile';
import { SILENT_AUTH_MODE_URL, type LoginOptions, type UserRecord } from '../types';
import { sessionEndStore } from './sessionEndStore';
import { initialSession, sessionReducer, type SessionAction } from './sessionReducer';
import { nameNobodyInReports, nameUserInReports, stepsToForgetUser } from './userTraces';

const log = rootLog.getInstance('Auth');

/** How long a start waits for the renewal of its token. After that the renewal goes on behind the screens. */
const RenewalPatienceMs = 2000;

const showFailure = (error: unknown) =>
  addNotification({ variant: 'danger', isPersistent: true, content: getAuthErrorMessage(error) });

/** All that happens around signing in and out. What state it leads to is the reducer's business. */
export class SessionController {
  readonly store = createStore('sessionStore', initialSession, { outlivesUser: true })[0];
  private signingOut?: Promise<void>;
  /** After a session that could be neither restored nor refused, or a sign-out that failed, a user's files are still here. */
  private hasLeftovers = false;

  constructor(
    private readonly service: AuthServiceMobile,
    private readonly analytics: CustomAnalyticsService,
  ) {}

  async restore() {
    log.debug('Loading data from storage');
    let hadSession = false;
    try {
      await this.service.checkOrWaitForOngoingAuthentication();
      // A user record without a token is what remains of a sign-out that was cut short.
      hadSession = this.service.isHoldingToken() || (await this.service.hasStoredUser());
      if (await this.holdsToken()) await this.restoreUser();
      else log.debug('No data found in storage');
    } catch (error) {
      this.hasLeftovers = true;
      log.warn('Failed to load data on load', EventIds.AuthLoadFailed, error);
    }
    if (this.store.getState().phase !== 'restoring') return;
    const hasEnded = hadSession && !this.service.isHoldingToken();
    if (hasEnded) return this.signOut({ silentMode: true });
    this.dispatch({ type: 'restored', user: null });
    nameNobodyInReports(this.analytics);
  }

  signIn = async (options: LoginOptions = { isSignup: false }) => {
    log.debug('Signing in');
    try {
      if (!(await this.service.login(options))) {
        log.debug('Signing was canceled');
        return false;
      }
      if (!(await this.service.getAccessToken()))
        throw new Error('Auth - No access token returned after login');
      const user = await this.service.getUser();
      if (!user) throw new Error('Auth - No user returned after login');
      await this.welcome(user);
      log.debug('Signed in');
      return true;
    } catch (error) {
      log.warn('Failed to sign in', EventIds.AuthSignInFailed, error, options);
      showFailure(error);
      await this.signOut({ silentMode: true });
      return false;
    }
  };

  signOut = ({ silentMode = false }: { silentMode?: boolean } = {}) =>
    (this.signingOut ??= this.leave(silentMode).finally(() => (this.signingOut = undefined)));

  getAccessToken = async (refused?: string) => {
    try {
      const token = await this.service.getAccessToken(refused);
      if (!token) throw new OAuthError('No access token');
      return token;
    } catch (error) {
      // As long as the identity provider hasn't refused it, the token is held, and the session goes on.
      if (this.service.isHoldingToken()) throw error;
      await this.expire(error);
      return null;
    }
  };

  getAuthorizationHeader = async () => {
    const token = await this.getAccessToken();
    return token ? { authorization: `Bearer ${token}` } : null;
  };

  private dispatch(action: SessionAction) {
    this.store.set(action.type, (session) => sessionReducer(session, action));
  }

  private holdsToken() {
    const renewed = this.service.isAuthenticated().catch((error: unknown) => {
      if (this.service.isHoldingToken()) return true;
      throw error;
    });
    return withinTime(renewed, RenewalPatienceMs, () => true);
  }

  /** The first screen waits neither for a fresh user record nor for the analytics client. */
  private async restoreUser() {
    const fresh = this.service.getUser();
    const user = (await this.service.getStoredUser()) ?? (await fresh);
    if (!user) throw new Error('Auth - No user for the stored token');
    nameUserInReports(user.userId);
    this.dispatch({ type: 'restored', user });
    log.debug('Data loaded from storage successfully', EventIds.AuthLoadDone, { userId: user.userId });

    const refreshed = fresh.then(
      (record) => record && this.dispatch({ type: 'userRefreshed', user: record }),
    );
    await Promise.all([this.analytics.identify(user.userId), refreshed]);
    if (!this.service.isHoldingToken()) await this.expire(new OAuthError('No access token'));
  }

  private async welcome(user: UserRecord) {
    if (this.hasLeftovers) await this.forgetUser();
    registerDeviceWithUserId(user.userId);
    nameUserInReports(user.userId);
    await this.analytics.identify(user.userId, this.service.getAnalyticsProperties());
    // Work of the former user that ended after they had left may have written to the stores again.
    resetUserStores();
    closeAllNotifications();
    this.dispatch({ type: 'signedIn', user });
  }

  /** However many requests find the token gone, the user is told once. */
  private async expire(error: unknown) {
    if (this.store.getState().phase !== 'signedIn' || sessionEndStore.getState().isAnnounced) return;
    if (error instanceof OAuthError) log.warn('No valid access token', EventIds.AuthGetTokenFailed, error);
    else log.error('Failed to get access token with error, will signout', EventIds.AuthGetTokenFailed, error);
    addNotification({ content: OAuthErrors.access_token_request_error });
    await this.signOut({ silentMode: true });
  }

  private async leave(silentMode: boolean) {
    log.debug('Signing out');
    this.dispatch({ type: 'signOutStarted' });
    endUserWork();
    // This step has no deadline: the identity provider's page stays open for as long as the member likes.
    const logoutFailures = await this.service.logout(silentMode ? SILENT_AUTH_MODE_URL : undefined).then(
      () => [],
      (error: unknown) => [error],
    );
    const failures = await this.forgetUser(logoutFailures);
    if (failures.length > 0) showFailure(failures[0]);
    else log.debug('Signed out');
    this.dispatch({ type: 'signedOut' });
    resetUserStores();
  }

  private async forgetUser(earlierFailures: unknown[] = []) {
    const left = await runEach(stepsToForgetUser(this.analytics));
    this.hasLeftovers = left.length > 0;
    const failures = [...earlierFailures, ...left];
    failures.forEach((error) => log.warn('Failed to sign out', EventIds.AuthSignOutFailed, error));
    return failures;
  }
}
