/*
 * Finds what the thread screen shows and keeps it current: it takes channel and thread from the
 * store, follows the parent message in the channel's state, starts watching the thread, and passes
 * on when the screen has lost its subject.
 */
import { useEffect, useState } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { useChannelState } from '../connection';
import { chatStore, useLeaveWithChannel } from '../openChannel';

export function useThreadViewerScreen() {
  // Taken once: a screen that opens above this one puts its own into the store.
  const [{ channel, thread }] = useState(chatStore.getState);

  // The copy in the timeline is preferred, then one held outside it, and last the thread as it was
  // when the screen opened, so later edits show. A thread whose cid is not the channel's counts as
  // gone too.
  const { parent, isGone } = useChannelState(channel, ({ timeline, deletedIds }) => {
    const isParent = ({ id }: { id: string }) => id === thread?.id;
    return {
      parent: timeline.messages.find(isParent) ?? timeline.outside.find(isParent) ?? thread,
      isGone: !thread || thread.cid !== channel?.cid || deletedIds.has(thread.id),
    };
  });

  useEffect(() => {
    if (!channel || !thread) return;
    channel
      .watchThread(thread.id)
      .catch((error: unknown) => log.warn('Failed to load a thread', EventIds.NetworkRequestFailed, error));
  }, [channel, thread]);

  useLeaveWithChannel(channel, isGone);

  return { channel, thread, parent };
}
