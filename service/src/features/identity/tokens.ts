import { randomUUID } from 'node:crypto';
import { settings } from '../../kit/settings';
import { isSigned, sign } from '../../kit/signing';
import { defineState, type World } from '../../kit/world';

/** Refresh token to user id. */
export const sessions = defineState('sessions', (): Record<string, string> => ({}));

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

export function issueAccessToken(world: World, userId: string) {
  const life = settings(world).tokenLifeSeconds;
  const claims = { sub: userId, jti: randomUUID(), exp: Math.floor(Date.now() / 1000) + life };
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return { token_type: 'Bearer', access_token: `${content}.${sign(world, content)}`, expires_in: life };
}

/** Begins a session. */
export function issueTokens(world: World, userId: string) {
  const refreshToken = randomUUID();
  sessions(world)[refreshToken] = userId;
  return { ...issueAccessToken(world, userId), refresh_token: refreshToken };
}

export function revokeSessions(world: World, userId: string) {
  for (const [refreshToken, owner] of Object.entries(sessions(world)))
    if (owner === userId) delete sessions(world)[refreshToken];
}

/** An access token can't be taken back, so those of a deleted account are known by their user. */
const deletedUsers = defineState('deletedUsers', (): string[] => []);

export function shutOut(world: World, userId: string) {
  revokeSessions(world, userId);
  deletedUsers(world).push(userId);
}

/** Whose token it is, unless it is forged or has run out. Takes a bare token or a bearer header. */
export function userIdOf(world: World, token: string | undefined) {
  const [header, payload = '', signature] = token?.replace(/^Bearer /, '').split('.') ?? [];
  if (!isSigned(world, `${header}.${payload}`, signature)) return undefined;
  const { sub, exp } = JSON.parse(Buffer.from(payload, 'base64url').toString()) as {
    sub: string;
    exp: number;
  };
  return exp * 1000 > Date.now() && !deletedUsers(world).includes(sub) ? sub : undefined;
}
