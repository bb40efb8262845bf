import { isSigned, sign } from '../../kit/signing';
import type { World } from '../../kit/world';
import { findProfile } from '../members';

export const issueChatToken = (world: World, userId: string) => `${userId}.${sign(world, `chat:${userId}`)}`;

export function userIdOfChatToken(world: World, token: unknown) {
  const [userId = '', signature] = String(token).split('.');
  return isSigned(world, `chat:${userId}`, signature) && findProfile(world, userId) ? userId : undefined;
}
