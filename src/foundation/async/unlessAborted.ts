/** What `promise` gives, or nothing as soon as the signal aborts. The work itself goes on, unheard. */
export const unlessAborted = <Value>(promise: Promise<Value>, signal: AbortSignal) =>
  new Promise<Value | undefined>((resolve, reject) => {
    const giveUp = () => resolve(undefined);
    if (signal.aborted) giveUp();
    signal.addEventListener('abort', giveUp);
    void promise.then(resolve, reject).finally(() => signal.removeEventListener('abort', giveUp));
  });
