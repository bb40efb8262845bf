import '#/testing/authWorld';
import { gql } from '@apollo/client';
import { WebSocket } from 'ws';
import { Config } from '#/foundation/config';
import { log } from '#/foundation/logging';
import { getApplicationNameFromRoute } from '#/foundation/navigation';
import { getUserSignal, resetUserStores } from '#/foundation/store';
import { until, world } from '#/testing/authWorld';
import { Alex } from '../../../service/src/features/identity/accounts';
import { CurrentUserQuery, ReconcileUserMutation } from '../auth/service/user.generated';
import { createApolloClient } from './createApolloClient';
import { ApolloEventIds } from './links/ApolloEventIds';
import { onSocketReconnected } from './links/socket';

jest.mock('#/platform/webView', () => ({ getWebViewUserAgent: async () => 'Phone/1' }));
jest.mock('#/foundation/navigation', () => ({
  getApplicationNameFromRoute: jest.fn(() => 'Mastering'),
  getHrefFromRoute: () => ({ pathname: 'home/library', search: '', href: 'tavro://home/library' }),
  getTitleFromRoute: () => 'Library',
}));

Object.assign(globalThis, { WebSocket });

function connect() {
  const getAccessToken = jest.fn(
    async (_refused?: string): Promise<string | null> =>
      world.control.issueTokens({ userId: Alex }).access_token,
  );
  const client = createApolloClient({
    uris: { http: Config.apiUrl, ws: Config.wsUrl },
    getAccessToken,
    getUserSignal,
    async getAuthorizationHeader() {
      const token = await getAccessToken();
      return token ? { authorization: `Bearer ${token}` } : null;
    },
    getFeatureFlagsHeader: () => ({ 'x-tavro-featureflags': '{}' }),
    analyticsService: { getUserAnonymousId: () => 'anonymous-id' },
  });
  const ask = (variables = {}) =>
    client.query({ query: CurrentUserQuery, variables, fetchPolicy: 'no-cache' });
  return { client, ask, getAccessToken };
}

const sentHeaders = () => world.control.requests({ name: 'CurrentUser' }).map(({ headers }) => headers);
const warnings = () => jest.mocked(log.warn).mock.calls.map(([message]) => message);

test('every operation describes the client, under a correlation id of its own', async () => {
  const { ask } = connect();
  await ask();
  await ask();
  const [first, second] = sentHeaders();
  expect(first).toMatchObject({
    'x-tavro-featureflags': '{}',
    'x-api-languages': 'en-US',
    'x-tavro-client': 'version=1.2.3, kind=Mastering',
    'user-agent': 'Phone/1',
  });
  expect(JSON.parse(first!['x-tavro-analytics'] as string)).toMatchObject({
    pageInfo: { path: 'home/library', title: 'Library', platform: 'Mobile' },
    providerContexts: [{ clientId: 'anonymous-id' }],
  });
  expect(second!['x-correlationid']).not.toBe(first!['x-correlationid']);
  expect(log.info).toHaveBeenCalledWith(
    'query > CurrentUser',
    ApolloEventIds.ApolloTraceLogs,
    expect.objectContaining({ correlationId: first!['x-correlationid'] }),
  );
});

test('an operation still goes out, signed, when its screen cannot be described', async () => {
  jest.mocked(getApplicationNameFromRoute).mockImplementationOnce(() => {
    throw new Error('Missing analytics route name case');
  });
  expect((await connect().ask()).data?.currentUser.userId).toBe(Alex);
  expect(log.error).toHaveBeenCalledWith('Failed to add analytics to BFF call', 40025, expect.any(Error));
});

test('five failures of the transport, of whatever kind, are one operation to the backend and one failure to us', async () => {
  for (const fault of [
    { network: true },
    { status: 503 },
    { status: 200, body: '<html>' },
    { status: 200, body: '{}' },
    { status: 401 },
  ])
    world.control.fail({ name: 'CurrentUser', ...fault });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], advanceTimers: true });

  const outcome = connect()
    .ask()
    .catch((error: unknown) => error);
  for (const retries of [1, 2, 3, 4]) {
    await until(() => warnings().length === retries);
    jest.advanceTimersByTime(300 * 2 ** retries);
  }

  expect(await outcome).toMatchObject({ statusCode: 401 });
  expect(sentHeaders()).toHaveLength(5);
  expect(new Set(sentHeaders().map((headers) => headers['x-correlationid'])).size).toBe(1);
  expect(warnings()).toEqual([
    ...Array<string>(4).fill('Network request failed'),
    expect.stringMatching(/^\[Network error\]: ServerError/),
  ]);
});

test('a query whose connection has gone silent is sent again', async () => {
  world.control.fail({ name: 'CurrentUser', delayMs: 3_600_000 });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], advanceTimers: true });
  const outcome = connect().ask();
  await until(() => sentHeaders().length === 1);
  jest.advanceTimersByTime(30_000);

  expect((await outcome).data?.currentUser.userId).toBe(Alex);
  expect(warnings()).toEqual(['Network request failed']);
});

test('a mutation on a silent connection fails after a while', async () => {
  world.control.fail({ name: 'ReconcileUser', delayMs: 3_600_000, times: 5 });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], advanceTimers: true });
  const outcome = connect().client.mutate({ mutation: ReconcileUserMutation });
  await until(() => world.control.requests({ name: 'ReconcileUser' }).length);
  jest.advanceTimersByTime(30_000);

  await expect(outcome).rejects.toThrow('The request timed out.');
});

test('an operation whose user has gone is not tried again, and nothing follows from it', async () => {
  world.control.fail({ name: 'ReconcileUser', network: true });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'], advanceTimers: true });
  const { client, ask } = connect();
  const follow = jest.fn();
  client.mutate({ mutation: ReconcileUserMutation }).then(follow, follow);
  await until(() => warnings().length);
  resetUserStores();
  await jest.advanceTimersByTimeAsync(60_000);
  await ask();

  expect([world.control.requests({ name: 'ReconcileUser' }).length, follow.mock.calls]).toEqual([1, []]);
});

test.each([
  ['sent', []],
  ['answered', ['ended']],
])('an operation whose user is signed out before it is %s gets no refusal', async (_, tokens) => {
  const { ask, getAccessToken } = connect();
  for (const token of [...tokens, null]) getAccessToken.mockResolvedValueOnce(token);
  const follow = jest.fn();
  ask().then(follow, follow);
  await until(() => getAccessToken.mock.calls.length > tokens.length);
  await connect().ask();
  resetUserStores();

  expect([sentHeaders().length, follow.mock.calls]).toEqual([1 + tokens.length, []]);
});

test('a lost renewal of the token costs an operation one attempt', async () => {
  const { ask, getAccessToken } = connect();
  getAccessToken.mockRejectedValueOnce(new TypeError('Network request failed'));
  expect((await ask()).data?.currentUser.userId).toBe(Alex);
});

test('an operation whose token is refused goes out again with a renewed one', async () => {
  world.control.fail({ name: 'CurrentUser', error: 'No', extensions: { code: 'UNAUTHENTICATED' } });
  const { ask, getAccessToken } = connect();
  expect((await ask()).data?.currentUser.userId).toBe(Alex);
  const [refused, renewed] = sentHeaders().map(({ authorization }) => authorization);
  expect(refused).toBe(`Bearer ${getAccessToken.mock.calls[1]![0]}`);
  expect(renewed).not.toBe(refused);
});

test.each([
  ['UNAUTHENTICATED', 2, 'warn', ApolloEventIds.ApolloAuthenticationsError],
  ['HANDLED_ERROR', 1, 'warn', ApolloEventIds.HandledApolloError],
  ['API_ERROR', 1, 'error', ApolloEventIds.UnhandledApolloError],
  ['toString', 1, 'error', ApolloEventIds.ApolloError],
] as const)(
  'a reply with the code %s is final the %i. time, and logged without what the member typed',
  async (code, times, level, eventId) => {
    world.control.fail({ name: 'CurrentUser', error: 'No', extensions: { code }, times });
    const input = { userIds: ['ann-sommer'], message: 'Our secret plan', count: 2, links: ['Song'] };
    await expect(connect().ask({ gRecaptchaResponse: 'abc', input })).rejects.toThrow('No');
    expect(sentHeaders()).toHaveLength(times);
    expect(log[level]).toHaveBeenCalledWith(
      '[GraphQL error]: No',
      eventId,
      expect.anything(),
      expect.objectContaining({
        operationVariables: {
          gRecaptchaResponse: '***',
          input: { userIds: ['ann-sommer'], message: '***', count: 2, links: ['***'] },
        },
      }),
    );
  },
);

test('a subscription outlives a dropped socket and a token that cannot be had, and features hear of it', async () => {
  const { client, getAccessToken } = connect();
  const subscriptions = () => world.control.received().subscriptions?.length;
  const [onReconnected, onEnd] = [jest.fn(), jest.fn()];
  const stopListening = onSocketReconnected(onReconnected);
  const query = gql('subscription Previews { onAssetPreviewGenerated { id } }');
  const subscription = client.subscribe({ query }).subscribe({ error: onEnd, complete: onEnd });
  await until(() => subscriptions() === 1);
  expect(onReconnected).not.toHaveBeenCalled();

  getAccessToken.mockRejectedValueOnce(new TypeError('Network request failed'));
  world.control.dropSockets();
  await until(() => subscriptions() === 2 || onEnd.mock.calls.length);
  expect([onReconnected.mock.calls.length, onEnd.mock.calls]).toEqual([1, []]);

  await client.closeSocket();
  await until(() => onEnd.mock.calls.length);
  subscription.unsubscribe();
  stopListening();
});
