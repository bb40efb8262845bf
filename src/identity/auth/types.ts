import type { Languages } from '#/foundation/text';

/** As the argument of `logout`: sign out without showing the identity provider's page. */
export const SILENT_AUTH_MODE_URL = 'silentMode';

export type AppState = Record<string, unknown>;
export type UtmParams = Partial<Record<'term' | 'source' | 'medium' | 'content' | 'campaign', string>>;

export type LoginOptions = {
  isSignup?: boolean;
  appState?: AppState;
  homePage?: string;
  migrateAssetsOnSignup?: boolean;
};

/** What one login remembers while the user is away at the identity provider. */
export type AuthState = Omit<LoginOptions, 'isSignup'> & { documentReferrer?: string; utmParams?: UtmParams };

export type RedirectResult = {
  code: string | null;
  state: string;
  error?: string;
  errorDescription?: string;
};

export type UserRecord = {
  userId: string;
  email: string;
  displayName?: string | null;
  firstname?: string | null;
  profilePicture72Url?: string | null;
};

/** How tokens are obtained and renewed. */
export interface AbstractAuthProvider {
  init(): Promise<void>;
  /** Gives nothing when the user cancelled. */
  redirectToLogin(previousAuthState: AuthState, options: LoginOptions): Promise<RedirectResult | undefined>;
  validateCodeAndState(result: RedirectResult): Promise<{ authState: AuthState }>;
  handleError(error: string, errorDescription?: string): Promise<never>;
  /** Renewed first when due, or when it is the one that the backend has `refused`; empty when there is none. */
  getAccessToken(refused?: string): Promise<string>;
  silentlyCheckLogin(): Promise<boolean>;
  logout(returnUrl?: string): Promise<void>;
  getIsLoggedOnBehalf(): boolean;
  getLogOnBehalfTokenInfo(): object | undefined;
  clearLogOnBehalfAndReload(): void;
}

/** How a platform answers questions about addresses, storage and analytics. */
export interface AbstractPlatformProvider {
  openUrl(url: string): void;
  getTargetUrl(): string;
  getRootUrl(): string;
  readStateAndCode(): { code: string | null; state: string | null };
  getLogOnBehalfValue(): string | undefined;
  clearLogOnBehalfValue(): void;
  resetAnalytics(): Promise<void>;
  getDefaultHomePage(): string | undefined;
  getDocumentReferrer(): string;
  reload(): void;
  getLanguage(): Languages;
  onAppState(appState: AppState): void;
  addStoredAppStateIdToUrl(url: string, id: string): string;
  getStoredAppStateId(): string | undefined;
  storeAppState(appState: AppState): string;
  loadStoredAppState(id: string): AppState | undefined;
  getUTMParams(): UtmParams;
  displayError(errorCode: string): void;
}
