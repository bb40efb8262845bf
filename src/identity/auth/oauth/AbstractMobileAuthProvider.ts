import { EventIds, type Logger } from '#/foundation/logging';
import { authBrowser } from '#/platform/authBrowser';
import { secureStorage } from '#/platform/secureStorage';
import { againIfLost } from '../againIfLost';
import { OAuthError } from '../OAuthError';
import { SecureStoreV2AuthTokensOnlyKey } from '../storageKeys';
import {
  SILENT_AUTH_MODE_URL,
  type AbstractAuthProvider,
  type AuthState,
  type LoginOptions,
  type RedirectResult,
} from '../types';
import { createAuthorizationRequest, readRedirect } from './authorizationRequest';
import { requestTokens } from './requestTokens';
import { claimsOf, parseTokenRecord, shouldRefresh, type TokenResponse } from './tokens';

/** The authorisation-code flow with PKCE, through the system's browser. */
export abstract class AbstractMobileAuthProvider implements AbstractAuthProvider {
  private tokenResponse?: TokenResponse;
  private pendingLogin?: { previousAuthState: AuthState; previousCodeVerifier: string; state: string };
  private renewal?: { of: TokenResponse; outcome: Promise<boolean> };

  constructor(
    protected readonly redirectUri: string,
    protected readonly clientId: string,
    protected readonly log: Logger,
  ) {
    log.debug(`Redirect URL: ${redirectUri}`);
  }

  protected abstract getLoginExtraParams(options: LoginOptions): Record<string, string>;
  protected abstract getAuthorizationEndpoint(isSignup?: boolean): string;
  protected abstract getLogoutEndpoint(): string;
  protected abstract getTokenEndpoint(): string;

  async init() {
    const record = await secureStorage.getItem(SecureStoreV2AuthTokensOnlyKey);
    if (record) this.tokenResponse = parseTokenRecord(record);
  }

  async redirectToLogin(previousAuthState: AuthState, options: LoginOptions) {
    const { query, state, codeVerifier } = await createAuthorizationRequest({
      client_id: this.clientId,
      redirect_uri: this.redirectUri,
      ...this.getLoginExtraParams(options),
    });
    const address = await authBrowser.open(`${this.getAuthorizationEndpoint(options.isSignup)}?${query}`);
    if (!address) {
      this.log.debug('Auth - Cancel/Dismiss sign in');
      return (this.pendingLogin = undefined);
    }
    this.pendingLogin = { previousAuthState, previousCodeVerifier: codeVerifier, state };
    return readRedirect(address);
  }

  async validateCodeAndState({ code, state }: RedirectResult) {
    const login = this.pendingLogin;
    this.pendingLogin = undefined;
    if (!login) throw new Error('No previous auth state');
    // Any application on the phone can open our redirect address, with a code for an account of its choice.
    if (state !== login.state)
      throw new OAuthError('code_and_state_validation_error', 'The answer belongs to another sign-in');

    const grant = {
      grant_type: 'authorization_code',
      client_id: this.clientId,
      redirect_uri: this.redirectUri,
      code: code ?? '',
      code_verifier: login.previousCodeVerifier,
    };
    await this.keep(await againIfLost(() => requestTokens(this.getTokenEndpoint(), grant)));
    return { authState: login.previousAuthState };
  }

  handleError(error: string, errorDescription?: string) {
    return Promise.reject(new OAuthError(error, errorDescription));
  }

  async getAccessToken(refused?: string) {
    const held = this.tokenResponse;
    const isDue = held && (shouldRefresh(held) || held.token === refused);
    if (isDue && !(await this.silentlyCheckLogin())) throw new Error('Auth - Failed to refresh token');
    return this.tokenResponse?.token ?? '';
  }

  isHoldingToken() {
    return this.tokenResponse !== undefined;
  }

  /** Whose token is held. Known without the network, also when the token is due. */
  getUserId() {
    return claimsOf(this.tokenResponse?.token ?? '').sub;
  }

  /** False when the identity provider refuses. Fails, and keeps the token, when it can't be reached. */
  async silentlyCheckLogin() {
    const held = this.tokenResponse;
    if (!held) return false;
    if (this.renewal?.of !== held) this.renewal = { of: held, outcome: this.renew(held) };
    return this.renewal.outcome;
  }

  async logout(returnUrl?: string) {
    try {
      if (returnUrl === SILENT_AUTH_MODE_URL) return;
      // The application may be ended while the page is open, and must not start signed in then.
      await secureStorage.deleteItem(SecureStoreV2AuthTokensOnlyKey);
      await authBrowser.open(this.getLogoutEndpoint());
    } finally {
      this.tokenResponse = undefined;
      await secureStorage.deleteItem(SecureStoreV2AuthTokensOnlyKey);
    }
  }

  getIsLoggedOnBehalf() {
    return false;
  }

  getLogOnBehalfTokenInfo() {
    return undefined;
  }

  clearLogOnBehalfAndReload(): never {
    throw new Error('Not supported on mobile');
  }

  private async renew(held: TokenResponse) {
    this.log.debug('Auth - Refreshing token');
    // An answer that comes after a sign-out must neither bring the session back nor end the next one.
    const isStillHeld = () => this.tokenResponse === held;
    try {
      const tokens = await requestTokens(this.getTokenEndpoint(), {
        grant_type: 'refresh_token',
        client_id: this.clientId,
        refresh_token: held.refreshToken,
      });
      if (!isStillHeld()) throw new Error('Auth - The session ended during its renewal');
      await this.keep(tokens);
      return true;
    } catch (error) {
      this.log.warn('Auth - Refresh token failed', EventIds.AuthRefreshTokenFailed, error);
      if (!(error instanceof OAuthError && isStillHeld())) throw error;
      this.tokenResponse = undefined;
      return false;
    } finally {
      if (this.renewal?.of === held) this.renewal = undefined;
    }
  }

  private keep(tokens: TokenResponse) {
    this.tokenResponse = tokens;
    const { token, refreshToken, expiresIn } = tokens;
    return secureStorage.setItem(
      SecureStoreV2AuthTokensOnlyKey,
      JSON.stringify({ token, refreshToken, expiresIn }),
    );
  }
}
