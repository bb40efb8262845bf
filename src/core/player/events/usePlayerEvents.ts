import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { log } from '#/foundation/logging';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import type { PlaybackStatus } from '#/platform/backgroundPlayer/types';
import { updatePlayerQueueWithFetchedMoreData } from '../queue/paging';
import { dispatch, playerStore } from '../store/playerStore';
import { handleFailure } from './handleFailure';

function handleTrackChange() {
  const { queueListKey } = playerStore.getState();
  if (queueListKey !== undefined) void updatePlayerQueueWithFetchedMoreData(queueListKey);
}

function handleStatus(status: PlaybackStatus) {
  const before = playerStore.getState();
  dispatch({ type: 'status', status });
  if (playerStore.getState().currentItem?.id !== before.currentItem?.id) handleTrackChange();
  if (status.state === 'ended' && before.playerState === 'Playing') log.debug('Reach end of sound');
}

/** Driven by events alone: timers stop while the application is in the background, and the music must not. */
export function usePlayerEvents() {
  const client = useApolloClient();
  useEffect(() => backgroundPlayer.onStatus(handleStatus), []);
  useEffect(
    () =>
      backgroundPlayer.onFailure((failure) => {
        // A track can fail before any report has named it.
        handleStatus({ ...failure.status, state: 'loading' });
        void handleFailure(client, failure);
      }),
    [client],
  );
}
