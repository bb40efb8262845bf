/*
 * Builds messages and reactions in the shapes they pass through: as the service answers, as a
 * local draft, and as the application's client holds them. The small user and channel responses
 * are nested into the larger message mocks. aFormatMessageResponse turns the dates of such a
 * message into Date objects, and aChatMessage runs a message through it before filling in what is
 * absent. The fixed timestamps keep what is drawn the same from run to run.
 */
import { mockBuilder } from '#/devtools/storyKit';
import type { ChatMessage, Reaction } from '../../client/types';
import { MemberRole, TavroAllowedReactions, TavroMessageTypes, TavroPlatformType } from '../../constants';
import { each, type Open } from './parts';
import { aChatMember, aChatUser } from './users';

export const aReactionResponse = mockBuilder<Open<Reaction>>({
  id: 'a-reaction-id',
  message_id: 'an-id',
  created_at: '2023-03-17T18:41:11.931Z',
  updated_at: '2023-03-18T15:41:11.931Z',
  type: TavroAllowedReactions.fire,
  colons: '',
  user_id: 'user-id',
  user: aChatUser(),
});

export const aReactionGroup = mockBuilder<Record<string, Open<{ count: number }>>>({
  [TavroAllowedReactions.thinkingFace]: { count: 1, sum_scores: 1 },
});

const aChatUserResponse = mockBuilder(each(['id', 'name', 'created_at', 'updated_at'], ''));

/**
 * The dotted 'member.user.name' is one flat key, not a path into nested objects.
 */
const aChatChannelResponse = mockBuilder({
  ...each(['id', 'updated_at', 'cid', 'created_at', 'type', 'name', 'deleted_at', 'last_message_at'], ''),
  ...each(['created_by_id', 'auto_translation_language', 'team', 'hide_messages_before'], ''),
  ...each(['mute_expires_at', 'truncated_at', 'truncated_by_id', 'member.user.name', 'description'], ''),
  ...each(['image', 'networkWorkId', 'projectId', 'projectType', 'usersNetworkConnectionState'], ''),
  ...each(['blocked', 'frozen', 'hidden', 'joined', 'disabled', 'muted'], false),
  ...each(['auto_translation_enabled', 'usersConnectedInNetwork'], false),
  members: [aChatMember()],
  config: {},
  cooldown: 33,
  created_by: aChatUserResponse(),
  invites: ['invites-mock'],
  member_count: 44,
  own_capabilities: ['own_capabilities-mock'],
  truncated_by: aChatUserResponse(),
});

/**
 * Changed lies a day after Created, so a message with both reads as altered after it was made.
 */
const Created = '2023-03-17T18:10:33.672Z';
const Changed = '2023-03-18T18:40:34.672Z';

/**
 * Dates may come as text, as Date objects or as null, because the mocks below differ in this;
 * aFormatMessageResponse accepts each of these forms.
 */
type Moment = Date | string | null;
type Dated = Open<Partial<Record<'created_at' | 'updated_at' | 'pinned_at' | 'deleted_at', Moment>>>;

export const aLocalMessageBase = mockBuilder<Dated>({
  ...each(['id', 'cid', 'workNote', 'status'], ''),
  thread_participants: [aChatUserResponse()],
  type: 'regular',
  created_at: new Date(Created),
  deleted_at: null,
  pinned_at: null,
  updated_at: new Date(Created),
});

export const aMessage = mockBuilder<Dated>({
  id: 'an-id',
  html: '<div>html</div>',
  text: 'default-text',
  user: aChatUser(),
  attachments: [],
  mentioned_users: [],
});

/**
 * Dates are text here, unlike in aLocalMessageBase, which holds Date objects.
 */
export const aMessageResponse = mockBuilder(
  aMessage({
    created_at: '2023-03-17T18:46:24.931Z',
    type: 'regular',
    updated_at: '2023-03-18T18:46:24.931Z',
  }),
);

/**
 * The widest message, with a value for nearly every field a component might read. It spreads
 * aMessage() first, so later lines win. By default deleted_at and pinned_at hold a date; pass null
 * for a message that is neither deleted nor pinned.
 */
export const aMessageType = mockBuilder<Dated>({
  ...aMessage(),
  ...each(['cid', 'args', 'command', 'error', 'user_id', 'mml', 'status', 'message_text_updated_at'], ''),
  ...each(['moderation', 'parent_id', 'quoted_message_id', 'poll_id', 'pin_expires'], ''),
  ...each(['workNote', 'workRating'], ''),
  ...each(['before_message_send_failed', 'pinned', 'shadowed', 'silent', 'show_in_channel', 'edited'], false),
  ...each(['poll', 'moderation_details', 'reaction_counts', 'reaction_scores', 'reaction_groups'], {}),
  ...each(['updated_at', 'deleted_at', 'pinned_at'], new Date(Changed)),
  created_at: new Date(Created),
  type: 'regular',
  tavroMessageType: TavroMessageTypes.ChannelCreated,
  channel: aChatChannelResponse(),
  i18n: 'i18n-mock',
  command_info: { name: 'command_info-mock' },
  deleted_reply_count: 55,
  quoted_message: aLocalMessageBase(),
  latest_reactions: [aReactionResponse()],
  own_reactions: [aReactionResponse()],
  pinned_by: aChatUserResponse(),
  reply_count: 55,
  restricted_visibility: ['restricted_visibility-mock'],
  thread_participants: [aChatUserResponse()],
  tavroUserRole: MemberRole.Viewer,
  platform: TavroPlatformType.MobileApp,
});

/**
 * Empty text, null and a missing value are treated alike. For pinned_at and deleted_at they give
 * null, since the event never happened; for created_at and updated_at they give the current time,
 * so these two are always a Date. An empty status becomes 'received'.
 */
export const aFormatMessageResponse = (message: Dated) => ({
  ...message,
  pinned_at: message.pinned_at ? new Date(message.pinned_at) : null,
  created_at: new Date(message.created_at || Date.now()),
  updated_at: new Date(message.updated_at || Date.now()),
  deleted_at: message.deleted_at ? new Date(message.deleted_at) : null,
  status: (message.status || 'received') as ChatMessage['status'],
});

/** A message as the application's client holds it: dates as text, and no list missing. */
export function aChatMessage(message: Dated = aMessageResponse()): ChatMessage {
  // The two dates are taken out because they must be written back as ISO text after rest. The
  // defaults stand before rest and so fill just the keys the message lacks: a local message has no
  // attachments and gets [], but keeps its own thread_participants. A key that is present wins,
  // even when its value is empty.
  const { created_at, updated_at, ...rest } = aFormatMessageResponse(message);
  return {
    ...each(['id', 'cid', 'text'], ''),
    ...each(['attachments', 'mentioned_users', 'latest_reactions', 'thread_participants'], []),
    ...each(['reply_count', 'position', 'revision'], 0),
    type: 'regular',
    user: aChatUser(),
    ...rest,
    created_at: created_at.toISOString(),
    updated_at: updated_at.toISOString(),
  };
}
