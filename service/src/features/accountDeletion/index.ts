import type { Context, Feature } from '../../kit/feature';
import { problem, unauthenticated } from '../../kit/problems';
import { removeFrom } from '../../kit/removeFrom';
import { digestOf } from '../../kit/signing';
import { defineState, type World } from '../../kit/world';
import { subscriptions } from '../account/plans';
import { findAccount } from '../identity/accounts';
import { sendMail } from '../mailbox';
import { confirmDeletionLetter, farewellLetter } from './letters';
import {
  LinkLifeMs,
  createDeletionLink,
  deletionLinks,
  hasDeletedAccount,
  isValidToken,
  usedLinks,
} from './links';

/** The members who wait for the support team to delete their account. */
const supportRequests = defineState('deletionRequests', (): string[] => []);

/** An unpaid balance is for the support team to settle first. */
const isEligible = ({ world, userId }: Context) =>
  !subscriptions(world)[userId]?.some(({ status }) => status === 'Overdue');

function accountOf({ world, userId }: Context) {
  const account = findAccount(world, userId);
  if (!account) throw unauthenticated();
  return account;
}

export const accountDeletion = (forgetEverywhere: (world: World, userId: string) => Promise<void>) =>
  ({
    resolvers: {
      Mutation: {
        requestUserAccountDeletion(_, __, asker) {
          if (!isEligible(asker)) return { isEligible: false };
          const { world, userId } = asker;
          sendMail(world, confirmDeletionLetter(accountOf(asker), createDeletionLink(world, userId)));
          return { isEligible: true };
        },
        requestAccountDeletion(_, __, { world, userId }) {
          if (!supportRequests(world).includes(userId)) supportRequests(world).push(userId);
          return true;
        },
        async deleteUserAccount(_, { token }, asker) {
          if (!asker.optionalUserId && hasDeletedAccount(asker.world, token)) return true;
          const { world, userId } = asker;
          if (!isValidToken(world, userId, token)) throw problem('DeletionInvalidRequestToken');
          if (!isEligible(asker)) throw problem('NotEligibleForDeletion');
          const account = accountOf(asker);
          // Before anything is awaited, so that a second device finds the links used.
          removeFrom(deletionLinks(world), (link) => link.userId === userId);
          removeFrom(supportRequests(world), (id) => id === userId);
          await forgetEverywhere(world, userId);
          usedLinks(world).push({ digest: digestOf(token), sentAt: Date.now() });
          sendMail(world, farewellLetter(account));
          return true;
        },
      },
    },
    controls: {
      deletionRequests: (world) => supportRequests(world),
      expireDeletionLinks: (world) => deletionLinks(world).forEach((link) => (link.sentAt -= LinkLifeMs)),
    },
  }) satisfies Feature;
