import { useEffect } from 'react';
import { ScreenName, navigate } from '#/foundation/navigation';

// A browser opens the mailed link in a new tab, where nobody is signed in yet. Lost there, it could never be used.
let heldToken: string | undefined;
let isWaitingForSignIn = false;

export function holdDeletionToken(token: string | undefined) {
  heldToken = token;
}

/** For the signed-out stack, which has no screen for the link. */
export function useHoldDeletionLink() {
  useEffect(() => void (isWaitingForSignIn = true), []);
}

/** For the signed-in stack. */
export function useFollowHeldDeletionLink() {
  useEffect(() => {
    const token = isWaitingForSignIn ? heldToken : undefined;
    isWaitingForSignIn = false;
    // The container knows of a new navigator only when all effects of its first drawing have run.
    const timer =
      token &&
      setTimeout(() =>
        navigate(ScreenName.SettingsStack, { screen: ScreenName.Settings, params: { token } }),
      );
    return () => {
      if (timer) clearTimeout(timer);
      holdDeletionToken(undefined);
    };
  }, []);
}
