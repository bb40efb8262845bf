import { createHash, randomBytes } from 'node:crypto';
import { defineState, type World } from '../../kit/world';

export const LinkLifeMs = 24 * 3_600_000;

type Link = { userId: string; digest: string; sentAt: number };

export const deletionLinks = defineState('deletionLinks', (): Link[] => []);

const digestOf = (token: string) => createHash('sha256').update(token).digest('hex');

const isFresh = ({ sentAt }: Link) => Date.now() - sentAt < LinkLifeMs;

export function createDeletionLink(world: World, userId: string) {
  const token = randomBytes(24).toString('base64url');
  deletionLinks(world).push({ userId, digest: digestOf(token), sentAt: Date.now() });
  return `${world.origin}/account/settings/delete-account?token=${token}`;
}

export const isValidToken = (world: World, userId: string, token: string) =>
  deletionLinks(world).some(
    (link) => link.userId === userId && link.digest === digestOf(token) && isFresh(link),
  );
