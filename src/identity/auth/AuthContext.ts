import { createContext, use } from 'react';
import type { UserProfile } from './session/sessionReducer';
import type { LoginOptions } from './types';

export type Auth = {
  userProfile: UserProfile | undefined;
  isInitializing: boolean;
  /** True when somebody is signed in afterwards. Never fails: it tells the user what went wrong. */
  signIn(options?: LoginOptions): Promise<boolean>;
  /** Never fails. `silentMode` skips the identity provider's logout page. */
  signOut(options?: { silentMode?: boolean }): Promise<void>;
  /**
   * Null when the session is over. Fails when a due token can't be renewed for want of a network.
   * A token that the backend has `refused` is renewed although it isn't due: that shows whether the session is over.
   */
  getAccessToken(refused?: string): Promise<string | null>;
  getAuthorizationHeader(): Promise<Record<string, string> | null>;
};

export const AuthContext = createContext<Auth | undefined>(undefined);

export function useAuth() {
  const auth = use(AuthContext);
  if (!auth) throw new Error('useAuth must be used within an AuthProvider');
  return auth;
}
