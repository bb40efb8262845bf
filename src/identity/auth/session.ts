/*
 * Keeps the tokens in a store that is filled from secure storage when the module loads, and signs
 * in through the browser with an authorization code and PKCE. A sign-in opens the authorize page,
 * checks the callback, exchanges the code, and then writes the tokens to storage and to the store.
 */
import { Config } from '#/core/config';
import { createStore } from '#/core/store';
import { authBrowser } from '#/platform/authBrowser';
import { randomUUID, sha256Base64 } from '#/platform/crypto';
import { secureStorage } from '#/platform/secureStorage';

const SecureStoreV2AuthTokensOnlyKey = 'v2-authTokensOnly';

type TokenRecord = { token: string; refreshToken: string; expiresIn: number };

export const [sessionStore, useSession] = createStore('sessionStore', {
  tokens: JSON.parse(
    secureStorage.getItemSync(SecureStoreV2AuthTokensOnlyKey) ?? 'null',
  ) as TokenRecord | null,
});

export async function signIn() {
  // PKCE wants a verifier of 43 to 128 characters. A UUID in its usual form has 36, so one is too
  // short and two give 72.
  const [verifier, state] = [randomUUID() + randomUUID(), randomUUID()];
  const client = { client_id: Config.fusionAuthClientId, redirect_uri: authBrowser.redirectUri };
  // PKCE compares the challenge in base64url without padding, so plain base64 would not match.
  const challenge = (await sha256Base64(verifier))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');
  const query = new URLSearchParams({
    ...client,
    state,
    code_challenge: challenge,
    code_challenge_method: 'S256',
  });
  const callback = await authBrowser.open(`${Config.fusionAuthApiUrl}/oauth2/authorize?${query.toString()}`);
  // Without a callback there is nothing to exchange, and the session stays as it was.
  if (!callback) return;

  const answer = new URL(callback).searchParams;
  // Compared before the code is sent, so a callback from another attempt is never exchanged.
  if (answer.get('state') !== state) throw new Error('The answer belongs to another sign-in');
  const response = await fetch(`${Config.fusionAuthApiUrl}/oauth2/token`, {
    method: 'POST',
    body: new URLSearchParams({ ...client, code: answer.get('code') ?? '', code_verifier: verifier }),
  });
  if (!response.ok) throw new Error('The code was refused');
  const issued = (await response.json()) as {
    access_token: string;
    refresh_token: string;
    expires_in: number;
  };
  const tokens = {
    token: issued.access_token,
    refreshToken: issued.refresh_token,
    expiresIn: issued.expires_in,
  };
  // Storage comes first: if the write fails, the store doesn't show a session that would be gone
  // at the next start.
  await secureStorage.setItem(SecureStoreV2AuthTokensOnlyKey, JSON.stringify(tokens));
  sessionStore.set('signIn', { tokens });
}
