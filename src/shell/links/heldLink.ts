import { useEffect } from 'react';
import { ScreenName, navigate } from '#/foundation/navigation';

type LinkedRoute = { name: string; params?: object };

// A browser opens a mailed link in a new tab, where nobody is signed in yet. Lost there, it could never be used.
let held: { path: string; follow: () => void } | undefined;
let isWaitingForSignIn = false;

/** Keeps the links of mails: the deletion of an account, and invitations. */
export function holdMailedLink(path: string, { name, params }: LinkedRoute) {
  if (name === ScreenName.Settings && params && 'token' in params) {
    const token = String(params.token);
    const screen = { screen: ScreenName.Settings, params: { token } };
    held = { path, follow: () => navigate(ScreenName.SettingsStack, screen) };
  } else if (name === ScreenName.UserAcceptInvitation || name === ScreenName.RedirectProjectToChannel)
    held = { path, follow: () => navigate(name, params as never) };
}

/** The address that a browser keeps until somebody signs in, so that a reload finds the link again. */
export const getHeldPath = () => held?.path;

/** For the signed-out stack, which has no screen for the link. */
export function useHoldLink() {
  useEffect(() => void (isWaitingForSignIn = true), []);
}

/** For the signed-in stack. */
export function useFollowHeldLink() {
  useEffect(() => {
    // The container knows of a new navigator only when all effects of its first drawing have run.
    const timer = isWaitingForSignIn && held && setTimeout(held.follow);
    isWaitingForSignIn = false;
    return () => {
      if (timer) clearTimeout(timer);
      held = undefined;
    };
  }, []);
}
