import type { Feature } from '../../kit/feature';
import type { World } from '../../kit/world';
import { TavroBot } from '../members';
import { chatRoutes, chatSocket } from './api';
import { deleteChannel, removeMember } from './channels';
import { connectionsOf } from './connections';
import { chatControls } from './controls';
import { deleteMessage, updateMessage } from './messages';
import { membershipOf } from './records';
import { channels } from './state';
import { issueChatToken } from './tokens';

// What other features build on. None of it checks the caller's rights: `membershipOf` and `mayWrite` do.
export { mayWrite } from './api/endpoint';
export { addMember, createChannel, findUserChannel, removeMember, updateChannel } from './channels';
export { onMessageDeleted, onMessagePosted, postBotMessage, postMessage, updateMessage } from './messages';
export { presentAttachmentsWith } from './present';
export { membershipOf, type Attachment, type Role, type StoredChannel, type StoredMessage } from './records';
export { channels, findChannel, findMessage } from './state';

function forgetUser(world: World, userId: string) {
  connectionsOf(world, userId).forEach((connection) => connection.close());
  for (const channel of channels(world).slice()) {
    for (const message of channel.messages) {
      const reactions = message.reactions.filter((reaction) => reaction.userId !== userId);
      const mentionedIds = message.mentionedIds.filter((id) => id !== userId);
      const isMentioned = mentionedIds.length < message.mentionedIds.length;
      // A notice such as "joined the channel" says nothing without its member.
      if (message.userId === userId || (isMentioned && message.userId === TavroBot))
        deleteMessage(world, channel, message);
      else if (isMentioned || reactions.length < message.reactions.length)
        updateMessage(world, channel, message, { reactions, mentionedIds });
    }
    const hadMember = membershipOf(channel, userId);
    removeMember(world, channel, userId);
    const others = channel.members.filter((member) => member.userId !== TavroBot);
    // Nobody is left to talk to.
    if (hadMember && others.length < (channel.type === 'user' ? 2 : 1)) deleteChannel(world, channel);
  }
}

export const chat = {
  resolvers: { Query: { chatToken: (_, __, { world, userId }) => issueChatToken(world, userId) } },
  routes: chatRoutes,
  sockets: [chatSocket],
  controls: chatControls,
  forgetUser,
} satisfies Feature;
