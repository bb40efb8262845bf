/*
 * Runs push handling from the incoming data to the navigation or link call, with the platform's
 * side mocked and time under the tests' control. The service remembers in its module that it was
 * initialized, so the handler registered first stays for the rest of the file.
 */
import { log } from '#/foundation/logging';
import { navigationRef } from '#/foundation/navigation';
import { openURL } from '#/platform/links';
import { pushClient } from '#/platform/push';
import { handlePushNotificationData, initPushService, validatePushNotification } from '.';

jest.mock('#/platform/links', () => ({ openURL: jest.fn() }));
jest.useFakeTimers();
const client = jest.mocked(pushClient);
for (const level of ['debug', 'info', 'warn', 'error'] as const) jest.spyOn(log, level).mockImplementation();

// Readiness is checked at 0, 500, 1000 and 1500 ms. Navigation becomes ready at 1001, so nothing
// is dispatched at 1001 + 498 = 1499, and the screen opens one millisecond later. The session is
// awaited while navigation is still not ready, which would hang if it waited too.
test('a screen opens at the first check after navigation is ready; a session does not wait', async () => {
  const isReady = jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  void handlePushNotificationData({ kind: 'MessageReceived' });
  await handlePushNotificationData({ kind: 'SessionStarted', payload: { sessionUrl: 'https://s' } });
  expect(openURL).toHaveBeenCalledWith('https://s');

  await jest.advanceTimersByTimeAsync(1001);
  isReady.mockReturnValue(true);
  await jest.advanceTimersByTimeAsync(498);
  expect(dispatch).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(dispatch.mock.calls).toMatchObject([
    [{ payload: { name: 'Home', params: { screen: 'Messages' } } }],
  ]);
});

test('an unknown kind and a session that is no web address are refused', async () => {
  await expect(handlePushNotificationData({ kind: 'Foo' })).rejects.toBe(
    'Unknown push notification data kind "Foo"',
  );
  expect(log.warn).toHaveBeenCalledWith('Unknown push notification data kind', 40031, 'Foo');
  const payload = { sessionUrl: 'intent://x#https://' };
  await expect(handlePushNotificationData({ kind: 'SessionStarted', payload })).rejects.toThrow(
    'web address',
  );
});

test('the first handler stays, and gets only the taps that carry data', () => {
  const [first, second] = [jest.fn(async () => {}), jest.fn(async () => {})];
  initPushService(first, async () => '');
  initPushService(second, async () => '');
  // Goes through every registered tap listener, so a second registration would show up as extra
  // calls.
  for (const [tap] of client.onTap.mock.calls) {
    tap({ body: '' });
    tap({ body: '', additionalData: { kind: 'Foo' } });
  }
  expect([first.mock.calls, second.mock.calls]).toEqual([[[{ kind: 'Foo' }]], []]);
});

// The first launch fails with 'busy' and stores nothing, the second gets a no and stores that the
// user was asked, and the third finds this and stays silent: two requests, one logged error.
test('permission is asked for until the user has answered once, even with no', async () => {
  client.requestPermission.mockRejectedValueOnce(new Error('busy')).mockResolvedValue(false);
  for (let launch = 0; launch < 3; launch++) {
    await validatePushNotification();
    // The request isn't awaited by `validatePushNotification`, so it is given time to finish
    // before the next launch.
    await jest.runAllTimersAsync();
  }
  expect(client.requestPermission.mock.calls).toEqual([[true], [true]]);
  expect(log.error).toHaveBeenCalledTimes(1);
});
