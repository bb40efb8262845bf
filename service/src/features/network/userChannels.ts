/*
 * Finds or opens the chat between members and puts the asker's own library tracks into it. The
 * checks for known members and fitting text throw the errors that the caller of the API gets to
 * see, and connection requests use them too. Everything is checked before a chat is created or a
 * message posted, so a refusal leaves nothing behind.
 */
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { World } from '../../kit/world';
import type { MutationShareInChannelArgs as Share } from '../../schema.generated';
import { createChannel, findChannel, findUserChannel, mayWrite, membershipOf, postMessage } from '../chat';
import { MaxTextLength } from '../chat/records';
import { ownAudio } from '../library/shelf';
import { findProfile } from '../members';
import { connectionState } from './connections';

/**
 * Counted without the asker, so a chat opened here has up to nine members.
 */
const MaxRecipients = 8;

export function requireMember(world: World, userId: string) {
  const profile = findProfile(world, userId);
  if (!profile) throw problem('UserNotFound');
  return profile;
}

export function requireFittingText(text: string) {
  if (text.length > MaxTextLength) throw problem('MessageTooLong');
}

/** A new chat is hidden until its first message: picking somebody in the "To:" line tells them nothing. */
export function findOrCreateUserChannel({ world, userId }: Asker, userIds: readonly string[]) {
  // Duplicates and the asker drop out before counting: Alex asking for [Ann, Ann, Alex] leaves
  // [Ann], and asking for [Alex] leaves nobody and is refused.
  const others = [...new Set(userIds)].filter((id) => id !== userId);
  if (others.length === 0 || others.length > MaxRecipients) throw problem('Forbidden');
  others.forEach((id) => requireMember(world, id));
  const existing = findUserChannel(world, [userId, ...others]);
  // An existing chat is returned whatever the connections are now; the rules below concern only
  // new ones.
  if (existing) return existing;

  // For a group, a connection to one of the others is enough. A single stranger is let through as
  // well, since a request needs a chat to go into.
  const isConnected = others.some((id) => connectionState(world, userId, id) === 'Connected');
  if (!isConnected && others.length > 1) throw problem('Forbidden');
  return createChannel(world, {
    type: 'user',
    data: { usersConnectedInNetwork: isConnected },
    members: { [userId]: 'owner', ...Object.fromEntries(others.map((id) => [id, 'member'])) },
    isHidden: true,
  });
}

export function shareInChannel(asker: Asker, { channelId, chatAssets, message }: Share) {
  const { world, userId } = asker;
  const channel = findChannel(world, channelId);
  // Tracks may follow one's own request before it has been answered, once: only a request needs a captcha.
  const followsRequest =
    channel?.data.usersNetworkConnectionState === 'Pending' &&
    membershipOf(channel, userId)?.role === 'owner' &&
    channel.messages.at(-1)?.attachments.length === 0;
  if (!channel || !(mayWrite(channel, userId) || followsRequest)) throw problem('Forbidden');
  if (chatAssets.length === 0 || chatAssets.some(({ assetSource }) => assetSource !== 'Library'))
    throw problem('AssetNotFound');
  requireFittingText(message ?? '');

  // Each track is looked up before anything is posted, so one that isn't the asker's refuses the
  // whole message.
  const attachments = chatAssets
    .map(({ assetId }) => ownAudio(asker, assetId))
    .map(({ id, name }) => ({ type: 'TavroAudio', assetId: id, assetName: name, source: 'Library' }));
  // The request has already sent a push of its own, so the tracks that follow it send none.
  postMessage(world, channel, { userId, text: message ?? '', attachments }, { withoutPush: followsRequest });
  return true;
}
