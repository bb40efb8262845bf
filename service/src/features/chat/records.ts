import type { Attachment, ChannelData } from '../../../../src/domains/messages/client/records';

export type * from '../../../../src/domains/messages/client/records';

export type Role = 'owner' | 'member' | 'viewer';

export type Membership = {
  userId: string;
  role: Role;
  /** The position up to which the member has read. */
  readUpTo: number;
  isHidden?: boolean;
  isMuted?: boolean;
};

export type StoredMessage = {
  id: string;
  userId: string;
  text: string;
  attachments: Attachment[];
  mentionedIds: string[];
  reactions: { type: string; userId: string }[];
  /** One for each reply. */
  replierIds: string[];
  parent_id?: string;
  show_in_channel?: boolean;
  quoted_message_id?: string;
  platform?: string;
  tavroMessageType?: string;
  tavroUserRole?: string;
  workNote?: string;
  created_at: string;
  updated_at: string;
  position: number;
  revision: number;
};

/** A message to post: only the sender is needed. */
export type Draft = Pick<StoredMessage, 'userId'> & Partial<Omit<StoredMessage, 'position' | 'revision'>>;

export type StoredChannel = {
  /** Unique across the types. */
  id: string;
  type: 'user' | 'project' | 'work';
  /** An `image` that starts with "/" lies on this service. */
  data: Omit<ChannelData, 'hidden' | 'last_message_at'> & { created_at: string };
  /** Anybody may look it up by its id, and join it. */
  isCommunity?: boolean;
  members: Membership[];
  /** Replies too, by position. */
  messages: StoredMessage[];
  /** The last ones. A late try to send one of them is refused, and clients that were away hear of them. */
  deletions?: { id: string; revision: number }[];
};

export const MaxTextLength = 5000;
/** How many of a channel's deletions are remembered. */
export const MaxDeletions = 500;

export const cidOf = ({ type, id }: StoredChannel) => `${type}:${id}`;

export const membershipOf = (channel: StoredChannel, userId: string) =>
  channel.members.find((member) => member.userId === userId);

export const isShownInChannel = (message: StoredMessage) => !message.parent_id || !!message.show_in_channel;

export function toStoredMessage(draft: Draft & { id: string }, position: number): StoredMessage {
  const created_at = draft.created_at ?? new Date().toISOString();
  const { text = '', attachments = [], mentionedIds = [], reactions = [], replierIds = [] } = draft;
  const lists = { attachments, mentionedIds, reactions, replierIds };
  return { ...draft, ...lists, text, created_at, updated_at: created_at, position, revision: position };
}
