import { useEffect } from 'react';
import { EventIds, log } from '#/foundation/logging';
import { useRouteOutsideOfTheRouteProvider } from '#/foundation/navigation';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { cast } from '#/platform/cast';
import type { CastClient } from '#/platform/cast/types';
import type { PlayerStore } from '../store/playerState';
import { playerStore } from '../store/playerStore';
import { getCastClient, setCastClient } from './castClient';
import { keepPhoneSilent } from './keepPhoneSilent';
import { cancelHandOver, endCastSession, startCasting } from './startCasting';
import { syncCastStatusWithTrackPlayer } from './syncCastStatus';

function castCurrentItem() {
  const { currentItem } = playerStore.getState();
  void startCasting({ url: currentItem?.url, title: currentItem?.title });
}

function stopReceiver() {
  cancelHandOver();
  getCastClient()
    ?.stop()
    .catch((error) => log.warn('[Google cast] Failed to stop the receiver', EventIds.GoogleCastError, error));
}

function followCurrentItem({ currentItem: item, queueId }: PlayerStore, previous: PlayerStore) {
  const former = previous.currentItem;
  if (queueId === previous.queueId && item?.url === former?.url && item?.title === former?.title) return;
  if (item) castCurrentItem();
  else stopReceiver();
}

function followSessions() {
  let stopSyncing: (() => void) | undefined;
  function switchTo(client: CastClient | undefined) {
    stopSyncing?.();
    cancelHandOver();
    setCastClient(client);
    stopSyncing = client && syncCastStatusWithTrackPlayer(client);
    castCurrentItem();
  }
  const stopWatching = cast.watchClient(switchTo);
  return () => {
    stopWatching();
    stopReceiver();
    switchTo(undefined);
  };
}

export function useGoogleCast() {
  const { route } = useRouteOutsideOfTheRouteProvider();
  useEffect(() => followSessions(), []);
  useEffect(() => playerStore.subscribe(followCurrentItem), []);
  useEffect(() => backgroundPlayer.onStatus(keepPhoneSilent), []);
  useEffect(() => {
    if (route.previous && getCastClient()) void endCastSession();
  }, [route]);
}
