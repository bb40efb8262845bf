import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { World } from '../../kit/world';
import { addMember, findUserChannel, mayWrite, postMessage, updateChannel } from '../chat';
import { sendPush } from '../push';
import { connectionState, setConnection } from './connections';
import { findOrCreateUserChannel, requireFittingText, requireMember } from './userChannels';

/** The pair's chat carries the state too, which is how their open screens learn of it. */
function changeState(world: World, from: string, to: string, state: Parameters<typeof setConnection>[3]) {
  setConnection(world, from, to, state);
  const channel = findUserChannel(world, [from, to]);
  if (channel)
    updateChannel(world, channel, {
      usersConnectedInNetwork: state === 'Connected',
      usersNetworkConnectionState: state,
    });
}

/** False unless `requesterId` waits for an answer of the asker. */
export function answerRequest(
  { world, userId }: Asker,
  requesterId: string,
  answer: 'Connected' | 'Unconnected',
) {
  if (connectionState(world, userId, requesterId) !== 'Pending') return false;
  changeState(world, requesterId, userId, answer);
  return true;
}

/** Whatever the two are to each other by now, the text reaches their chat. Asking someone who has asked first accepts them. */
export function requestConnection(asker: Asker, otherId: string, text: string) {
  const { world, userId } = asker;
  if (otherId === userId) throw problem('NetworkSelfInvite');
  if (!text.trim()) throw problem('MessageRequired');
  requireFittingText(text);
  const channel = findOrCreateUserChannel(asker, [otherId]);
  const before = connectionState(world, userId, otherId);
  if (before === 'Connected' && !mayWrite(channel, userId)) throw problem('Forbidden');

  // A second try, after the tracks that were to follow could not be sent.
  const last = channel.messages.at(-1);
  if (before === 'Requested' && last?.userId === userId && last.text === text) return channel;

  answerRequest(asker, otherId, 'Connected');
  if (before === 'Unconnected') {
    // The application tells the one who asked from the one who was asked by who owns the chat.
    addMember(world, channel, userId, 'owner');
    addMember(world, channel, otherId, 'member');
    changeState(world, userId, otherId, 'Pending');
    const title = `${requireMember(world, userId).name} wants to connect with you`;
    sendPush(world, {
      userId: otherId,
      kind: 'NetworkInviteToConnect',
      payload: { userId },
      title,
      body: text.slice(0, 140),
    });
  }
  postMessage(world, channel, { userId, text }, { withoutPush: before === 'Unconnected' });
  return channel;
}
