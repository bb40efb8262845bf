import { withinTime } from './withinTime';

const StepPatienceMs = 3000;

function giveUp(): never {
  throw new Error('The step did not end in time');
}

/** Runs the steps in order, the later ones also after one that fails or hangs, and gives the failures. */
export async function runEach(steps: (() => unknown)[]) {
  const failures: unknown[] = [];
  for (const step of steps)
    await withinTime(Promise.resolve().then(step), StepPatienceMs, giveUp).catch((error: unknown) =>
      failures.push(error),
    );
  return failures;
}
