import { sha256Base64 } from '#/platform/crypto';
import { createRandomString } from '../createRandomString';
import type { RedirectResult } from '../types';

const toBase64Url = (base64: string) => base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

/** The query of a request for a code, and the two secrets that tie its answer to this request. */
export async function createAuthorizationRequest(parameters: Record<string, string>) {
  const codeVerifier = createRandomString() + createRandomString();
  const state = createRandomString();
  const query = new URLSearchParams({
    ...parameters,
    response_type: 'code',
    scope: 'openid offline_access',
    nonce: createRandomString(),
    state,
    code_challenge: toBase64Url(await sha256Base64(codeVerifier)),
    code_challenge_method: 'S256',
  });
  return { query: query.toString(), state, codeVerifier };
}

export function readRedirect(address: string): RedirectResult {
  const query = new URL(address).searchParams;
  const [code, error, state] = [query.get('code'), query.get('error'), query.get('state') ?? ''];
  if (error) return { code: null, state, error, errorDescription: query.get('error_description') ?? '' };
  if (!code) throw new Error('Auth - Unknown error');
  return { code, state };
}
