/*
 * Turns the kind of a bot message into the sentence to show. The first mentioned user is taken as
 * the one who acted, and the channel's title and first member come from the caller. A kind not
 * listed falls back to the message's own text. The result can be undefined, so callers need a
 * fallback.
 */
import { getFullName } from '#/foundation/text';
import type { ChatMessage } from '../client/types';
import { MemberRole, TavroMessageTypes as Kinds } from '../constants';

type BotFields = Partial<
  Pick<ChatMessage, 'tavroMessageType' | 'tavroUserRole' | 'mentioned_users' | 'workNote' | 'text'>
>;

/**
 * A Map finds nothing for a missing role or for inherited names such as "constructor", where an
 * object literal would return a function.
 */
const RoleNames = new Map<string | undefined, string>([
  [MemberRole.Viewer, 'a viewer'],
  [MemberRole.Collaborator, 'a collaborator'],
  [MemberRole.Owner, 'an owner'],
]);

/**
 * Gives undefined for an unknown role or another kind, so no half sentence is shown. "Ann Van
 * Berg", Owner and UserJoinedProject give "Ann Van Berg joined this channel as an owner".
 */
export function getUserRoleMessage(fullName: string, role: string | undefined, kind: string) {
  const roleName = RoleNames.get(role);
  if (!roleName) return undefined;
  if (kind === Kinds.UserJoinedProject) return `${fullName} joined this channel as ${roleName}`;
  return kind === Kinds.UserRoleUpdated ? `${fullName} became ${roleName} on this channel` : undefined;
}

export function getBotMessage(message?: BotFields, firstMemberName?: string, channelTitle?: string) {
  if (!message) return undefined;
  const actor = message.mentioned_users?.[0];
  // Stays undefined when nobody is mentioned, which is why the cases that name an actor check it
  // first.
  const fullName = actor && getFullName({ firstname: actor.name, lastname: actor.lastname });
  // Without a title the word stands alone, as in "Channel was created by Ann Van Berg".
  const channel = channelTitle ? `Channel ${channelTitle}` : 'Channel';

  switch (message.tavroMessageType) {
    case Kinds.ProjectCreated:
      return fullName && `${channel} was created by ${fullName}`;
    case Kinds.ProjectArchived:
      return fullName && `${channel} was archived by ${fullName}`;
    case Kinds.UserLeftProject:
      return fullName && `${fullName} left this channel`;
    case Kinds.UserJoinedProject:
    case Kinds.UserRoleUpdated:
      return fullName && getUserRoleMessage(fullName, message.tavroUserRole, message.tavroMessageType);
    case Kinds.ProjectRated:
      return message.workNote;
    case Kinds.ChannelCreated:
      return firstMemberName
        ? `This is the beginning of your conversation with ${firstMemberName}`
        : message.text;
    default:
      return message.text;
  }
}
