import { RepeatMode } from '#/platform/backgroundPlayer/types';
import type { PlayerItem } from '../items';

export type LocalPlayState = 'Loading' | 'Playing' | 'Paused' | null;
export type PlayState = LocalPlayState | 'Reached end';
export type StartCastingRequest = { url?: string; title?: string; position?: number };

export type PlayerStore = {
  /** The playable items of the list on screen. The next play builds its queue from them. */
  libraryAudioItems: PlayerItem[];
  listKey: string | undefined;

  /** What the native player holds, in its order. Empty while an item plays alone. */
  tracksQueue: PlayerItem[];
  /** The list that the queue came from. Only its pages may lengthen it. */
  queueListKey: string | undefined;
  queueId: number | undefined;

  currentItem: PlayerItem | undefined;
  playerState: LocalPlayState;
  playbackPosition: number;
  playbackDuration: number;
  hasFailed: boolean;
  /** The last attempt to get the current item going again with a fresh address. */
  renewal: { position: number; isPending: boolean } | undefined;

  isGoogleCastConnected: boolean;
  googleCastPlayerState: PlayState;
  doGoogleCastReplay: ((request: StartCastingRequest) => Promise<void>) | undefined;

  repeatMode: RepeatMode;
  isChangingRepeatMode: boolean;
};

export const initialPlayerState: PlayerStore = {
  libraryAudioItems: [],
  listKey: undefined,
  tracksQueue: [],
  queueListKey: undefined,
  queueId: undefined,
  currentItem: undefined,
  playerState: null,
  playbackPosition: 0,
  playbackDuration: 0,
  hasFailed: false,
  renewal: undefined,
  isGoogleCastConnected: false,
  googleCastPlayerState: null,
  doGoogleCastReplay: undefined,
  repeatMode: RepeatMode.Off,
  isChangingRepeatMode: false,
};

/** The state that the user should see. */
export const activePlayState = (state: PlayerStore): PlayState =>
  state.isGoogleCastConnected ? state.googleCastPlayerState : state.playerState;
