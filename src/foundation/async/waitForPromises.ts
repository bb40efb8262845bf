/** Like `Promise.all`, but a failure doesn't end the wait for the others, and none gets lost. */
export async function waitForPromises<T>(promises: readonly Promise<T>[]): Promise<T[]> {
  const outcomes = await Promise.allSettled(promises);
  const errors = outcomes.flatMap((outcome): unknown[] =>
    outcome.status === 'rejected' ? [outcome.reason] : [],
  );
  if (errors.length === 1) throw errors[0];
  if (errors.length > 1) throw new AggregateError(errors, `${errors.length} promises failed`);
  return outcomes.map((outcome) => (outcome as PromiseFulfilledResult<T>).value);
}
