/*
 * Joins accounts, sign-in routes and tokens into one feature of the service. The resolvers answer
 * who is asking and whether that is a first sign-in, and the controls issue or revoke tokens
 * directly. Resuming adds missing accounts, and forgetting a member ends their access before their
 * account goes.
 */
import type { Feature } from '../../kit/feature';
import { removeFrom } from '../../kit/removeFrom';
import { unauthenticated } from '../../kit/problems';
import { defineState } from '../../kit/world';
import { findAccount, Robin, accounts, addMissingAccounts } from './accounts';
import { oauthRoutes } from './oauth';
import { issueTokens, revokeSessions, shutOut } from './tokens';

/** Known to the identity provider, but never yet seen by the service: their first sign-in is a sign-up. */
const newcomers = defineState('newcomers', (): string[] => [Robin]);

export const identity = {
  resolvers: {
    Query: {
      currentUser(_, __, { world, userId }) {
        const account = findAccount(world, userId);
        if (!account) throw unauthenticated();
        return account;
      },
    },
    Mutation: {
      reconcileUser(_, __, { world, userId }) {
        const place = newcomers(world).indexOf(userId);
        // Without the check, an index of -1 would make splice remove the last newcomer. Taking the
        // user off the list makes the next call answer isSignup: false.
        if (place >= 0) newcomers(world).splice(place, 1);
        return { isSignup: place >= 0, authenticationMethod: 'Email' };
      },
    },
  },
  routes: oauthRoutes,
  controls: {
    issueTokens: (world, { userId }: { userId: string }) => issueTokens(world, userId),
    revokeSessions: (world, { userId }: { userId: string }) => revokeSessions(world, userId),
  },
  resume: addMissingAccounts,
  forgetUser(world, userId) {
    // Ends the refresh tokens and marks the user as deleted, so that access tokens which haven't
    // run out yet are refused too.
    shutOut(world, userId);
    removeFrom(accounts(world), (account) => account.userId === userId);
    removeFrom(newcomers(world), (id) => id === userId);
  },
} satisfies Feature;
