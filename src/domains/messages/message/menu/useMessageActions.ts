/*
 * Works out which menu entries a message gets from its sender, its delivery status and the
 * viewer's right to write. The hook collects the client and the composer, and the function it
 * returns is called with a message when a menu opens.
 */
import { Copy, Flag, Pen, showFailure, ThreadOutlined, Trash } from '#/designsystem';
import { copyToClipboard } from '#/platform/clipboard';
import type { ChatMessage } from '../../client/types';
import { useComposer } from '../../composer/ComposerProvider';
import { useChatClient } from '../../connection';
import { confirmDelete, confirmReport } from '../moderation';
import type { MenuEntry } from './messageMenuStore';

/**
 * A failed copy is reported here; a successful one shows nothing.
 */
async function copy(text: string) {
  const isCopied = await copyToClipboard(text);
  if (!isCopied) showFailure();
}

type Options = { canWrite: boolean; openThread?: (message: ChatMessage) => void };

/** Gives `getMessageActions`. A list that is itself a thread has no `openThread`. */
export function useMessageActions({ canWrite, openThread }: Options) {
  const { chatClient } = useChatClient();
  const { startEditing } = useComposer();

  return function getMessageActions(message: ChatMessage): MenuEntry[] {
    // An empty list rather than undefined, which the menu would take as a request to list who
    // reacted.
    if (!chatClient) return [];
    const { id, text, user, parent_id, status } = message;
    const isMyMessage = user.id === chatClient.userId;
    // What the service doesn't hold can't be answered.
    const isDelivered = status === 'received';
    // In a thread's own list each message counts as part of a thread; elsewhere parent_id marks
    // the replies.
    const isThreadMessage = !openThread || !!parent_id;
    const hasThread = canWrite && isDelivered && !isThreadMessage;
    // A failed message can still be edited, one that is on its way can't.
    const isEditable = canWrite && isMyMessage && status !== 'sending';

    // The order here is the order on screen. For the viewer's own received message inside a
    // thread, with the right to write, the first item is false, which leaves copy, edit and
    // delete.
    const entries: (MenuEntry | false | undefined)[] = [
      hasThread && { title: 'Reply in thread', Icon: ThreadOutlined, action: () => openThread(message) },
      { title: 'Copy message', Icon: Copy, action: () => copy(text) },
      isEditable && { title: 'Edit message', Icon: Pen, action: () => startEditing(message) },
      isMyMessage
        ? {
            title: 'Delete message',
            Icon: Trash,
            isDestructive: true,
            // Opens a question first; the request follows when that is confirmed.
            action: () => confirmDelete(chatClient, id),
          }
        : { title: 'Report message', Icon: Flag, action: () => confirmReport(chatClient, id, 'message') },
    ];
    return entries.filter((entry) => !!entry);
  };
}
