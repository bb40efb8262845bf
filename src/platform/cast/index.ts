/*
 * Fits the Google Cast library to the `Cast` type. `watchClient` joins the current session and the
 * session events into one stream of clients, and undefined means that there is none at present.
 * `clientOf` wraps the client of a session so that each subscription gives back a function that
 * ends it.
 */
import { CastButton, CastContext, type CastSession } from 'react-native-google-cast';
import type { Cast, CastClient } from './types';

const sessions = CastContext.getSessionManager();

const removing =
  (...subscriptions: { remove(): void }[]) =>
  () =>
    subscriptions.forEach((subscription) => subscription.remove());

const clientOf = ({ client }: CastSession): CastClient => ({
  load: (request) => client.loadMedia(request),
  play: () => client.play(),
  pause: () => client.pause(),
  stop: () => client.stop(),
  seek: (position) => client.seek({ position }),
  onProgress: (listener) => removing(client.onMediaProgressUpdated(listener)),
  onEnded: (listener) =>
    removing(client.onMediaPlaybackEnded((status) => listener(status?.mediaInfo?.streamDuration))),
  onState: (listener) =>
    removing(client.onMediaStatusUpdated((status) => listener(status?.playerState ?? undefined))),
});

export const cast: Cast = {
  watchClient(listener) {
    let isWatching = true;
    // The answer about the current session may come after the listener was taken off, and
    // `isWatching` then holds it back. A null session is passed over without a word to the
    // listener.
    const connect = (session: CastSession | null) => session && isWatching && listener(clientOf(session));
    // A phone without the cast services refuses the question, and has no session.
    sessions.getCurrentCastSession().then(connect, () => connect(null));
    return removing(
      { remove: () => (isWatching = false) },
      sessions.onSessionStarted(connect),
      sessions.onSessionResumed(connect),
      sessions.onSessionSuspended(() => listener(undefined)),
      sessions.onSessionEnded(() => listener(undefined)),
    );
  },
  showDeviceDialog: () => CastContext.showCastDialog(),
  // With `true` the receiver stops casting too, instead of playing on without this phone.
  endSession: () => sessions.endCurrentSession(true),
  NativeButton: CastButton,
};
