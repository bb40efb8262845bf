import { useEffect, useRef } from 'react';
import { useIsInternetReachable } from '#/platform/network';
import { ignoreSignOutFailure, useHandleSignOut } from './useHandleSignOut';

const ThrottleMs = 1000;

/** The action of the "Log out" row. Presses within a second of the first count as one more, at its end. */
export function useLogOut() {
  const { handleSignOut, isSigningOut } = useHandleSignOut();
  // The identity provider's logout page would never load, and the sign-out would wait for it.
  const silentSignout = useIsInternetReachable() === false;
  const throttle = useRef<{ timer: ReturnType<typeof setTimeout>; isPressedAgain: boolean }>(undefined);
  // Once the settings have gone, a late call could only hit the next member.
  useEffect(() => () => clearTimeout(throttle.current?.timer), []);

  async function logOut() {
    if (!isSigningOut.current) await handleSignOut({ silentSignout }).catch(ignoreSignOutFailure);
  }

  function endThrottle() {
    if (throttle.current?.isPressedAgain) void logOut();
    throttle.current = undefined;
  }

  return async () => {
    if (throttle.current) {
      throttle.current.isPressedAgain = true;
      return;
    }
    throttle.current = { timer: setTimeout(endThrottle, ThrottleMs), isPressedAgain: false };
    await logOut();
  };
}
