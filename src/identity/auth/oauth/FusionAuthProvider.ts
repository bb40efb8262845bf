import { Config } from '#/foundation/config';
import { log } from '#/foundation/logging';
import { Languages } from '#/foundation/text';
import { authBrowser } from '#/platform/authBrowser';
import { AbstractMobileAuthProvider } from './AbstractMobileAuthProvider';

const endpoint = (name: string) => `${Config.fusionAuthApiUrl}/oauth2/${name}`;

export class FusionAuthProvider extends AbstractMobileAuthProvider {
  constructor() {
    super(authBrowser.redirectUri, Config.fusionAuthClientId, log.getInstance('FusionAuthProvider'));
  }

  protected getLoginExtraParams() {
    return { locale: Languages.English };
  }

  protected getAuthorizationEndpoint(isSignup?: boolean) {
    return endpoint(isSignup ? 'register' : 'authorize');
  }

  protected getLogoutEndpoint() {
    return `${endpoint('logout')}?locale=en&client_id=${this.clientId}&post_logout_redirect_uri=${this.redirectUri}`;
  }

  protected getTokenEndpoint() {
    return endpoint('token');
  }
}
