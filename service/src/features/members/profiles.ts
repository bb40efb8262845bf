/*
 * Turns three lists of people into one directory of profiles and looks members up in it by id.
 * findProfile leaves an unknown id undefined, while presentUser always yields something that can
 * be displayed.
 */
import type { ChatUser } from '../../../../src/domains/messages/client/records';
import { defineState, type World } from '../../kit/world';
import { Acquaintances, PeopleWithAccounts, Strangers, userIdOfName } from './people';

export type Profile = { id: string; name: string; primaryOccupation: string; city: string; country: string };

export const TavroBot = 'tavro-bot';

/** What members see of each other. */
export const profiles = defineState('profiles', (): Profile[] =>
  [...PeopleWithAccounts, ...Acquaintances, ...Strangers].map(([name, primaryOccupation, city, country]) => ({
    id: userIdOfName(name),
    name,
    primaryOccupation,
    city,
    country,
  })),
);

export const findProfile = (world: World, userId: string) => profiles(world).find(({ id }) => id === userId);

/**
 * A_R goes first: once the underscores are spaces it would no longer match. 'A_R_MANAGER' becomes
 * 'A&R MANAGER'.
 */
export const occupationOf = ({ primaryOccupation }: Profile) =>
  primaryOccupation.replace('A_R', 'A&R').replaceAll('_', ' ');

export function presentUser(world: World, id: string): ChatUser {
  const profile = findProfile(world, id);
  // Someone without a profile gets only an id and a name, no picture and no link.
  if (!profile) return { id, name: id === TavroBot ? 'TAVRO' : 'Former member' };
  return {
    ...profile,
    avatarUrl: `${world.origin}/pictures/members/${id}.svg`,
    permalink: `${world.origin}/members/${id}`,
  };
}
