/*
 * Keeps the accounts of a world as a list and finds them by user id. A new world starts with one
 * account for each entry of PeopleWithAccounts. A world that resumes from saved data is topped up
 * instead, with accounts for those who have a profile but no account.
 */
import { defineState, type World } from '../../kit/world';
import { PeopleWithAccounts, userIdOfName } from '../members/people';
import { findProfile } from '../members/profiles';

export type Account = { userId: string; email: string; displayName: string; firstname: string };

export const Alex = 'alex-rivers';
export const Robin = 'robin-hale';

function account(displayName: string): Account {
  const userId = userIdOfName(displayName);
  // The first word of the name, so 'Alex Rivers' gives 'Alex'. Splitting a string on a space
  // yields at least one piece, so the assertion holds.
  return { userId, displayName, email: `${userId}@example.com`, firstname: displayName.split(' ')[0]! };
}

export const accounts = defineState('accounts', () => PeopleWithAccounts.map(([name]) => account(name)));

export const findAccount = (world: World, userId: string | null | undefined) =>
  accounts(world).find((each) => each.userId === userId);

/** Data from an earlier version lacks the members who came later. Who deleted their account has no profile. */
export function addMissingAccounts(world: World) {
  for (const each of PeopleWithAccounts.map(([name]) => account(name)))
    if (findProfile(world, each.userId) && !findAccount(world, each.userId)) accounts(world).push(each);
}
