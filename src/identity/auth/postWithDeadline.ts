const DeadlineMs = 10_000;

/** Every request waits for the token, so a server that never answers must not be waited for for ever. */
export async function postWithDeadline(url: string, headers: Record<string, string>, body: string) {
  const abort = new AbortController();
  const deadline = setTimeout(() => abort.abort(), DeadlineMs);
  try {
    const response = await fetch(url, { method: 'POST', headers, body, signal: abort.signal });
    return { status: response.status, json: ((await response.json()) ?? {}) as unknown };
  } catch (cause) {
    throw new TypeError(abort.signal.aborted ? 'The request timed out.' : 'Network request failed', {
      cause,
    });
  } finally {
    clearTimeout(deadline);
  }
}
