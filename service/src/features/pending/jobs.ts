import { randomUUID } from 'node:crypto';
import { defineState, type World } from '../../kit/world';
import type {
  LibraryPendingState,
  LibraryPendingStep,
  PendingLibraryItemErrorCodes,
} from '../../schema.generated';

/** What the application calls a pending item. It may pass through several steps, each with an input of its own. */
export type Job<Input = unknown> = {
  id: string;
  ownerId: string;
  name: string;
  creationDate: string;
  processingState: LibraryPendingState;
  processingStep: LibraryPendingStep;
  estimatedTimeToCompletionInMS: number;
  isMaster: boolean;
  originalAssetId: string;
  folderId?: string;
  error?: PendingLibraryItemErrorCodes;
  completedAt?: number;
  input: Input;
};

/** Newest first. */
export const jobs = defineState('jobs', (): Job[] => []);

export const isRunning = (job: Job) => job.processingState === 'InProgress';

export const jobsOf = (world: World, userId: string) => jobs(world).filter((job) => job.ownerId === userId);

type Subject = Pick<Job, 'ownerId' | 'name' | 'originalAssetId' | 'folderId'> & { isMaster?: boolean };

/** It stands at the first step until a step begins on it. */
export function createJob(world: World, subject: Subject) {
  const job: Job = {
    id: randomUUID(),
    creationDate: new Date().toISOString(),
    processingState: 'InProgress',
    processingStep: 'Upload',
    estimatedTimeToCompletionInMS: 0,
    isMaster: false,
    input: undefined,
    ...subject,
  };
  jobs(world).unshift(job);
  return job;
}

/** Thrown by a step to fail its job with a reason that the user gets to read. */
export class JobFailure extends Error {
  constructor(readonly code: PendingLibraryItemErrorCodes) {
    super(code);
  }
}
