import type { ChatUser } from '../../../../src/domains/messages/client/records';
import { defineState, type World } from '../../kit/world';
import { Acquaintances, PeopleWithAccounts, userIdOfName } from './people';

export type Profile = { id: string; name: string; primaryOccupation: string; city: string; country: string };

export const TavroBot = 'tavro-bot';

/** What members see of each other. */
export const profiles = defineState('profiles', (): Profile[] =>
  [...PeopleWithAccounts, ...Acquaintances].map(([name, primaryOccupation, city, country]) => ({
    id: userIdOfName(name),
    name,
    primaryOccupation,
    city,
    country,
  })),
);

export const findProfile = (world: World, userId: string) => profiles(world).find(({ id }) => id === userId);

export function presentUser(world: World, id: string): ChatUser {
  const profile = findProfile(world, id);
  if (!profile) return { id, name: id === TavroBot ? 'TAVRO' : 'Former member' };
  return {
    ...profile,
    avatarUrl: `${world.origin}/pictures/members/${id}.svg`,
    permalink: `${world.origin}/members/${id}`,
  };
}
