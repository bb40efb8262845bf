import { useEffect, useRef, useState } from 'react';
import { useIsInternetReachable } from '#/platform/network';
import { ignoreSignOutFailure, useHandleSignOut } from './useHandleSignOut';

const ThrottleMs = 1000;

/** The action of the "Log out" row. Presses within a second of the first count as one more, at its end. */
export function useLogOut() {
  const { handleSignOut, isSigningOut } = useHandleSignOut();
  const [isLoggingOut, setIsLoggingOut] = useState(false);
  // The identity provider's logout page would never load, and the sign-out would wait for it.
  const silentSignout = useIsInternetReachable() === false;
  const throttle = useRef<{ timer: ReturnType<typeof setTimeout>; isPressedAgain: boolean }>(undefined);
  // Once the settings have gone, a late call could only hit the next member.
  useEffect(() => () => clearTimeout(throttle.current?.timer), []);

  async function logOut() {
    if (isSigningOut.current) return;
    setIsLoggingOut(true);
    await handleSignOut({ silentSignout }).catch(ignoreSignOutFailure);
    setIsLoggingOut(false);
  }

  function endThrottle() {
    if (throttle.current?.isPressedAgain) void logOut();
    throttle.current = undefined;
  }

  async function handlePress() {
    if (throttle.current) {
      throttle.current.isPressedAgain = true;
      return;
    }
    throttle.current = { timer: setTimeout(endThrottle, ThrottleMs), isPressedAgain: false };
    await logOut();
  }
  return { handleSignOut: handlePress, isLoggingOut };
}
