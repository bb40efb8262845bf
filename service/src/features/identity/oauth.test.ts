/*
 * Runs the authorization code flow against a running service: a POST to the authorize page chooses
 * Alex, the code is read from the redirect, and the token route exchanges it. One table changes
 * the exchange, the other the authorization request, so each refusal comes from a single differing
 * value.
 */
import { createHash } from 'node:crypto';
import { localDeployment } from '../../deployment';
import { startTestService, type TestService } from '../../testing';
import { Alex } from './accounts';

const { production, demo } = localDeployment('', '').environments;
const Client = { client_id: production.fusionAuthClientId, redirect_uri: 'tavro://auth-callback' };

let service: TestService;
beforeAll(async () => void (service = await startTestService()));
afterAll(() => service.close());

/**
 * Redirects aren't followed, because the code has to be read from the location header and fetch
 * can't open a tavro: address.
 */
const post = (path: string, form: Record<string, string>) =>
  fetch(service.url + path, { method: 'POST', body: new URLSearchParams(form), redirect: 'manual' });

function authorize(changes = {}) {
  // The S256 challenge is the SHA-256 digest of the verifier in base64url, so only an exchange
  // that sends 'verifier' matches it.
  const code_challenge = createHash('sha256').update('verifier').digest('base64url');
  const query = {
    ...Client,
    response_type: 'code',
    code_challenge,
    code_challenge_method: 'S256',
    ...changes,
  };
  // The request stays in the query and the choice goes in the form, just as the sign-in page posts
  // it.
  return post(`/oauth2/authorize?${new URLSearchParams(query).toString()}`, { user: Alex });
}

test.each([
  [{}, 200],
  [{ code_verifier: 'guess' }, 400],
  [{ client_id: demo.fusionAuthClientId }, 400],
  [{ redirect_uri: 'http://localhost/auth-callback.html' }, 400],
])('a code exchanged with %j gets %i, and is used up either way', async (changes, status) => {
  const code = new URL((await authorize()).headers.get('location')!).searchParams.get('code')!;
  const grant = { ...Client, grant_type: 'authorization_code', code, code_verifier: 'verifier' };
  expect((await post('/oauth2/token', { ...grant, ...changes })).status).toBe(status);
  // This second try sends all the right values, so only the spent code can be what refuses it,
  // even where the first try failed.
  expect(await (await post('/oauth2/token', grant)).json()).toEqual({ error: 'invalid_grant' });
});

test.each([
  { redirect_uri: 'https://elsewhere.example/auth-callback.html' },
  { redirect_uri: 'http:localhost/auth-callback.html' },
  { redirect_uri: 'evil://localhost/auth-callback.html' },
  { redirect_uri: 'http://localhost/auth-callback.html?then=/auth-callback.html' },
  { client_id: 'x' },
  { code_challenge_method: 'plain' },
])('no code is given for %j', async (changes) => expect((await authorize(changes)).status).toBe(400));
