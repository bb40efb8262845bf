type TokenRecord = { token: string; refreshToken: string; expiresIn: number };
export type TokenResponse = TokenRecord & { expiresAt: number };

const LongestMarginSeconds = 60;

/** Read without checking the signature: that is the backend's business. */
export function claimsOf(token: string): { sub?: unknown; exp?: unknown } {
  try {
    const payload = token.split('.')[1] ?? '';
    return (JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/'))) as object | null) ?? {};
  } catch {
    return {};
  }
}

/** Counted from now, so that it holds on a phone whose clock is wrong. */
export const justReceived = (record: TokenRecord): TokenResponse => ({
  ...record,
  expiresAt: Date.now() + record.expiresIn * 1000,
});

/** The record doesn't say when it was written; the token itself says when it ends. */
export function parseTokenRecord(text: string): TokenResponse {
  const { token, refreshToken, expiresIn } = parseObject(text);
  if (typeof token !== 'string' || typeof refreshToken !== 'string' || typeof expiresIn !== 'number')
    throw new Error('The stored token record is damaged');
  const tokens = justReceived({ token, refreshToken, expiresIn });
  const { exp } = claimsOf(token);
  return typeof exp === 'number' ? { ...tokens, expiresAt: Math.min(tokens.expiresAt, exp * 1000) } : tokens;
}

// The parser's own message would quote the text, and with it the tokens, into the log.
function parseObject(text: string): Record<string, unknown> {
  try {
    return { ...(JSON.parse(text) as object) };
  } catch {
    return {};
  }
}

/** A little early, so that the token doesn't run out on its way. */
export const shouldRefresh = ({ expiresAt, expiresIn }: TokenResponse) =>
  Date.now() >= expiresAt - Math.min(LongestMarginSeconds, expiresIn / 2) * 1000;
