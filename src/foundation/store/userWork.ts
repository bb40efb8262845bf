let userWork = new AbortController();

/** Aborts when the member who is signed in now goes. Work that may outlast its screen takes it as it starts. */
export const getUserSignal = () => userWork.signal;

export function endUserWork() {
  const ended = userWork;
  userWork = new AbortController();
  ended.abort();
}

/** Runs `work` with a signal that aborts with the given one, and when the member goes. */
export async function withUserSignal<Value>(
  work: (signal: AbortSignal) => Promise<Value>,
  own?: AbortSignal,
) {
  const either = new AbortController();
  const abort = () => either.abort();
  const sources = [getUserSignal(), own];
  if (own?.aborted) abort();
  sources.forEach((source) => source?.addEventListener('abort', abort));
  try {
    return await work(either.signal);
  } finally {
    sources.forEach((source) => source?.removeEventListener('abort', abort));
  }
}
