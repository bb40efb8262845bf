import { removeFrom } from '../../kit/removeFrom';
import { createToken, digestOf } from '../../kit/signing';
import { DayMs } from '../../kit/time';
import { defineState, type World } from '../../kit/world';

export const LinkLifeMs = DayMs;

type Link = { userId: string; digest: string; sentAt: number };

export const deletionLinks = defineState('deletionLinks', (): Link[] => []);

const isFresh = ({ sentAt }: Pick<Link, 'sentAt'>) => Date.now() - sentAt < LinkLifeMs;

/** The links that have deleted an account. Whose it was is not remembered. */
export const usedLinks = defineState('usedDeletionLinks', (): Omit<Link, 'userId'>[] => []);

/** Who asks again with one has not heard the answer, and is no member any more. */
export function hasDeletedAccount(world: World, token: string) {
  removeFrom(usedLinks(world), (link) => !isFresh(link));
  return usedLinks(world).some(({ digest }) => digest === digestOf(token));
}

export function createDeletionLink(world: World, userId: string) {
  const token = createToken();
  deletionLinks(world).push({ userId, digest: digestOf(token), sentAt: Date.now() });
  return `${world.origin}/account/settings/delete-account?token=${token}`;
}

export const isValidToken = (world: World, userId: string, token: string) =>
  deletionLinks(world).some(
    (link) => link.userId === userId && link.digest === digestOf(token) && isFresh(link),
  );
