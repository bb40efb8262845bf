import { createHash, randomUUID } from 'node:crypto';
import { localDeployment } from '../../deployment';
import type { Exchange, Route } from '../../kit/feature';
import { HttpError, readForm, redirect, sendJson } from '../../kit/http';
import { escapeHtml, sendPage } from '../../kit/page';
import { isLoopback } from '../../kit/router';
import { defineMemory } from '../../kit/world';
import { accounts } from './accounts';
import { issueTokens, sessions } from './tokens';

type Grant = { userId: string; clientId: string; redirectUri: string; challenge: string };

const grants = defineMemory(() => new Map<string, Grant>());

const isOwnRedirect = (uri: string) =>
  uri === 'tavro://auth-callback' || (isLoopback(uri) && new URL(uri).pathname === '/auth-callback.html');

function readAuthorizationRequest({ world, url: { searchParams: query } }: Exchange) {
  const clientId = query.get('client_id') ?? '';
  const redirectUri = query.get('redirect_uri') ?? '';
  const challenge = query.get('code_challenge');
  const environments = Object.values(localDeployment(world.origin, world.webappOrigin).environments);
  if (!environments.some((values) => values.fusionAuthClientId === clientId))
    throw new HttpError(400, 'Unknown client.');
  if (!isOwnRedirect(redirectUri)) throw new HttpError(400, 'Unknown redirect address.');
  if (!challenge || query.get('code_challenge_method') !== 'S256')
    throw new HttpError(400, 'PKCE is required.');
  return { clientId, redirectUri, challenge, state: query.get('state') ?? '' };
}

function showAccounts(exchange: Exchange) {
  readAuthorizationRequest(exchange);
  const buttons = accounts(exchange.world).map(
    ({ userId, displayName }) =>
      `<button name="user" value="${userId}">Continue as ${escapeHtml(displayName)}</button>`,
  );
  sendPage(
    exchange.response,
    exchange.params.page === 'register' ? 'Sign up for TAVRO' : 'Log in to TAVRO',
    `<p>These accounts live on this machine.</p><form method="post">${buttons.join('')}</form>`,
  );
}

async function grantCode(exchange: Exchange) {
  const { world, request, response } = exchange;
  const { state, ...asked } = readAuthorizationRequest(exchange);
  const userId = (await readForm(request)).get('user');
  const account = accounts(world).find((candidate) => candidate.userId === userId);
  if (!account) throw new HttpError(400, 'Unknown account.');
  const code = randomUUID();
  grants(world).set(code, { ...asked, userId: account.userId });
  redirect(response, `${asked.redirectUri}?${new URLSearchParams({ code, state }).toString()}`);
}

function redeemCode({ world }: Exchange, form: URLSearchParams) {
  const code = form.get('code') ?? '';
  const grant = grants(world).get(code);
  grants(world).delete(code);
  const challenge = createHash('sha256')
    .update(form.get('code_verifier') ?? '')
    .digest('base64url');
  const isRightful =
    grant?.challenge === challenge &&
    grant.clientId === form.get('client_id') &&
    grant.redirectUri === form.get('redirect_uri');
  return isRightful ? grant.userId : undefined;
}

async function answerTokenRequest(exchange: Exchange) {
  const { world, request, response } = exchange;
  const form = await readForm(request);
  const refreshToken = form.get('refresh_token') ?? '';
  const userId = Object.hasOwn(sessions(world), refreshToken)
    ? sessions(world)[refreshToken]
    : redeemCode(exchange, form);
  if (!userId) return sendJson(response, { error: 'invalid_grant' }, 400);
  sendJson(response, issueTokens(world, userId));
}

const SignInPages = /^\/oauth2\/(?<page>authorize|register)$/;

export const oauthRoutes: Route[] = [
  { name: 'signInPage', method: 'GET', path: SignInPages, handle: showAccounts },
  { name: 'signInChoice', method: 'POST', path: SignInPages, handle: grantCode },
  { name: 'token', method: 'POST', path: '/oauth2/token', handle: answerTokenRequest },
];
