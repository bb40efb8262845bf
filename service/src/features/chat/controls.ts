import { randomUUID } from 'node:crypto';
import { HttpError } from '../../kit/http';
import { received } from '../../kit/inbox';
import type { World } from '../../kit/world';
import { Alex } from '../identity/accounts';
import { AlexConnections, Ann, TavroBot } from '../members';
import { findEndpoint } from './api';
import { addMember, createChannel, removeMember, updateChannel } from './channels';
import { connections, connectionsOf, disturbances } from './connections';
import { deleteMessage, postMessage, setReaction, updateMessage } from './messages';
import { countUnreadChannels, presentChannel, presentMessage } from './present';
import { toStoredMessage, type Draft, type Role, type StoredChannel, type StoredMessage } from './records';
import { findChannel, findMessage, nextRevision } from './state';
import { issueChatToken } from './tokens';

type InChannel = { channelId: string };
type ByUser = { userId?: string };

function required<T>(found: T | undefined) {
  if (!found) throw new HttpError(404, 'The chat has no such channel or message.');
  return found;
}
const channelOf = (world: World, { channelId }: InChannel) => required(findChannel(world, channelId));
const numbered = (word: string, index: number, digits: number) =>
  `${word} ${String(index + 1).padStart(digits, '0')}`;

/** Too many to announce one by one: the open clients reconnect and catch up. */
function addMessages(world: World, input: InChannel & { count: number; parentId?: string }) {
  const channel = channelOf(world, input);
  const senders = channel.members.map(({ userId }) => userId).filter((userId) => userId !== TavroBot);
  const parent = input.parentId ? required(findMessage(world, input.parentId)).message : undefined;
  for (let index = 0; index < input.count; index++) {
    const userId = senders[Math.floor(index / 3) % senders.length]!;
    const draft = { id: randomUUID(), userId, text: numbered('Message', index, 5), parent_id: parent?.id };
    channel.messages.push(toStoredMessage(draft, nextRevision(world)));
    parent?.replierIds.push(userId);
  }
  if (parent) parent.revision = nextRevision(world);
  channel.members.forEach((member) => (member.readUpTo = nextRevision(world)));
  connections(world).forEach((connection) => connection.close());
}

function addChannels(
  world: World,
  { count, userId = Alex, type = 'project' }: ByUser & { count: number; type?: StoredChannel['type'] },
) {
  for (let index = 0; index < count; index++) {
    const [name, other] = [numbered('Channel', index, 3), AlexConnections[index % AlexConnections.length]!];
    const id = `${type}-${name.slice(-3)}`;
    const channel = createChannel(world, {
      id,
      type,
      data: { name },
      members: { [userId]: 'owner', [other]: 'member' },
    });
    channel.messages.push(
      toStoredMessage({ id: randomUUID(), userId, text: `Welcome to ${name}` }, nextRevision(world)),
    );
  }
}

export const chatControls = {
  postMessage(world: World, { channelId, userId = Ann, ...draft }: InChannel & Partial<Draft>) {
    const channel = channelOf(world, { channelId });
    return presentMessage(world, channel, postMessage(world, channel, { ...draft, userId }));
  },
  changeMessage(world: World, { id, ...changes }: Partial<StoredMessage> & { id: string }) {
    const { channel, message } = required(findMessage(world, id));
    updateMessage(world, channel, message, { updated_at: new Date().toISOString(), ...changes });
  },
  deleteMessage(world: World, { id }: { id: string }) {
    const { channel, message } = required(findMessage(world, id));
    deleteMessage(world, channel, message);
  },
  react(
    world: World,
    { id, userId = Ann, type, isOn = true }: ByUser & { id: string; type: string; isOn?: boolean },
  ) {
    const { channel, message } = required(findMessage(world, id));
    setReaction(world, channel, message, { userId, type, isOn });
  },
  changeChannel: (world: World, { channelId, ...data }: InChannel & Partial<StoredChannel['data']>) =>
    updateChannel(world, channelOf(world, { channelId }), data),
  setChannelRole(
    world: World,
    { userId, role, ...input }: InChannel & { userId: string; role: Role | null },
  ) {
    if (role) addMember(world, channelOf(world, input), userId, role);
    else removeMember(world, channelOf(world, input), userId);
  },
  chatAs: (world: World, request: { userId: string; method?: string; path: string; payload?: object }) =>
    findEndpoint(request.method ?? 'POST', request.path).call(
      world,
      issueChatToken(world, request.userId),
      request.payload ?? {},
    ),
  addMessages,
  addChannels,

  chatMessages(world: World, input: InChannel) {
    const channel = channelOf(world, input);
    return channel.messages.map((message) => presentMessage(world, channel, message));
  },
  chatChannel: (world: World, { userId = Alex, ...input }: InChannel & ByUser) =>
    presentChannel(world, channelOf(world, input), userId),
  chatUser(world: World, { userId = Alex }: ByUser = {}) {
    const own = connectionsOf(world, userId);
    const reading = own.flatMap((connection) => connection.reading);
    return { connections: own.length, reading, unreadChannels: countUnreadChannels(world, userId) };
  },
  chatFlags: (world: World) => received<{ messageId: string; userId: string }>(world, 'chatFlags'),

  disturbChat: (world: World, counts: Partial<ReturnType<typeof disturbances>>) =>
    void Object.assign(disturbances(world), counts),
  silenceChatSockets: (world: World) =>
    connections(world).forEach((connection) => (connection.isSilent = true)),
};
