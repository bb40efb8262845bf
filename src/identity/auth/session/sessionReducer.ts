/*
 * Computes the next session from the current one and an action, without side effects. Actions may
 * arrive late, so several cases check the phase first and return the same object when the action
 * no longer applies.
 */
import type { UserRecord } from '../types';

export type UserProfile = { userId: string; email: string; name?: string; profilePicture72Url?: string };

export type Session = {
  /** While `signingOut` the user is still shown, but a missing token is no longer news. */
  phase: 'restoring' | 'signedOut' | 'signedIn' | 'signingOut';
  userProfile: UserProfile | undefined;
};

export type SessionAction =
  | { type: 'restored'; user: UserRecord | null }
  | { type: 'signedIn' | 'userRefreshed'; user: UserRecord }
  | { type: 'signOutStarted' | 'signedOut' };

export const initialSession: Session = { phase: 'restoring', userProfile: undefined };

const SignedOut: Session = { phase: 'signedOut', userProfile: undefined };

/**
 * `||` also skips an empty display name, so '' with firstname 'Robin' gives 'Robin'.
 */
const signedInAs = (user: UserRecord): Session => ({
  phase: 'signedIn',
  userProfile: {
    userId: user.userId,
    email: user.email,
    name: user.displayName || user.firstname || undefined,
    profilePicture72Url: user.profilePicture72Url ?? undefined,
  },
});

export function sessionReducer(session: Session, action: SessionAction): Session {
  switch (action.type) {
    case 'restored':
      // A restore that finishes after a sign-in or sign-out must not overwrite its result.
      if (session.phase !== 'restoring') return session;
      return action.user ? signedInAs(action.user) : SignedOut;
    case 'signedIn':
      return signedInAs(action.user);
    case 'userRefreshed': {
      if (session.phase !== 'signedIn' || session.userProfile?.userId !== action.user.userId) return session;
      const refreshed = signedInAs(action.user);
      // Both sides were built by `signedInAs`, so their keys have the same order and the texts can
      // be compared.
      return JSON.stringify(refreshed) === JSON.stringify(session) ? session : refreshed;
    }
    case 'signOutStarted':
      // From `signedOut` or `restoring` there is no user to keep showing, so the phase stays.
      return session.phase === 'signedIn' ? { ...session, phase: 'signingOut' } : session;
    case 'signedOut':
      return SignedOut;
  }
}
