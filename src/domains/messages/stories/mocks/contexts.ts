/*
 * Supplies the values that chat components would otherwise take from their surroundings: the
 * connection, the context of one message, the chat as a whole, and the parameters of the message
 * actions. Each builder starts from the client, channel and message mocks of the neighbouring
 * modules, and its callbacks do nothing, so a story overrides just the values it is about.
 */
import { emptyAsyncFunction, emptyFunction, emptyNullFunction, mockBuilder } from '#/devtools/storyKit';
import type { ChatConnection } from '../../connection/ChatClientContext';
import { aChatChannel } from './channel';
import { aChatClient } from './client';
import { aMessageType } from './messages';
import { each, type Open } from './parts';

export const aChatClientContextData = mockBuilder<ChatConnection>({
  chatClient: aChatClient(),
  connectUser: emptyAsyncFunction,
  disconnectUser: emptyAsyncFunction,
});

/**
 * The helper each puts one and the same value under all its names, so files, images and the other
 * lists here start as a single array. Pass a list through an override instead of pushing into one.
 */
export const aMessageContext = mockBuilder<Open>({
  ...each(['actionsEnabled', 'preventPress', 'hasReactions', 'isMyMessage', 'lastGroupMessage'], false),
  ...each(['onlyEmojis', 'showMessageStatus', 'threadList', 'isEditedMessageOpen'], false),
  ...each(['files', 'images', 'messageContentOrder', 'otherAttachments', 'reactions', 'videos'], []),
  ...each(['goToMessage', 'handleAction', 'onLongPress', 'onOpenThread', 'onPress'], emptyFunction),
  ...each(['showMessageOverlay', 'setIsEditedMessageOpen', 'dismissOverlay'], emptyFunction),
  ...each(['handleToggleReaction', 'handleReaction'], emptyAsyncFunction),
  readBy: 34,
  alignment: 'right',
  isMessageAIGenerated: () => false,
  myMessageTheme: {},
  showAvatar: true,
  lastReceivedId: '',
  groupStyles: ['bottom'],
  message: aMessageType(),
  onPressIn: null,
  members: {},
  channel: aChatChannel(),
});

export const aChatContext = mockBuilder<Open>({
  client: aChatClient(),
  setActiveChannel: emptyFunction,
  appSettings: null,
  connectionRecovering: false,
  isOnline: false,
  mutedUsers: [],
  enableOfflineSupport: false,
  ImageComponent: emptyNullFunction,
});

export const aMessageActionType = mockBuilder<Open>({
  action: emptyFunction,
  actionType: 'copyMessage',
  title: 'Copy',
  icon: undefined,
  titleStyle: undefined,
});

/**
 * Makes a record from action type to action: actions('retry') gives { retry: … } whose actionType
 * is 'retry'. The title stays the default 'Copy' for all of them.
 */
const actions = (...types: string[]) =>
  Object.fromEntries(types.map((actionType) => [actionType, aMessageActionType({ actionType })]));

export const aMessageActionsParams = mockBuilder<Open>({
  ...actions('banUser', 'copyMessage', 'deleteMessage', 'editMessage', 'flagMessage', 'muteUser'),
  ...actions('pinMessage', 'quotedReply', 'retry', 'threadReply', 'unpinMessage', 'markUnread'),
  dismissOverlay: emptyFunction,
  error: false,
  isThreadMessage: false,
  ownCapabilities: {},
  message: aMessageType(),
  isMyMessage: true,
  showMessageReactions: true,
});
