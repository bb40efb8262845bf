/*
 * Opens real sockets to the push stream and checks that the token sent as the first message
 * decides who hears a push.
 */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { Alex } from '../identity/accounts';
import { sceneForEachTest, until } from '../../testing/member';

const scene = sceneForEachTest();

test('a device hears the pushes of the member whose token it shows, and without one nothing', async () => {
  const { control, service } = scene;
  const listen = (token: string) => {
    // The address names the user on both connections, yet the one with the spoilt token is closed:
    // the name in the address binds nothing.
    const socket = new WebSocket(`${service.url.replace('http', 'ws')}/push/stream?userId=${Alex}`);
    return socket.on('open', () => socket.send(token));
  };
  const token = control.issueTokens({ userId: Alex }).access_token;
  await once(listen(`${token}x`), 'close');
  expect(control.sendPush({ userId: Alex, body: 'Hello' })).toBe(0);

  const device = listen(token);
  await until(() => control.pushDevices({ userId: Alex }) === 1);
  // Listening starts before the push is sent, so the message can't be missed.
  const heard = once(device, 'message');
  control.sendPush({ userId: Alex, body: 'Hello' });
  expect(String((await heard)[0])).toContain('Hello');
  device.close();
  await until(() => control.pushDevices({ userId: Alex }) === 0);
});
