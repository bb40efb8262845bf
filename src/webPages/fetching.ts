/*
 * Sends the web pages' requests with common headers, repeats them while the service answers 503,
 * and logs what still fails. One `infos` object follows a request from its correlation id to the
 * final warning. Callers get the last response even when it is not OK, and a network error is
 * logged and thrown again.
 */
import { ClaimsNamespace } from '#/foundation/analytics/accountEvents';
import type { AnalyticsApplication } from '#/foundation/analytics/vocabulary';
import { delayPromise } from '#/foundation/async';
import { CommonEventIds } from '#/foundation/logging/CommonEventIds';
import type { Logger } from '#/foundation/logging/LogService';
import { DefaultLanguage, type Languages } from '#/foundation/text';
import { getXTavroAnalytics } from './analytics/getXTavroAnalytics';

/**
 * Counts the repeats, not the first try: at most six requests go out.
 */
export const MaxRetryAttempts = 5;
export const RetryBaseDelayMs = 300;

const ApiLanguages: Record<Languages, string> = {
  en: 'en-US',
  fr: 'fr-FR',
  de: 'de-DE',
  it: 'it-IT',
  ja: 'ja-JP',
  pt: 'pt-BR',
  es: 'es-ES',
};

type Request = Omit<RequestInit, 'headers'> & { headers?: Record<string, string> };
type Retrying = { maxRetries?: number; onRetry?(): void };
type Caller = { application: AnalyticsApplication; log: Logger; language?: Languages; featureFlags?: object };

/**
 * Reads the user id claim from the middle part of a bearer token, turning base64url into the
 * base64 that `atob` takes. The signature is not checked. A missing or malformed token gives
 * `undefined`.
 */
export function extractUserIdFromAuthorizationHeader(headers: Request['headers']) {
  const token = (headers?.Authorization ?? headers?.authorization)?.match(/^Bearer (\S+)$/)?.[1];
  try {
    const payload = atob(token?.split('.')[1]?.replaceAll('-', '+').replaceAll('_', '/') ?? '');
    return (JSON.parse(payload) as Record<string, string | undefined>)[`${ClaimsNamespace}nameid`];
  } catch {
    return undefined;
  }
}

export async function fetchWithRetries(
  url: string,
  request?: Request,
  { maxRetries = MaxRetryAttempts, onRetry }: Retrying = {},
) {
  for (let attempt = 0; ; attempt++) {
    const response = await fetch(url, request);
    // Only 503 is repeated; an error thrown by `fetch` leaves the loop at once.
    if (response.status !== 503 || attempt >= maxRetries) return response;
    // The wait doubles: 300, 600, 1200, 2400 and 4800 ms, or 9.3 seconds in all before the sixth
    // response is returned.
    await delayPromise(2 ** attempt * RetryBaseDelayMs);
    onRetry?.();
  }
}

export async function fetchWithCommonHeaders(url: string, request: Request, caller: Caller) {
  const { application, log, language = DefaultLanguage, featureFlags = {} } = caller;
  // Changed while the request runs: `onRetry` raises `retryCount`, so a warning shows the final
  // count.
  const infos = {
    correlationId: crypto.randomUUID(),
    userId: extractUserIdFromAuthorizationHeader(request.headers),
    url,
    retryCount: 0,
  };
  // The request's own headers are spread last and win over a common one spelled the same.
  const headers = {
    'X-API-Languages': ApiLanguages[language],
    'X-TAVRO-ANALYTICS': JSON.stringify(getXTavroAnalytics(application)),
    'x-tavro-featureflags': JSON.stringify(featureFlags),
    'X-CorrelationId': infos.correlationId,
    ...request.headers,
  };
  try {
    const response = await fetchWithRetries(
      url,
      { ...request, headers },
      { onRetry: () => infos.retryCount++ },
    );
    if (!response.ok) {
      log.warn(
        `Fetch - Response status is not OK: ${response.status}`,
        CommonEventIds.FetchResponseIsNotOk,
        undefined,
        infos,
      );
    }
    return response;
  } catch (error) {
    log.warn('Fetch - Failed', CommonEventIds.FetchFailedError, error, infos);
    throw error;
  }
}
