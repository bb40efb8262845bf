import { ChatRefusal } from './transport';
import { wait } from './waits';

/** How long a member waits for what they have pressed, whatever it is held up by. */
const PatienceMs = 15_000;
const RetryWaitsMs = [400, 1200];

export type Attempt = ReturnType<typeof startAttempt>;

/** What follows from one press. It ends with its session, by `end`, or when the member has waited long enough. */
export function startAttempt(session: AbortSignal) {
  const ending = new AbortController();
  const { signal } = ending;
  const end = () => ending.abort();
  const timer = setTimeout(end, PatienceMs);
  session.addEventListener('abort', end);
  signal.addEventListener('abort', () => {
    clearTimeout(timer);
    session.removeEventListener('abort', end);
  });
  return { signal, end };
}

/** Runs what follows from one press, and lets go of it when that has ended. */
export async function attempt<Answer>(session: AbortSignal, run: (signal: AbortSignal) => Promise<Answer>) {
  const { signal, end } = startAttempt(session);
  try {
    return await run(signal);
  } finally {
    end();
  }
}

/** For requests that do no harm when they arrive twice. */
export async function tryAgain<Answer>(
  request: () => Promise<Answer>,
  signal: AbortSignal,
  [waitMs, ...rest] = RetryWaitsMs,
): Promise<Answer> {
  try {
    return await request();
  } catch (error) {
    if (waitMs === undefined || error instanceof ChatRefusal) throw error;
    await wait(waitMs, signal);
    if (signal.aborted) throw error;
    return tryAgain(request, signal, rest);
  }
}
