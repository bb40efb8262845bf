import { pacedMs } from '../../kit/time';
import type { World } from '../../kit/world';
import type { LibraryPendingStep, PendingLibraryItemErrorCodes } from '../../schema.generated';
import { DamagedSound } from '../../audio/sound';
import { isHeld, throwIfDoomed } from './interference';
import { JobFailure, isRunning, jobs, type Job } from './jobs';

/** Throws once the work is no longer wanted. Long work calls it as it goes. */
export type Checkpoint = () => void;

type Step<Input, Result> = {
  /** A step without work waits for something outside, as an upload does for its bytes. */
  work?: {
    seconds: number;
    /** The slow half. It only writes files, so that it can be broken off or run again after a restart. */
    prepare(world: World, job: Job<Input>, checkpoint: Checkpoint): Promise<Result>;
    /** Changes the data in one go. The job is complete unless this begins another step on it. */
    finish(world: World, job: Job<Input>, result: Result): void;
  };
  /** Takes back what the step has done or taken. */
  undo(world: World, job: Job<Input>, outcome: 'Canceled' | 'Failed'): void;
};

const steps = new Map<LibraryPendingStep, Step<unknown, unknown>>();

const stepOf = (job: Job) => steps.get(job.processingStep)!;

export function failJob(world: World, job: Job, error: PendingLibraryItemErrorCodes) {
  Object.assign(job, { processingState: 'Failed', error });
  stepOf(job).undo(world, job, 'Failed');
}

export function discardJobs(world: World, isDiscarded: (job: Job) => boolean) {
  for (const job of jobs(world).filter(isDiscarded)) {
    jobs(world).splice(jobs(world).indexOf(job), 1);
    if (!isRunning(job)) continue;
    job.processingState = 'Canceled';
    stepOf(job).undo(world, job, 'Canceled');
  }
}

function codeOf(error: unknown) {
  if (error instanceof JobFailure) return error.code;
  if (error instanceof DamagedSound) return 'FileReadingException';
  console.error('Processing failed.', error);
  return 'Exception';
}

async function run(world: World, job: Job) {
  const { processingStep: name } = job;
  const isWanted = () => isRunning(job) && !world.isClosed;
  const checkpoint = () => {
    if (!isWanted()) throw new Error('The work is no longer wanted.');
  };
  if (!isWanted() || isHeld(world, name, () => run(world, job))) return;
  try {
    throwIfDoomed(world, name);
    const work = stepOf(job).work!;
    const result = await work.prepare(world, job, checkpoint);
    checkpoint();
    work.finish(world, job, result);
    if (job.processingStep === name)
      Object.assign(job, { processingState: 'Completed', completedAt: Date.now() });
  } catch (error) {
    if (isWanted()) failJob(world, job, codeOf(error));
  }
}

export function scheduleJob(world: World, job: Job) {
  const { work } = stepOf(job);
  if (!work) return;
  const ms = Math.ceil(pacedMs(world, work.seconds));
  job.creationDate = new Date().toISOString();
  job.estimatedTimeToCompletionInMS = ms;
  world.after(ms, () => run(world, job));
}

export function defineStep<Input, Result = void>(name: LibraryPendingStep, step: Step<Input, Result>) {
  steps.set(name, step);
  return {
    begin(world: World, job: Job, input: Input) {
      Object.assign(job, { processingStep: name, input });
      scheduleJob(world, job);
      return job;
    },
    running: (world: World) =>
      jobs(world).filter((job) => job.processingStep === name && isRunning(job)) as Job<Input>[],
  };
}
