/*
 * Hands the player's commands to the native module, which holds the queue, and passes the module's
 * `status` and `failure` events on to listeners. Tracks are converted on the way in, because their
 * artwork is an asset number here and an address there. No playback state is kept on this side.
 */
import { requireNativeModule, type NativeModule } from 'expo';
import { AppRegistry, Image } from 'react-native';
import type { BackgroundPlayer, PlaybackFailure, PlaybackStatus, QueueRequest, QueueTrack } from './types';

type NativeTrack = Omit<QueueTrack, 'artwork'> & { artwork?: string };
type Events = { status(status: PlaybackStatus): void; failure(failure: PlaybackFailure): void };
/**
 * Members that take tracks are left out and declared again with `NativeTrack`. The pattern
 * `on${string}` drops `onStatus` and `onFailure`, which are built from events below.
 */
type NativePlayer = InstanceType<typeof NativeModule<Events>> &
  Omit<
    BackgroundPlayer,
    'setQueue' | 'add' | 'replace' | 'registerService' | 'headStartMs' | `on${string}`
  > & {
    setQueue(request: Omit<QueueRequest, 'tracks'> & { tracks: NativeTrack[] }): Promise<void>;
    add(tracks: NativeTrack[]): Promise<void>;
    replace(track: NativeTrack): Promise<void>;
  };

/**
 * Throws as soon as this module is imported if the build does not contain the native part.
 */
const native = requireNativeModule<NativePlayer>('BackgroundPlayer');

/**
 * A track without artwork goes over with no `artwork` key at all, not with an undefined one.
 */
const toNativeTrack = ({ artwork, ...track }: QueueTrack): NativeTrack =>
  artwork ? { ...track, artwork: Image.resolveAssetSource(artwork).uri } : track;

/**
 * The name decides the type of the listener, and the result takes off just this one subscription.
 */
function listen<Name extends keyof Events>(name: Name, listener: Events[Name]) {
  const subscription = native.addListener(name, listener);
  return () => subscription.remove();
}

export const backgroundPlayer: BackgroundPlayer = {
  headStartMs: 0,
  setup: () => native.setup(),
  // The media session answers notification, headset and audio focus natively, also while scripts sleep.
  // The task does nothing: timers run in the background for as long as it lasts, and the module ends it.
  registerService: () =>
    AppRegistry.registerHeadlessTask('BackgroundPlayerAwake', () => () => new Promise(() => {})),
  setQueue: (request) => native.setQueue({ ...request, tracks: request.tracks.map(toNativeTrack) }),
  add: (tracks) => native.add(tracks.map(toNativeTrack)),
  remove: (ids) => native.remove(ids),
  replace: (track) => native.replace(toNativeTrack(track)),
  skipToNext: () => native.skipToNext(),
  skipToPrevious: () => native.skipToPrevious(),
  play: () => native.play(),
  pause: () => native.pause(),
  seekTo: (position) => native.seekTo(position),
  setRepeatMode: (mode) => native.setRepeatMode(mode),
  reset: () => native.reset(),
  getStatus: () => native.getStatus(),
  onStatus: (listener) => listen('status', listener),
  onFailure: (listener) => listen('failure', listener),
};
