import { problem } from '../../kit/problems';
import { createToken } from '../../kit/signing';
import { defineMemory, type World } from '../../kit/world';

export const CaptchaLifeMs = 2 * 60_000;

/** The unused tokens, each with the moment at which it expires. */
const tokens = defineMemory(() => new Map<string, number>());

export function issueCaptchaToken(world: World) {
  const held = tokens(world);
  held.forEach((expiresAt, token) => expiresAt < Date.now() && held.delete(token));
  const token = createToken();
  held.set(token, Date.now() + CaptchaLifeMs);
  return token;
}

/** A token is good for one operation, whether that then succeeds or not. */
export function spendCaptchaToken(world: World, token: string) {
  const expiresAt = tokens(world).get(token) ?? 0;
  tokens(world).delete(token);
  if (expiresAt < Date.now()) throw problem('InvalidCaptcha');
}
