export const RepeatMode = { Off: 'Off', Queue: 'Queue', Track: 'Track' } as const;
export type RepeatMode = keyof typeof RepeatMode;

/** `artwork` is a picture that comes with the application, as `require` gives it. */
export type QueueTrack = { id: string; url: string; title: string; artist?: string; artwork?: number };

export type QueueRequest = {
  /** Comes back with every report, which tells those about a replaced queue from the current ones. */
  queueId: number;
  tracks: QueueTrack[];
  startIndex: number;
  position: number;
  shouldPlay: boolean;
};

/** Always the whole truth, so that a missed or doubled report does no harm. Times are in seconds. */
export type PlaybackStatus = {
  queueId: number;
  trackId: string | null;
  /** `loading` means that it will play as soon as it can; `ended`, that the queue has run out. */
  state: 'none' | 'loading' | 'playing' | 'paused' | 'ended' | 'error';
  position: number;
  /** 0 while unknown. */
  duration: number;
  repeatMode: RepeatMode;
};

export type PlaybackFailure = { status: PlaybackStatus; message: string };

export type RemoteEvent =
  | { type: 'play' | 'pause' | 'next' | 'previous' }
  | { type: 'seek'; position: number }
  | { type: 'jumpForward' | 'jumpBackward'; interval: number };

/** Commands run in the order given, and each is followed by a status report, changed or not. */
export type BackgroundPlayer = {
  /** How long a starting track should have the script's thread to itself. 0 where it has a thread of its own. */
  headStartMs: number;
  setup(): Promise<void>;
  /** Receives the remote controls that the platform does not answer by itself. */
  registerService(service: (event: RemoteEvent) => void): void;
  setQueue(request: QueueRequest): Promise<void>;
  add(tracks: QueueTrack[]): Promise<void>;
  /** When the active track goes, the one after it takes its place. */
  remove(ids: string[]): Promise<void>;
  /** Swaps the track of the same id. The active one loads again and goes on from the same place. */
  replace(track: QueueTrack): Promise<void>;
  /** Wraps around only in the repeat mode `Queue`. A paused player stays paused. */
  skipToNext(): Promise<void>;
  skipToPrevious(): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  /** Stays within the track. */
  seekTo(position: number): Promise<void>;
  setRepeatMode(mode: RepeatMode): Promise<void>;
  /** Stops, empties the queue and turns repeating off. */
  reset(): Promise<void>;
  getStatus(): Promise<PlaybackStatus>;
  onStatus(listener: (status: PlaybackStatus) => void): () => void;
  /** Comes once for each failure, before the status that shows it. */
  onFailure(listener: (failure: PlaybackFailure) => void): () => void;
};
