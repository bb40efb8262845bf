import { createHash, createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { defineState, type World } from './world';

const secret = defineState('secret', () => randomBytes(32).toString('hex'));

export const sign = (world: World, text: string) =>
  createHmac('sha256', secret(world)).update(text).digest('base64url');

export function isSigned(world: World, text: string, signature: string | null | undefined) {
  const [expected, given] = [Buffer.from(sign(world, text)), Buffer.from(signature ?? '')];
  return expected.length === given.length && timingSafeEqual(expected, given);
}

/** For a link or a proof that nobody can guess. */
export const createToken = () => randomBytes(24).toString('base64url');

/** What is stored of a token: whoever reads the data file can't use it. */
export const digestOf = (token: string) => createHash('sha256').update(token).digest('hex');
