import { createToken, digestOf } from '../../kit/signing';
import { DayMs } from '../../kit/time';
import { defineState, type World } from '../../kit/world';

export const LinkLifeMs = DayMs;

type Link = { userId: string; digest: string; sentAt: number };

export const deletionLinks = defineState('deletionLinks', (): Link[] => []);

const isFresh = ({ sentAt }: Link) => Date.now() - sentAt < LinkLifeMs;

export function createDeletionLink(world: World, userId: string) {
  const token = createToken();
  deletionLinks(world).push({ userId, digest: digestOf(token), sentAt: Date.now() });
  return `${world.origin}/account/settings/delete-account?token=${token}`;
}

export const isValidToken = (world: World, userId: string, token: string) =>
  deletionLinks(world).some(
    (link) => link.userId === userId && link.digest === digestOf(token) && isFresh(link),
  );
