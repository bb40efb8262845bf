import { randomUUID } from 'node:crypto';
import type { World } from '../../kit/world';
import { presentUser, TavroBot } from '../members';
import { sendPush } from '../push';
import { announce, isReading } from './connections';
import { presentMessage } from './present';
import {
  isShownInChannel,
  MaxDeletions,
  membershipOf,
  toStoredMessage,
  type ChatEventType,
  type Draft,
  type StoredChannel,
  type StoredMessage,
} from './records';
import { nextRevision } from './state';

type Listener = (world: World, channel: StoredChannel, message: StoredMessage) => void;
const listeners = { posted: [] as Listener[], deleted: [] as Listener[] };

/** Runs before the message is kept and anybody is told, so the listener may still change it, or throw to refuse it. */
export const onMessagePosted = (listener: Listener) => void listeners.posted.push(listener);
export const onMessageDeleted = (listener: Listener) => void listeners.deleted.push(listener);

/** Without changes it tells the members that something that `presentAttachmentsWith` adds is new. */
export function updateMessage(
  world: World,
  channel: StoredChannel,
  message: StoredMessage,
  changes: Partial<StoredMessage> = {},
  type: ChatEventType = 'message.updated',
) {
  Object.assign(message, changes, { revision: nextRevision(world) });
  announce(world, channel, { type, message: presentMessage(world, channel, message) });
}

function recountReplies(world: World, channel: StoredChannel, parentId: string | undefined) {
  const parent = parentId && channel.messages.find(({ id }) => id === parentId);
  if (!parent) return;
  const replies = channel.messages.filter(({ parent_id }) => parent_id === parentId);
  updateMessage(world, channel, parent, {
    replierIds: replies.map(({ userId }) => userId),
    updated_at: replies.at(-1)?.created_at ?? parent.updated_at,
  });
}

function pushToAbsent(world: World, channel: StoredChannel, message: StoredMessage) {
  const sender = presentUser(world, message.userId).name;
  for (const { userId, isMuted } of channel.members) {
    if (userId === message.userId || isMuted || isReading(world, userId, channel, message)) continue;
    sendPush(world, {
      userId,
      kind: 'MessageReceived',
      payload: { channelType: channel.type, channelId: channel.id },
      title: channel.data.name ? `${sender} in ${channel.data.name}` : sender,
      body: message.text.trim().slice(0, 140) || 'Shared a file',
    });
  }
}

/** The caller has checked that the sender may write. `withoutPush` is for a message that has a push of its own. */
export function postMessage(
  world: World,
  channel: StoredChannel,
  draft: Draft,
  { withoutPush = false } = {},
) {
  const message = toStoredMessage({ ...draft, id: draft.id ?? randomUUID() }, nextRevision(world));
  listeners.posted.forEach((listener) => listener(world, channel, message));
  message.position = message.revision = nextRevision(world);
  channel.messages.push(message);

  const sender = membershipOf(channel, message.userId);
  if (sender && isShownInChannel(message)) sender.readUpTo = message.position;
  const isFromMember = message.userId !== TavroBot;
  const hiding = channel.members.filter(
    ({ isHidden }) => isHidden && isFromMember && isShownInChannel(message),
  );
  hiding.forEach((member) => (member.isHidden = false));

  announce(
    world,
    channel,
    { type: 'channel.visible' },
    hiding.map(({ userId }) => userId),
  );
  announce(world, channel, { type: 'message.new', message: presentMessage(world, channel, message) });
  recountReplies(world, channel, message.parent_id);
  if (isFromMember && !withoutPush) pushToAbsent(world, channel, message);
  return message;
}

/** A line of the bot about `actorId`. It is an ordinary message: the application draws none of the type "system". */
export const postBotMessage = (
  world: World,
  channel: StoredChannel,
  tavroMessageType: string,
  { actorId, ...rest }: { actorId?: string; tavroUserRole?: string; workNote?: string; text?: string } = {},
) =>
  postMessage(world, channel, {
    ...rest,
    userId: TavroBot,
    tavroMessageType,
    mentionedIds: actorId ? [actorId] : [],
  });

/** Also for a message that hasn't arrived yet. */
export function noteDeletion(world: World, channel: StoredChannel, id: string) {
  const revision = nextRevision(world);
  channel.deletions = [...(channel.deletions ?? []), { id, revision }].slice(-MaxDeletions);
  return revision;
}

/** Its replies go with it. */
export function deleteMessage(world: World, channel: StoredChannel, message: StoredMessage) {
  const gone = channel.messages.filter((each) => each === message || each.parent_id === message.id);
  channel.messages = channel.messages.filter((each) => !gone.includes(each));
  for (const each of gone) {
    const presented = presentMessage(world, channel, each);
    const revision = noteDeletion(world, channel, each.id);
    announce(world, channel, {
      type: 'message.deleted',
      message: { ...presented, type: 'deleted', revision },
    });
    listeners.deleted.forEach((listener) => listener(world, channel, each));
  }
  recountReplies(world, channel, message.parent_id);
}

export function setReaction(
  world: World,
  channel: StoredChannel,
  message: StoredMessage,
  { userId, type, isOn }: { userId: string; type: string; isOn: boolean },
) {
  const others = message.reactions.filter((each) => each.userId !== userId || each.type !== type);
  const reactions = isOn ? [...others, { type, userId }] : others;
  updateMessage(world, channel, message, { reactions }, isOn ? 'reaction.new' : 'reaction.deleted');
}
