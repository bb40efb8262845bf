/*
 * Trades a grant, such as a code or a refresh token, for tokens at the given endpoint. A refusal
 * becomes an `OAuthError`, and any other answer without a token becomes the same `TypeError` that
 * a lost connection gives, so callers can keep the session and try again.
 */
import { OAuthError } from '../OAuthError';
import { postWithDeadline } from '../postWithDeadline';
import { justReceived } from './tokens';

type Answer = {
  access_token?: string;
  refresh_token?: string;
  expires_in?: number;
  error?: string;
  error_description?: string;
};

/**
 * Used when the answer names no lifetime. Such a token counts as due after 3540 seconds, since
 * `shouldRefresh` takes off a margin of 60.
 */
const AssumedLifeSeconds = 3600;

/** Fails with an `OAuthError` only when the identity provider itself has said no. */
export async function requestTokens(endpoint: string, grant: Record<string, string>) {
  const { status, json } = await postWithDeadline(
    endpoint,
    { 'Content-Type': 'application/x-www-form-urlencoded' },
    new URLSearchParams(grant).toString(),
  );
  const answer = json as Answer;
  // Both the status and the `error` field are needed. A 503 with an `error` in its body falls
  // through to the `TypeError` below.
  if ((status === 400 || status === 401) && answer.error)
    throw new OAuthError(answer.error, answer.error_description);
  if (!answer.access_token)
    throw new TypeError('Network request failed', { cause: `No token in an answer with status ${status}` });

  // A renewal may be answered without a new refresh token, and then the one sent in the grant is
  // kept. Dropping it would leave nothing to renew with next time.
  return justReceived({
    token: answer.access_token,
    refreshToken: answer.refresh_token ?? grant.refresh_token ?? '',
    expiresIn: answer.expires_in ?? AssumedLifeSeconds,
  });
}
