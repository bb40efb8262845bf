/*
 * Folds lists of actions through the reducer, starting from the initial session, and compares the
 * resulting phase and profile name. The table covers the usual path and also actions that come
 * late or for a user who has left. A separate test checks that the very same object comes back
 * when nothing changed.
 */
import { initialSession, sessionReducer, type SessionAction } from './sessionReducer';

const alex = { userId: 'alex', email: 'alex@example.com', displayName: 'Alex Rivers', firstname: 'Alex' };
/**
 * Without a display name the profile takes `firstname`, so the table expects 'Robin'.
 */
const robin = { userId: 'robin', email: 'robin@example.com', displayName: null, firstname: 'Robin' };

const nobodyRestored: SessionAction = { type: 'restored', user: null };
const alexRestored: SessionAction = { type: 'restored', user: alex };
const alexRenamed: SessionAction = { type: 'userRefreshed', user: { ...alex, displayName: 'A. R.' } };
const robinSignedIn: SessionAction = { type: 'signedIn', user: robin };
const leaving: SessionAction = { type: 'signOutStarted' };
const left: SessionAction = { type: 'signedOut' };

test.each<[string, SessionAction[], string, string | undefined]>([
  ['nothing stored', [nobodyRestored], 'signedOut', undefined],
  ['a stored user', [alexRestored], 'signedIn', 'Alex Rivers'],
  ['a user without a display name', [nobodyRestored, robinSignedIn], 'signedIn', 'Robin'],
  ['a fresh record', [alexRestored, alexRenamed], 'signedIn', 'A. R.'],
  ['a sign-out under way', [alexRestored, leaving], 'signingOut', 'Alex Rivers'],
  [
    'a record that comes during the sign-out',
    [alexRestored, leaving, alexRenamed],
    'signingOut',
    'Alex Rivers',
  ],
  ['a record that comes after it', [alexRestored, leaving, left, alexRenamed], 'signedOut', undefined],
  [
    'a record that comes for the former user',
    [alexRestored, left, robinSignedIn, alexRenamed],
    'signedIn',
    'Robin',
  ],
  ['a restore that comes too late', [left, alexRestored], 'signedOut', undefined],
  ['the sign-out after a failed sign-in', [nobodyRestored, leaving], 'signedOut', undefined],
])('%s', (_, actions, phase, name) => {
  // `reduce` also passes an index and the array, which the reducer ignores because it takes two
  // parameters.
  const session = actions.reduce(sessionReducer, initialSession);
  expect([session.phase, session.userProfile?.name]).toEqual([phase, name]);
});

test('a fresh record without news redraws nothing', () => {
  const session = sessionReducer(initialSession, alexRestored);
  // The spread makes a new record with equal contents, and `toBe` compares identity, so an equal
  // but newly built session would fail here.
  expect(sessionReducer(session, { type: 'userRefreshed', user: { ...alex } })).toBe(session);
});
