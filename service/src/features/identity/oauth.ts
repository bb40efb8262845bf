/*
 * Lets a client sign a member in with an authorization code and PKCE. The sign-in page is shown
 * and answered under the same query; choosing an account stores a grant under a random code and
 * redirects with it. The token route swaps that code for a new session, or a refresh token for
 * another access token. Grants and sessions are looked up in the world, so a code or token counts
 * only in the world that issued it.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { Exchange, Route } from '../../kit/feature';
import { HttpError, readForm, redirect, sendJson } from '../../kit/http';
import { defineMemory, type World } from '../../kit/world';
import { findAccount } from './accounts';
import { isKnownClient, readClient } from './oauthClients';
import { sendSignInPage } from './signInPage';
import { issueAccessToken, issueTokens, sessions } from './tokens';

/**
 * What a code is bound to. All but the user id must be matched by whoever redeems it.
 */
type Grant = { userId: string; clientId: string; redirectUri: string; challenge: string };

const grants = defineMemory(() => new Map<string, Grant>());

/**
 * Runs for the page and again for its answer, since the posted query may differ from the one
 * shown. Failures here answer 400 instead of redirecting.
 */
function readAuthorizationRequest({ world, url: { searchParams: query } }: Exchange) {
  const client = readClient(world, query, 'redirect_uri');
  const challenge = query.get('code_challenge');
  if (query.get('response_type') !== 'code') throw new HttpError(400, 'Only codes are granted.');
  if (!challenge || query.get('code_challenge_method') !== 'S256')
    throw new HttpError(400, 'PKCE is required.');
  return { ...client, challenge, state: query.get('state') ?? '' };
}

function showAccounts(exchange: Exchange) {
  readAuthorizationRequest(exchange);
  sendSignInPage(exchange);
}

async function answerChoice(exchange: Exchange) {
  const { world, request, response } = exchange;
  // The state is split off because it only travels back to the client and has no place in the
  // stored grant.
  const { state, ...asked } = readAuthorizationRequest(exchange);
  const answer = (values: Record<string, string>) =>
    redirect(response, `${asked.redirectUri}?${new URLSearchParams({ ...values, state }).toString()}`);

  const form = await readForm(request);
  // The button for a failure sends no user, so no account is found and the chosen error code goes
  // back. With an account button the form still carries an error, which is then ignored.
  const account = findAccount(world, form.get('user'));
  if (!account)
    return answer({
      error: form.get('error') ?? 'access_denied',
      error_description: 'No account was chosen.',
    });
  const code = randomUUID();
  grants(world).set(code, { ...asked, userId: account.userId });
  answer({ code });
}

function redeemCode(world: World, form: URLSearchParams) {
  const code = form.get('code') ?? '';
  const grant = grants(world).get(code);
  // Deleted before the checks, so a code is good for one try, whether or not that try succeeds.
  grants(world).delete(code);
  const challenge = createHash('sha256')
    .update(form.get('code_verifier') ?? '')
    .digest('base64url');
  // With an unknown code, undefined is compared to a digest, which is a string, so the result is
  // false and the later lines never read a missing grant.
  const isRightful =
    grant?.challenge === challenge &&
    grant.clientId === form.get('client_id') &&
    grant.redirectUri === form.get('redirect_uri');
  return isRightful ? issueTokens(world, grant.userId) : undefined;
}

/** The refresh token stays the same, so the answer leaves it out. */
function renew(world: World, form: URLSearchParams) {
  const refreshToken = form.get('refresh_token') ?? '';
  // Looks at own keys only, so a word such as 'constructor', which plain objects inherit, isn't
  // taken for a refresh token.
  if (!Object.hasOwn(sessions(world), refreshToken)) return undefined;
  return issueAccessToken(world, sessions(world)[refreshToken]!);
}

/**
 * The cast gives both entries one type; redeemCode differs only in that its answer also has a
 * refresh token.
 */
const GrantTypes = new Map([
  ['authorization_code', redeemCode as typeof renew],
  ['refresh_token', renew],
]);

async function answerTokenRequest({ world, request, response }: Exchange) {
  const form = await readForm(request);
  const grantTokens = GrantTypes.get(form.get('grant_type') ?? '');
  // Comes before the grant is touched: an unknown client gets 401 and the code stays unspent,
  // while a known client that isn't the grant's own uses the code up.
  if (!isKnownClient(world, form.get('client_id')))
    return sendJson(response, { error: 'invalid_client' }, 401);
  if (!grantTokens) return sendJson(response, { error: 'unsupported_grant_type' }, 400);
  const tokens = grantTokens(world, form);
  sendJson(response, tokens ?? { error: 'invalid_grant' }, tokens ? 200 : 400);
}

/** These pages keep no cookie, so there is nothing to forget before going back. */
const logOut = ({ world, url, response }: Exchange) =>
  redirect(response, readClient(world, url.searchParams, 'post_logout_redirect_uri').redirectUri);

const SignInPages = /^\/oauth2\/(?<page>authorize|register)$/;

export const oauthRoutes: Route[] = [
  { name: 'signInPage', method: 'GET', path: SignInPages, handle: showAccounts },
  { name: 'signInChoice', method: 'POST', path: SignInPages, handle: answerChoice },
  { name: 'token', method: 'POST', path: '/oauth2/token', handle: answerTokenRequest },
  { name: 'logout', method: 'GET', path: '/oauth2/logout', handle: logOut },
];
