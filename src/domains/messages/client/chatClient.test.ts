import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { connectChatClient } from '#/testing/chatTransport';
import { bindControls, type BoundControls } from '../../../../service/src/controls';
import { issueChatToken } from '../../../../service/src/features/chat/tokens';
import { Alex } from '../../../../service/src/features/identity/accounts';
import { Ann } from '../../../../service/src/features/members';
import { World } from '../../../../service/src/kit/world';
import type { Channel, ChatClient } from './types';

const channelId = 'alex-ann';
let world: World;
let control: BoundControls;
let client: ChatClient;
let channel: Channel;

const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const shown = () => channel.state.timeline.messages;
const lastShown = () => shown().at(-1)!;
const held = (text: string) => control.chatMessages({ channelId }).filter((each) => each.text === text);

beforeEach(async () => {
  jest.useFakeTimers();
  world = new World(mkdtempSync(join(tmpdir(), 'tavro-')));
  control = bindControls(world);
  client = await connectChatClient(world, Alex);
  channel = client.channel('user', channelId);
  await channel.watch();
});
afterEach(async () => {
  await client.disconnectUser();
  jest.useRealTimers();
  await world.close();
  rmSync(world.dataDir, { recursive: true });
});

describe('sending', () => {
  test.each([
    ['a lost request', { network: true }, 'received', 1],
    ['a lost answer', { loseAnswer: true, times: 3 }, 'received', 1],
    ['no network', { network: true, times: 3 }, 'failed', 0],
    ['a refusal', { status: 403 }, 'failed', 0],
  ])('shows at once, and once, after %s', async (_, fault, status, copies) => {
    control.fail({ name: 'chatSend', ...fault });
    void channel.submitMessage({ text: 'Hello' });
    expect(lastShown()).toMatchObject({ text: 'Hello', status: 'sending' });
    await pass(5000);
    expect(shown().filter(({ text }) => text === 'Hello')).toMatchObject([{ status }]);
    expect(held('Hello')).toHaveLength(copies);
  });

  test('keeps the order of writing when the first message needs a second try', async () => {
    control.fail({ name: 'chatSend', network: true });
    for (const text of ['One', 'Two']) void channel.submitMessage({ text });
    await pass(5000);
    expect(shown().slice(-2)).toMatchObject([{ text: 'One' }, { text: 'Two' }]);
  });

  test('a failed message is removed without asking the service', async () => {
    await channel.submitMessage({ id: 'own', text: 'Hello' }, () =>
      Promise.reject(new Error('No annotation')),
    );
    expect(lastShown().status).toBe('failed');
    await client.deleteMessage('own');
    expect(lastShown().id).not.toBe('own');
    expect(control.requests({ name: 'chatDelete' })).toEqual([]);
  });

  test('a message that is deleted while it is being prepared never goes out', async () => {
    let goOn = () => {};
    const prepared = new Promise<void>((resolve) => (goOn = resolve));
    void channel.submitMessage({ id: 'own', text: 'Oops' }, (message) =>
      prepared.then(() => channel.sendMessage(message)),
    );
    await client.deleteMessage('own');
    goOn();
    await pass(5000);
    expect(held('Oops')).toEqual([]);
    expect(lastShown().id).not.toBe('own');
  });

  test.each([
    ['holds when its answer is lost', { loseAnswer: true }, 'done', 0],
    ['says when it failed', { network: true, times: 3 }, 'failed', 1],
  ])('a deletion %s', async (_, fault, outcome, copies) => {
    await channel.sendMessage({ id: 'own', text: 'Oops' });
    control.fail({ name: 'chatDelete', ...fault });
    const deleting = client.deleteMessage('own').then(
      () => 'done',
      () => 'failed',
    );
    await pass(5000);
    expect(await deleting).toBe(outcome);
    expect([held('Oops').length, shown().filter(({ id }) => id === 'own').length]).toEqual([copies, copies]);
  });

  test('a message that read “Not sent” although the service had it is deleted there too', async () => {
    control.silenceChatSockets();
    control.fail({ name: 'chatSend', loseAnswer: true, times: 3 });
    void channel.submitMessage({ id: 'own', text: 'Oops' });
    await pass(3000);
    expect([lastShown().status, held('Oops').length]).toEqual(['failed', 1]);
    control.fail({ name: 'chatDelete', network: true, times: 3 });
    await client.deleteMessage('own');
    await pass(60_000);
    expect([held('Oops').length, lastShown().id === 'own']).toEqual([0, false]);
  });

  test('a message that read “Not sent” although the service had it takes the words of the second try', async () => {
    control.silenceChatSockets();
    control.fail({ name: 'chatSend', loseAnswer: true, times: 3 });
    void channel.submitMessage({ id: 'own', text: 'Firts take' });
    await pass(3000);
    void channel.submitMessage({ id: 'own', text: 'First take' });
    await pass(3000);
    expect([lastShown(), ...held('First take')]).toMatchObject([
      { id: 'own', text: 'First take', status: 'received' },
      { id: 'own' },
    ]);
  });

  test('a reaction shows at once, and is taken back when it fails', async () => {
    control.fail({ name: 'chatReact', status: 500 });
    const reacting = channel.sendReaction(lastShown().id, 'fire');
    expect(lastShown().latest_reactions).toMatchObject([{ type: 'fire', user_id: Alex }]);
    await expect(reacting).rejects.toThrow();
    expect(lastShown().latest_reactions).toEqual([]);
  });
});

describe('the line', () => {
  test.each([
    ['a cut socket', () => control.dropSockets(), 1000],
    ['a silent socket', () => control.silenceChatSockets(), 35_000],
    ['a lost event', () => control.disturbChat({ loseEvents: 1 }), 1000],
  ])('catches up after %s, and leaves what is unchanged as it is', async (_, disturb, ms) => {
    const [first, second, third] = shown();
    disturb();
    control.changeMessage({ id: second!.id, text: 'Edited' });
    control.deleteMessage({ id: third!.id });
    control.postMessage({ channelId, text: 'Meanwhile' });
    await pass(ms);
    expect(shown()).toEqual(control.chatMessages({ channelId }));
    expect(shown()[0]).toBe(first);
  });

  test('waits longer after each refusal, but not once it is woken', async () => {
    control.disturbChat({ rejectConnections: 6 });
    control.dropSockets();
    await pass(5000);
    control.disturbChat({ rejectConnections: 0 });
    expect(control.chatUser().connections).toBe(0);
    client.wake();
    await pass();
    expect(control.chatUser().connections).toBe(1);
  });

  test('a thread that was deleted during a gap is known to be gone', async () => {
    const band = client.channel('project', 'demo-band');
    await band.watchThread('demo-thread');
    control.dropSockets();
    control.deleteMessage({ id: 'demo-thread' });
    await pass(1000);
    expect(band.state.deletedIds).toContain('demo-thread');
  });

  test('a channel whose first page failed loads by itself', async () => {
    control.fail({ name: 'chatWatch', network: true, times: 3 });
    const band = client.channel('project', 'demo-band');
    await expect(band.watch()).rejects.toThrow();
    await pass(5000);
    expect(band.state.timeline.isLoaded).toBe(true);
  });

  test('only who means to joins a community, not who opens it or catches up', async () => {
    const community = client.channel('project', 'beat-makers');
    await expect(community.watch()).rejects.toThrow();
    await community.watch({ isJoining: true });
    expect(community.state.members).toHaveProperty(Alex);
    control.dropSockets();
    control.setChannelRole({ channelId: 'beat-makers', userId: Alex, role: null });
    await pass(5000);
    expect(community.state.members).not.toHaveProperty(Alex);
    expect(community.state.timeline.messages).toEqual([]);
  });
});

test('what arrives counts as unread only while nobody reads', async () => {
  const unread = () => [channel.state.unreadCount, client.state.unreadChannels];
  expect(unread()).toEqual([2, 3]);
  const stop = channel.startReading();
  control.postMessage({ channelId, text: 'Seen' });
  await pass();
  expect(unread()).toEqual([0, 2]);
  stop();
  control.postMessage({ channelId, text: 'Not seen' });
  await pass();
  expect(unread()).toEqual([1, 3]);
  await channel.mute();
  await pass();
  expect(unread()).toEqual([0, 2]);
});

test('somebody’s typing shows until they send, or fall silent without a word', async () => {
  const ann = await connectChatClient(world, Ann);
  const typists = () => channel.state.typing.map(({ user }) => user.id);
  for (const _ of 'Hello') ann.channel('user', channelId).keystroke();
  await pass();
  expect(typists()).toEqual([Ann]);
  expect(control.requests({ name: 'chatTyping' })).toHaveLength(1);
  control.postMessage({ channelId, text: 'Hello' });
  await pass(3000);
  expect(typists()).toEqual([]);

  ann.channel('user', channelId).keystroke();
  await pass();
  await ann.disconnectUser();
  expect(typists()).toEqual([Ann]);
  await pass(8000);
  expect(typists()).toEqual([]);
});

test('nothing of one user reaches the next one', async () => {
  const connectAnn = () => client.connectUser({ id: Ann }, issueChatToken(world, Ann));
  await expect(connectAnn()).rejects.toThrow('Another chat user');

  control.fail({ name: 'chatSend', network: true });
  void channel.submitMessage({ text: 'From Alex' });
  const late = client.queryChannels({});
  await client.disconnectUser();
  await expect(late).rejects.toThrow();
  await connectAnn();
  await pass(5000);

  expect(client.state.channels).toEqual({});
  expect(held('From Alex')).toEqual([]);
  await client.channel('user', channelId).watch();
  expect(shown()).toEqual([]);
  expect(control.chatUser({ userId: Alex }).connections).toBe(0);
});
