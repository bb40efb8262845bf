/*
 * Lets tests hold processing steps back or make them fail. A step about to run asks isHeld first
 * and throwIfDoomed after it, so a held job does not use up a planned failure until it is
 * released.
 */
import { defineMemory, type World } from '../../kit/world';
import type { LibraryPendingStep, PendingLibraryItemErrorCodes } from '../../schema.generated';
import { JobFailure } from './jobs';

/** Without a step, any. */
type Target = { step?: LibraryPendingStep };
type Failure = Target & { error?: PendingLibraryItemErrorCodes };

const interference = defineMemory(() => ({
  holds: [] as Target[],
  held: [] as (() => unknown)[],
  failures: [] as Failure[],
}));

/**
 * A target without a step is compared with the step itself and so always matches.
 */
const hits = (step: LibraryPendingStep) => (target: Target) => (target.step ?? step) === step;

/** True when the step has to wait; `retry` runs at the release. */
export function isHeld(world: World, step: LibraryPendingStep, retry: () => unknown) {
  const { holds, held } = interference(world);
  if (!holds.some(hits(step))) return false;
  held.push(retry);
  return true;
}

export function throwIfDoomed(world: World, step: LibraryPendingStep) {
  const { failures } = interference(world);
  const index = failures.findIndex(hits(step));
  // The entry is taken out as it strikes, so each planned failure hits one job.
  if (index >= 0) throw new JobFailure(failures.splice(index, 1)[0]!.error ?? 'Exception');
}

export const processingControls = {
  holdProcessing: (world: World, target: Target = {}) => void interference(world).holds.push(target),
  releaseProcessing(world: World) {
    const { holds, held } = interference(world);
    holds.length = 0;
    // The list is emptied before any retry runs. A retry asks isHeld again, so a hold set in the
    // meantime catches it and puts it back on the list.
    for (const retry of held.splice(0)) world.after(0, retry);
  },
  failProcessing: (world: World, failure: Failure = {}) => void interference(world).failures.push(failure),
};
