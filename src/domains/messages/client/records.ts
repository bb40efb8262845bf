// What the chat service and its clients exchange. The field names are the service's, hence their two spellings.

export type ChatUser = {
  id: string;
  name?: string;
  lastname?: string;
  avatarUrl?: string;
  primaryOccupation?: string;
  /** The address of the public profile. */
  permalink?: string;
  city?: string;
  country?: string;
  banned?: boolean;
};

/** `role` is "owner", "member" or "viewer". */
export type ChannelMember = { user_id: string; user?: ChatUser; role?: string };

export type AttachmentAction = { name: string; value: string; text: string };

/** Other members' applications write these: any field may be missing, and any type unknown. */
export type Attachment = {
  type?: string;
  state?: string;
  assetId?: string;
  assetName?: string;
  annotationId?: string;
  annotationCount?: number;
  /** The moment of the track that a comment is about, in milliseconds. */
  timestamp?: number;
  projectId?: string;
  source?: string;
  title?: string;
  text?: string;
  fallback?: string;
  file_size?: number;
  previewUrl?: string;
  waveformUrl?: string;
  thumbnailUrl?: string;
  original_width?: number;
  original_height?: number;
  videoMessageWebmUrl?: string;
  sessionUrl?: string;
  thumb_url?: string;
  og_scrape_url?: string;
  title_link?: string;
  actions?: AttachmentAction[];
  giphy?: { original?: { url?: string } };
};

export type Reaction = { type: string; user_id: string; user?: ChatUser };

/** A message as its sender hands it over. */
export type MessageInput = {
  /** Made by the sender, so that the row shown at once, the echo and a second try are the same message. */
  id: string;
  text?: string;
  attachments?: Attachment[];
  /** User ids. */
  mentioned_users?: string[];
  parent_id?: string;
  /** A thread's reply that the channel shows as well. */
  show_in_channel?: boolean;
  quoted_message_id?: string;
  platform?: string;
};

export type ChatMessage = Omit<MessageInput, 'mentioned_users'> & {
  cid: string;
  type: 'regular' | 'reply' | 'system' | 'deleted';
  status: 'sending' | 'failed' | 'received';
  text: string;
  attachments: Attachment[];
  user: ChatUser;
  /** ISO 8601. */
  created_at: string;
  updated_at: string;
  mentioned_users: ChatUser[];
  /** All of them, oldest first. */
  latest_reactions: Reaction[];
  /** The totals by type. Where a message has them, its list need not be complete. */
  reaction_groups?: Record<string, { count: number }>;
  reply_count: number;
  thread_participants: ChatUser[];
  quoted_message?: { id: string; text: string; user: ChatUser };
  tavroMessageType?: string;
  tavroUserRole?: string;
  workNote?: string;
  /** The service's revision when it was posted, which orders messages, and when it last changed. */
  position: number;
  revision: number;
};

export type ChannelData = {
  name?: string;
  description?: string;
  image?: string;
  projectId?: string;
  networkWorkId?: string;
  /** For the signed-in member only. */
  hidden?: boolean;
  frozen?: boolean;
  created_at?: string;
  last_message_at?: string;
  usersConnectedInNetwork?: boolean;
  usersNetworkConnectionState?: 'Connected' | 'Pending' | 'Requested' | 'Unconnected';
};

/** A channel as one member sees it at one revision of the service. */
export type ChannelRecord = ChannelData & {
  cid: string;
  id: string;
  type: string;
  members: ChannelMember[];
  muted: boolean;
  unread_count: number;
  latest_message?: ChatMessage;
  revision: number;
};

/** Every message from the position `from` up to the one asked for. `from` is 0 when there is none before. */
export type MessagePage = { messages: ChatMessage[]; from: number; revision: number };

/**
 * What has changed after the revision that was asked for, up to `revision`: new messages in their order, and deletions.
 * Unless it `isLast`, there is more to ask for.
 */
export type MessageChanges = {
  messages: ChatMessage[];
  deletedIds: string[];
  revision: number;
  isLast: boolean;
};

/**
 * The newest `limit` messages whose position lies in this range. With `changedAfter` the first `limit` changes since,
 * unless a page is less.
 */
export type PageRange = { since?: number; before?: number; changedAfter?: number; limit: number };

type Condition<Value> = Value | { $eq?: Value; $in?: Value[]; $autocomplete?: string };

/** Hidden channels answer only to `hidden: true`. */
export type ChannelFilter = {
  id?: Condition<string>;
  cid?: Condition<string>;
  type?: Condition<string>;
  name?: Condition<string>;
  frozen?: Condition<boolean>;
  hidden?: Condition<boolean>;
  members?: Condition<string>;
  'member.user.name'?: Condition<string>;
  $or?: ChannelFilter[];
};
export type ChannelSort = { last_message_at?: 1 | -1 };
export type MemberFilter = { user_id?: Condition<string>; name?: Condition<string> };
export type MessageFilter = {
  'attachments.type'?: Condition<string>;
  'attachments.assetId'?: Condition<string>;
};
export type SearchOptions = { limit?: number; sort?: { created_at: 1 | -1 } };

export type ChatEventType =
  | 'health.check'
  | 'message.new'
  | 'message.updated'
  | 'message.deleted'
  | 'message.read'
  | 'reaction.new'
  | 'reaction.updated'
  | 'reaction.deleted'
  | 'typing.start'
  | 'typing.stop'
  | 'channel.updated'
  | 'channel.hidden'
  | 'channel.visible'
  | 'notification.added_to_channel'
  | 'notification.removed_from_channel'
  | 'notification.channel_mutes_updated'
  /** The client's own: events may have been missed. It catches up its channels; lists and searches ask again. */
  | 'connection.recovered'
  /** The client's own: the service no longer knows the token. */
  | 'connection.refused';

/** A member gets the events of all their channels, watched or not. */
export type ChatEvent = {
  type: ChatEventType;
  cid?: string;
  channel_id?: string;
  channel_type?: string;
  channel?: ChannelRecord;
  message?: ChatMessage;
  /** Who is typing, and in which thread. */
  user?: ChatUser;
  parent_id?: string;
  unread_channels?: number;
  /** Counts the events of one connection, so that a lost one is noticed. */
  sequence?: number;
  connection_id?: string;
  me?: ChatUser;
};
