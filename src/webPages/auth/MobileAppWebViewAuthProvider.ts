/*
 * Serves authentication to a page inside the application by sending three kinds of request over
 * the bridge and returning the promise of the answer. Sign-in and sign-out steps throw instead,
 * because the application owns the session.
 */
import { sendWebViewEventToMobile, type PageLogger } from '../bridge/mobileEvents';

function refuse(): never {
  throw new Error('Method not authorized on webview');
}

function lack(): never {
  throw new Error('Method not implemented.');
}

/** A page inside the application has no sign-in of its own: it borrows the application's. */
export class MobileAppWebViewAuthProvider {
  constructor(private readonly log?: PageLogger) {}

  init = () => this.ask<void>('AuthInit');
  getAccessToken = () => this.ask<string>('AuthGetAccessToken');
  silentlyCheckLogin = () => this.ask<boolean>('AuthIsAuthenticated');
  /**
   * Gives a rejected promise, whereas `refuse` and `lack` throw before there is any promise to
   * catch.
   */
  handleError = (error: string) => Promise.reject(new Error(error));
  getIsLoggedOnBehalf = () => false;
  redirectToLogin = refuse;
  validateCodeAndState = refuse;
  logout = refuse;
  getLogOnBehalfTokenInfo = lack;
  clearLogOnBehalfAndReload = lack;

  private ask<Value>(kind: 'AuthInit' | 'AuthGetAccessToken' | 'AuthIsAuthenticated') {
    return sendWebViewEventToMobile(kind, undefined, this.log) as Promise<Value>;
  }
}
