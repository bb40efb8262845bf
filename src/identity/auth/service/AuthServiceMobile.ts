import { waitForPromises } from '#/foundation/async';
import { EventIds } from '#/foundation/logging';
import { secureStorage } from '#/platform/secureStorage';
import type { AbstractMobileAuthProvider } from '../oauth/AbstractMobileAuthProvider';
import { SecureStoreV2AuthUserInfoKey, SecureStoreV3UserInfoKey } from '../storageKeys';
import type { LoginOptions, UserRecord } from '../types';
import { AuthService } from './AuthService';

const deleteUserRecords = () =>
  waitForPromises(
    [SecureStoreV2AuthUserInfoKey, SecureStoreV3UserInfoKey].map((key) => secureStorage.deleteItem(key)),
  );

/** Completes a sign-in in one call, and keeps the last user record for starts without a network. */
export class AuthServiceMobile extends AuthService<AbstractMobileAuthProvider> {
  override async login({ appState = {}, isSignup = false, ...rest }: LoginOptions) {
    const result = await super.login({ appState, isSignup, ...rest });
    if (!result) return undefined;
    await deleteUserRecords();
    await this.handleCodeStateAndError(result);
    return result;
  }

  override async logout(returnUrl?: string) {
    try {
      await super.logout(returnUrl);
    } finally {
      await deleteUserRecords();
    }
  }

  override async getUser() {
    let user: UserRecord | null = null;
    try {
      user = await super.getUser();
      // Its owner may have signed out while the record was on its way.
      if (user && this.isOfTokenHolder(user))
        await secureStorage.setItem(SecureStoreV3UserInfoKey, JSON.stringify(user));
    } catch (error) {
      this.log.warn('Failed to get user from net, fallback to storage', EventIds.AuthGetUserFailed, error);
    }
    return user ?? this.getStoredUser();
  }

  /** The stored record, provided that it belongs to the token. Never fails. */
  async getStoredUser() {
    try {
      const user = await this.loadUserInfoFromStorage();
      return user && this.isOfTokenHolder(user) ? user : null;
    } catch (error) {
      this.log.warn('Failed to load user from storage', EventIds.AuthGetUserFromStorageFailed, error);
      return null;
    }
  }

  /** Whoever's it is. */
  async hasStoredUser() {
    return Boolean(await secureStorage.getItem(SecureStoreV3UserInfoKey));
  }

  /** Also a token that is due and could not be renewed for want of a network. */
  isHoldingToken() {
    return this.authProvider.isHoldingToken();
  }

  async isAuthenticated() {
    return Boolean(await this.getAccessToken());
  }

  async loadUserInfoFromStorage() {
    return JSON.parse((await secureStorage.getItem(SecureStoreV3UserInfoKey)) ?? 'null') as UserRecord | null;
  }

  private isOfTokenHolder({ userId }: UserRecord) {
    return Boolean(userId) && userId === this.authProvider.getUserId();
  }
}
