/*
 * Connects the player with the browser's media session in both directions: media keys become
 * remote events for the service, and each status is shown as metadata, playback state and
 * position. Where the browser has no media session, both functions do nothing.
 */
import { Asset } from 'expo-asset';
import type { PlaybackStatus, QueueTrack, RemoteEvent } from './types';

const DefaultJumpSeconds = 10;
const session = navigator.mediaSession as MediaSession | undefined;
let shownTrack: QueueTrack | undefined;

export function listenToMediaKeys(service: (event: RemoteEvent) => void) {
  const on = (action: MediaSessionAction, toEvent: (details: MediaSessionActionDetails) => RemoteEvent) =>
    session?.setActionHandler(action, (details) => service(toEvent(details)));

  on('play', () => ({ type: 'play' }));
  on('pause', () => ({ type: 'pause' }));
  on('nexttrack', () => ({ type: 'next' }));
  on('previoustrack', () => ({ type: 'previous' }));
  on('seekto', ({ seekTime = 0 }) => ({ type: 'seek', position: seekTime }));
  on('seekforward', ({ seekOffset }) => ({
    type: 'jumpForward',
    interval: seekOffset ?? DefaultJumpSeconds,
  }));
  on('seekbackward', ({ seekOffset }) => ({
    type: 'jumpBackward',
    interval: seekOffset ?? DefaultJumpSeconds,
  }));
}

const describe = ({ title, artist, artwork }: QueueTrack) =>
  new MediaMetadata({ title, artist, artwork: artwork ? [{ src: Asset.fromModule(artwork).uri }] : [] });

export function showInMediaSession({ state, position, duration }: PlaybackStatus, track?: QueueTrack) {
  if (!session) return;
  // Compares objects, not ids, so a replaced track with the same id is described anew, while the
  // frequent status reports leave the metadata alone.
  if (track !== shownTrack) session.metadata = track ? describe(track) : null;
  shownTrack = track;
  const isRunning = state === 'playing' || state === 'loading';
  // A track that has ended or failed shows as paused, so it does not vanish from the controls.
  session.playbackState = isRunning ? 'playing' : track ? 'paused' : 'none';
  // The browser throws on a position beyond the duration, hence the cap. While the duration is 0,
  // the old position is cleared.
  session.setPositionState(duration ? { duration, position: Math.min(position, duration) } : undefined);
}
