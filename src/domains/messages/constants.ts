// The chat service and its other clients compare these values as they stand, case included.

export const ChannelTypes = { Project: 'project', User: 'user', NetworkWork: 'work' } as const;

/**
 * The value for MobileApp has a space that its key lacks, so compare with the value and not the
 * key.
 */
export const TavroPlatformType = {
  MobileApp: 'Mobile App',
  Desktop: 'Desktop',
  Plugin: 'Plugin',
  Web: 'Web',
} as const;

/** In the order of the picker. */
export const TavroAllowedReactions = {
  thumbsup: 'thumbsup',
  fire: 'fire',
  hundred: '100',
  clap: 'clap',
  horns: 'the_horns',
  thinkingFace: 'thinking_face',
  rollingLaugh: 'rolling_on_the_floor_laughing',
  pray: 'pray',
} as const;

export const AttachmentStates = {
  Deleted: 'Deleted',
  Available: 'Available',
  Failed: 'Failed',
  Processing: 'Processing',
} as const;

/**
 * Keys and values differ in places: TavroSessionLink stands for 'TavroSession' and Giphy for
 * lower-case 'giphy'. Matching on the key would miss both.
 */
export const AttachmentTypes = {
  TavroAnnotation: 'TavroAnnotation',
  TavroAudio: 'TavroAudio',
  TavroImage: 'TavroImage',
  TavroSessionLink: 'TavroSession',
  TavroVideo: 'TavroVideo',
  TavroVideoMessaging: 'TavroVideoMessaging',
  Raw: 'Raw',
  Text: 'Text',
  Giphy: 'giphy',
} as const;

/**
 * The const assertion keeps the literal types, so a union of roles can be derived from the values.
 */
export const MemberRole = { Owner: 'Owner', Collaborator: 'Collaborator', Viewer: 'Viewer' } as const;

export const ChannelEvents = {
  MessageNewEvent: 'message.new',
  MessageUpdatedEvent: 'message.updated',
  ChannelUpdatedEvent: 'channel.updated',
  ChannelMutesUpdated: 'notification.channel_mutes_updated',
} as const;

export const TavroMessageTypes = {
  ProjectCreated: 'ProjectCreated',
  ProjectArchived: 'ProjectArchived',
  UserJoinedProject: 'UserJoinedProject',
  UserLeftProject: 'UserLeftProject',
  UserRoleUpdated: 'UserRoleUpdated',
  ProjectRated: 'ProjectRated',
  ChannelCreated: 'ChannelCreated',
} as const;

/** The service refuses a longer message. */
export const MaxTextLength = 5000;

export const TavroBotUserId = 'tavro-bot';

/**
 * The value also serves as a computed key in the EventPayloads declaration of
 * NetworkUsersListScreen, which needs the literal type that the const assertion keeps.
 */
export const MessagesInternalEvent = {
  NetworkUsersListUserSelected: 'messages.networkuserslist.user.selected',
} as const;
