import { useEffect, type PropsWithChildren } from 'react';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { playerReset } from './actions/reset';
import { playerPause } from './actions/transport';
import { useGoogleCast } from './cast/useGoogleCast';
import { usePlaybackPosition } from './events/usePlaybackPosition';
import { usePlayerEvents } from './events/usePlayerEvents';

/** Keeps the store, the native player and a cast receiver in step for as long as a user is signed in. */
export function PlayerProvider({ children }: PropsWithChildren) {
  usePlaybackPosition();
  usePlayerEvents();
  useGoogleCast();
  useEffect(() => appEvents.on(TavroInternalEvent.Auth.Logout, () => void playerPause()), []);
  // Otherwise the lock screen would still play the tracks of a user who has signed out.
  useEffect(() => () => void playerReset(), []);
  return children;
}
