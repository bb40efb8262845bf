/*
 * Checks that a broken chat disconnect can't stop a sign-out, whether it rejects or never settles.
 */
import { renderHook } from '@testing-library/react-native';
import { useHandleSignOut } from './useHandleSignOut';

const mockSignOut = jest.fn(async () => {});
const mockDisconnect = jest.fn();
jest.mock('#/identity', () => ({ useAuth: () => ({ signOut: mockSignOut }) }));
jest.mock('#/domains/library', () => ({ librarySortAndFiltersStore: { reset() {} } }));
jest.mock('#/domains/messages', () => ({ useChatClient: () => ({ disconnectUser: mockDisconnect }) }));
jest.mock('#/foundation/logging', () => ({ EventIds: {}, log: { error: jest.fn() } }));

beforeEach(() => jest.useFakeTimers().clearAllMocks());
afterEach(() => jest.useRealTimers());

test.each([
  ['fails', () => Promise.reject(new Error('Chat is down')), 'Chat is down'],
  ['hangs', () => new Promise(() => {}), 'did not end in time'],
])('the member is signed out although the chat’s disconnect %s', async (_, disconnect, message) => {
  mockDisconnect.mockImplementation(disconnect);
  const { handleSignOut, isSigningOut } = renderHook(useHandleSignOut).result.current;
  // The rejection becomes a string at once, so it has a handler before the clock moves.
  const outcome = handleSignOut().catch(String);
  // Fake time, long enough for the hanging step to be given up without a real wait.
  await jest.advanceTimersByTimeAsync(5000);

  expect(await outcome).toContain(message);
  // Exactly one sign-out, and a silent one, which is the default when no options are given.
  expect(mockSignOut.mock.calls).toEqual([[{ silentMode: true }]]);
  expect(isSigningOut.current).toBe(false);
});
