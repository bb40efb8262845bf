import { createStore } from '#/foundation/store';
import { RepeatMode } from '#/platform/backgroundPlayer/types';
import { reduceQueue, type QueueAction } from '../queue/reducer';
import { getHeadStart } from './headStart';
import { activePlayState, initialPlayerState, type PlayerStore } from './playerState';

export const [playerStore, usePlayerStore] = createStore('playerStore', initialPlayerState, {
  redrawsWaitFor: getHeadStart,
});

export const dispatch = (action: QueueAction) =>
  playerStore.set(action.type, (state) => reduceQueue(state, action));

/** Null for every item but the current one, so a change of track redraws two rows of a list and no more. */
export const useItemPlayState = (id: string | undefined) =>
  usePlayerStore((state) => (id && state.currentItem?.id === id ? activePlayState(state) : null));

export const useCurrentItemFromStore = () => usePlayerStore(({ currentItem }) => ({ currentItem }));

const Unplayed = { playbackPosition: 0, playbackDuration: 0 };

/** 0 for every item but the current one. */
export const timesOf = (id: string | undefined, state: PlayerStore) =>
  state.currentItem?.id === id ? state : Unplayed;

/** Redraws four times a second. What only moves should read `playbackProgress`. */
export const usePlayPositionFromStore = (id: string | undefined) =>
  usePlayerStore((state) => {
    const { playbackPosition, playbackDuration } = timesOf(id, state);
    return { playbackPosition, playbackDuration };
  });

export const usePlayerQueueFromStore = () =>
  usePlayerStore(({ currentItem, tracksQueue, playerState }) => ({ currentItem, tracksQueue, playerState }));

export const usePlayStateFromStore = () =>
  usePlayerStore(({ playerState, googleCastPlayerState, isGoogleCastConnected }) => ({
    playerState,
    googleCastPlayerState,
    isGoogleCastConnected,
  }));

export const usePlayerRepeatModeFromStore = () =>
  usePlayerStore(({ repeatMode, isChangingRepeatMode }) => ({
    repeatMode,
    isChangingRepeatMode,
    isRepeatModeOn: repeatMode !== RepeatMode.Off,
  }));
