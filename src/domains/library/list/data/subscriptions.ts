import { useSubscription } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { settled } from '#/foundation/async';
import { appEvents } from '#/foundation/events';
import { LibraryInternalEvent } from '../../events';
import { LibraryItemPreviewGeneratedSubscription, LibraryUpdateSubscription } from '../../cache/queries';
import type { Pages } from '../../cache/pages';
import { useOnReconnection } from './useOnReconnection';

/** Fetches the list's newer items `delayMs` after each change in the library, for as long as the list lives. */
export function useLibraryUpdateSubscription(pages: Pages, delayMs: number) {
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());

  function handleUpdate() {
    const timer = setTimeout(() => {
      timers.delete(timer);
      void settled(pages.fetchNewer());
    }, delayMs);
    timers.add(timer);
  }
  useSubscription(LibraryUpdateSubscription, {
    fetchPolicy: 'no-cache',
    ignoreResults: true,
    onData: handleUpdate,
  });

  const handlePendingChange = useEffectEvent(handleUpdate);
  useEffect(() => appEvents.on(LibraryInternalEvent.FetchMore, () => handlePendingChange()), []);
  useOnReconnection(() => void settled(pages.catchUp()));
  useEffect(() => () => timers.forEach((timer) => clearTimeout(timer)), [timers]);
}

/** The cache does the rest: an event is the item itself, with its new `previewState`. */
export function useLibraryItemPreviewGeneratedSubscription() {
  useSubscription(LibraryItemPreviewGeneratedSubscription, { ignoreResults: true });
}
