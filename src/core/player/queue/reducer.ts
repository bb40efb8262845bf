import type { PlaybackStatus } from '#/platform/backgroundPlayer/types';
import type { PlayerItem } from '../items';
import { initialPlayerState, type LocalPlayState, type PlayerStore } from '../store/playerState';

export type QueueAction =
  | { type: 'showList'; listKey: string; items: PlayerItem[] }
  | { type: 'hideList'; listKey: string }
  | { type: 'play'; queueId: number; item: PlayerItem; position: number }
  | { type: 'goOnAlone'; item: PlayerItem }
  | { type: 'retry'; queueId: number }
  | { type: 'status'; status: PlaybackStatus }
  | { type: 'append'; listKey: string; items: PlayerItem[] }
  | { type: 'remove'; ids: string[] }
  | { type: 'rename'; id: string; name: string }
  | { type: 'renew' }
  | { type: 'renewed'; url: string }
  | { type: 'fail' }
  | { type: 'reset' };

type Change = Partial<PlayerStore>;

const ShownStates: Record<PlaybackStatus['state'], LocalPlayState> = {
  none: null,
  loading: 'Loading',
  playing: 'Playing',
  paused: 'Paused',
  ended: 'Paused',
  error: null,
};
const untroubled = { hasFailed: false, renewal: undefined };

const uniqueById = (items: PlayerItem[]) => [...new Map(items.map((item) => [item.id, item])).values()];

/** The list on screen and the cast session are still there, and would not announce themselves again. */
function reset({ libraryAudioItems, listKey, isGoogleCastConnected }: PlayerStore): Change {
  return { ...initialPlayerState, libraryAudioItems, listKey, isGoogleCastConnected };
}

function play(state: PlayerStore, item: PlayerItem): Change {
  const isListed = state.libraryAudioItems.some(({ id }) => id === item.id);
  return {
    currentItem: item,
    tracksQueue: isListed ? uniqueById([...state.libraryAudioItems, item]) : [],
    queueListKey: isListed ? state.listKey : undefined,
    playbackDuration: 0,
  };
}

function follow(state: PlayerStore, status: PlaybackStatus): Change {
  if (status.queueId !== state.queueId) return {};
  if (status.trackId === null) return reset(state);
  const isSameTrack = status.trackId === state.currentItem?.id;
  const item = isSameTrack ? state.currentItem : state.tracksQueue.find(({ id }) => id === status.trackId);
  if (!item) return {};
  const isBeingRenewed = isSameTrack && state.renewal?.isPending;
  return {
    ...(!isSameTrack && untroubled),
    currentItem: item,
    playerState: isBeingRenewed && status.state === 'error' ? 'Loading' : ShownStates[status.state],
    playbackPosition: status.position,
    playbackDuration: status.duration || (isSameTrack ? state.playbackDuration : 0),
  };
}

function append({ tracksQueue }: PlayerStore, items: PlayerItem[]): Change {
  const queued = new Set(tracksQueue.map(({ id }) => id));
  const added = uniqueById(items).filter(({ id }) => !queued.has(id));
  return added.length ? { tracksQueue: [...tracksQueue, ...added] } : {};
}

function changeItem(state: PlayerStore, id: string | undefined, change: (item: PlayerItem) => PlayerItem) {
  const apply = (item: PlayerItem) => (item.id === id ? change(item) : item);
  return {
    currentItem: state.currentItem && apply(state.currentItem),
    tracksQueue: state.tracksQueue.map(apply),
    libraryAudioItems: state.libraryAudioItems.map(apply),
  };
}

function changeFor(state: PlayerStore, action: QueueAction): Change {
  switch (action.type) {
    case 'showList':
      return { listKey: action.listKey, libraryAudioItems: action.items };
    case 'hideList':
      // The next list may have come before this one has gone.
      return action.listKey === state.listKey ? { listKey: undefined, libraryAudioItems: [] } : {};
    case 'play': {
      const { queueId, item, position: playbackPosition } = action;
      return { ...play(state, item), ...untroubled, queueId, playbackPosition, playerState: 'Loading' };
    }
    case 'goOnAlone': {
      // What is loaded stays loaded, under the address it came from.
      const url = state.currentItem?.url ?? action.item.url;
      return { currentItem: { ...action.item, url }, tracksQueue: [], queueListKey: undefined };
    }
    case 'retry':
      return { ...untroubled, queueId: action.queueId, playerState: 'Loading' };
    case 'status':
      return { ...follow(state, action.status), repeatMode: action.status.repeatMode };
    case 'append':
      return action.listKey === state.queueListKey ? append(state, action.items) : {};
    case 'remove': {
      const stays = ({ id }: PlayerItem) => !action.ids.includes(id);
      const { tracksQueue, libraryAudioItems } = state;
      return { tracksQueue: tracksQueue.filter(stays), libraryAudioItems: libraryAudioItems.filter(stays) };
    }
    case 'rename':
      return changeItem(state, action.id, (item) =>
        item.libraryItem
          ? { ...item, title: action.name, libraryItem: { ...item.libraryItem, name: action.name } }
          : item,
      );
    case 'renew':
      return { renewal: { position: state.playbackPosition, isPending: true }, playerState: 'Loading' };
    case 'renewed':
      return {
        ...changeItem(state, state.currentItem?.id, (item) => ({ ...item, url: action.url })),
        renewal: { position: state.playbackPosition, isPending: false },
      };
    case 'fail':
      return { hasFailed: true, renewal: undefined, playerState: null };
    case 'reset':
      return reset(state);
  }
}

/**
 * Every rule about what is queued and what is current. Tracks are known by id, never by place; the native
 * player is told what this decides, and moves the current item only through its status reports.
 */
export const reduceQueue = (state: PlayerStore, action: QueueAction): PlayerStore => ({
  ...state,
  ...changeFor(state, action),
});
