/*
 * Loads older messages of a channel or thread on request, remembers whether the latest attempt
 * failed, and tries again when the connection recovers.
 */
import { useState } from 'react';
import { EventIds, log } from '#/foundation/logging';
import type { Channel } from '../client/types';
import { useChatEvent } from '../connection';

export function useOlderMessages(channel: Channel, parentId: string | undefined) {
  const [hasFailed, setHasFailed] = useState(false);

  function loadOlder() {
    setHasFailed(false);
    channel.loadOlderMessages(parentId).catch((error: unknown) => {
      log.warn('Failed to load older messages', EventIds.NetworkRequestFailed, error);
      setHasFailed(true);
    });
  }

  // Without the check for a failure, each recovery would load messages nobody had asked for.
  useChatEvent('connection.recovered', () => hasFailed && loadOlder());
  return { loadOlder, hasFailed };
}
