/*
 * Exposes the network of members to the API: cards, search, connection requests and the chats
 * between users. The resolvers mostly pass the asker on to the functions that hold the rules, and
 * add only what concerns the call itself, such as the captcha and the limits on lists.
 */
import type { Feature } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { removeFrom } from '../../kit/removeFrom';
import { spendCaptchaToken } from '../captcha';
import { findUserChannel } from '../chat';
import { presentCard, presentRelation, searchMembers } from './cards';
import { connections, connectionState } from './connections';
import { answerRequest, requestConnection } from './requests';
import { findOrCreateUserChannel, shareInChannel } from './userChannels';

export { connectionState } from './connections';
export { requestConnection } from './requests';
export { requireFittingText, requireMember } from './userChannels';

export const network = {
  resolvers: {
    Query: {
      networkUser: (_, args, { world, userId: _signedIn }) => presentCard(world, args.userId),
      userCardExtraInfo: (_, { id }, asker) => presentRelation(asker, id),
      networkConnectionState: (_, other, { world, userId }) => connectionState(world, userId, other.userId),
      connectionsAutocomplete: (_, { query }, asker) => ({
        users: searchMembers(asker, query).filter(({ connectionStatus }) => connectionStatus === 'Connected'),
      }),
      // A limit of null becomes undefined, which lets slice run to the end; null itself would
      // count as 0 and give an empty list.
      networkUsersAutocomplete: (_, { query, limit }, asker) => ({
        users: searchMembers(asker, query).slice(0, limit ?? undefined),
      }),
      // The asker's own id is added here, so callers send only the others.
      usersChatChannelId: (_, { userIds }, { world, userId }) =>
        findUserChannel(world, [userId, ...userIds])?.id ?? null,
    },
    Mutation: {
      createUsersChatChannel(_, { channelType, userIds }, asker) {
        if (channelType !== 'User') throw problem('Forbidden');
        return findOrCreateUserChannel(asker, userIds).id;
      },
      requestConnection(_, request, { world, userId }) {
        // The token comes first: a refused one ends the call before a chat or a connection is
        // touched.
        spendCaptchaToken(world, request.gRecaptchaResponse);
        return requestConnection({ world, userId }, request.userId, request.message).id;
      },
      acceptInvitation: (_, { userId }, asker) => answerRequest(asker, userId, 'Connected'),
      // Declining removes the pair's entry, so the same member can ask again later.
      declineInvitation: (_, { userId }, asker) => answerRequest(asker, userId, 'Unconnected'),
      shareInChannel: (_, share, asker) => shareInChannel(asker, share),
    },
  },
  // Goes by both ends, so requests the user sent and those they received disappear alike.
  forgetUser: (world, userId) =>
    removeFrom(connections(world), ({ from, to }) => from === userId || to === userId),
} satisfies Feature;
