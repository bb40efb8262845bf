/*
 * Connects what a user does to a message with the channel, the menu, the navigation and the
 * profile sheet. The menu and the list of who reacted open through the same function and differ in
 * whether entries are passed. Requests to the channel are not awaited; a rejected one ends in a
 * notice and a log entry.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { ScreenName } from '#/foundation/navigation';
import { keyboard } from '#/platform/keyboard';
import { swallowRelease } from '#/platform/secondaryClick';
import type { ChatMessage } from '../client/types';
import { chatStore, useOwnChannel } from '../openChannel';
import { openProfileBottomSheet } from '../openChannel/profileSheetStores';
import type { MessageHandlers } from './handlers';
import { messageMenuStore, type MenuEntry } from './menu/messageMenuStore';
import { useMessageActions } from './menu/useMessageActions';
import { hasReacted } from './reactions/reactions';

function tellOfFailure(error: unknown) {
  showFailure();
  log.warn('Failed to act on a message', EventIds.NetworkRequestFailed, error);
}

export function useMessageHandlers({ isInThread }: { isInThread: boolean }): MessageHandlers {
  const navigation = useNavigation();
  const { channel, currentUserId, canWrite } = useOwnChannel();

  function openThread(message: ChatMessage) {
    // Once the thread has been pushed, this screen has lost focus, so a repeated press doesn't
    // push it twice.
    if (!navigation.isFocused()) return;
    // Set before the push, so that the thread screen finds its message when it first draws.
    chatStore.setThread(message);
    // Pushed, because a thread further down the stack belongs to another message.
    navigation.dispatch(StackActions.push(ScreenName.Thread));
  }

  // Without openThread the menu offers no reply in a thread.
  const getMessageActions = useMessageActions({ canWrite, openThread: isInThread ? undefined : openThread });

  // Judges by the message it is given: a reaction already held for this user is deleted, otherwise
  // it is sent.
  function toggleReaction(message: ChatMessage, type: string) {
    const request = hasReacted(message, currentUserId, type)
      ? channel.deleteReaction(message.id, type)
      : channel.sendReaction(message.id, type);
    // Catches the rejection here, since no caller waits for the request.
    request.catch(tellOfFailure);
  }

  // Without entries the menu lists who reacted. A member who can't write gets no onReact, and so
  // no picker.
  function open(message: ChatMessage, entries?: MenuEntry[]) {
    swallowRelease();
    keyboard.dismiss();
    messageMenuStore.open({
      message,
      entries,
      currentUserId,
      onReact: canWrite ? (type) => toggleReaction(message, type) : undefined,
    });
  }

  return {
    currentUserId,
    toggleReaction: canWrite ? toggleReaction : undefined,
    // The entries are worked out at the moment of opening, from the message as it is passed in.
    openMenu: (message) => open(message, getMessageActions(message)),
    openReactions: (message) => open(message),
    sendAction: (message, name, value) =>
      void channel.sendAction(message.id, { name, value }).catch(tellOfFailure),
    ...(!isInThread && { openThread, onPressMention: (userId: string) => openProfileBottomSheet(userId) }),
  };
}
