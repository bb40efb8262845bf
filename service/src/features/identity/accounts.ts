import { defineState } from '../../kit/world';
import { PeopleWithAccounts, userIdOfName } from '../members/people';

export type Account = { userId: string; email: string; displayName: string; firstname: string };

export const Alex = 'alex-rivers';
export const Robin = 'robin-hale';

function account(displayName: string): Account {
  const userId = userIdOfName(displayName);
  return { userId, displayName, email: `${userId}@example.com`, firstname: displayName.split(' ')[0]! };
}

export const accounts = defineState('accounts', () => PeopleWithAccounts.map(([name]) => account(name)));
