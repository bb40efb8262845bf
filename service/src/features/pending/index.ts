/*
 * Lists a user's processing jobs page by page and lets the user discard them. There is no timer
 * for cleaning up: each listing first discards what is stale, for all users. After a restart the
 * running jobs are scheduled again.
 */
import type { Feature } from '../../kit/feature';
import { DayMs } from '../../kit/time';
import type { World } from '../../kit/world';
import { Alex } from '../identity/accounts';
import { processingControls } from './interference';
import { isRunning, jobs, jobsOf, type Job } from './jobs';
import { discardJobs, scheduleJob } from './steps';

/** Several polls long: the application learns that its lists have grown only from an answer that isn't empty. */
const CompletedListedMs = 60_000;
const AbandonedUploadMs = DayMs;

/**
 * A completed job goes by its completion time, any other only while it stands at the upload. A job
 * that failed in a later step therefore stays until somebody discards it.
 */
function isStale(job: Job) {
  if (job.completedAt) return Date.now() - job.completedAt > CompletedListedMs;
  return job.processingStep === 'Upload' && Date.now() - Date.parse(job.creationDate) > AbandonedUploadMs;
}

/** What is complete comes last, so that it never pushes running work off the page. */
function listJobs(world: World, userId: string) {
  discardJobs(world, isStale);
  // The sort is stable, so both the unfinished and the completed jobs stay newest first.
  return jobsOf(world, userId)
    .sort((a, b) => Number(Boolean(a.completedAt)) - Number(Boolean(b.completedAt)))
    .map((job) => ({ ...job, assetId: job.originalAssetId, assetType: 'Audio' as const }));
}

export const pending = {
  resolvers: {
    Query: {
      libraryPendingItems(_, { paging, itemIds }, { world, userId }) {
        const all = listJobs(world, userId).filter(({ id }) => itemIds?.includes(id) ?? true);
        // A missing or unknown cursor gives -1 + 1 = 0 and so the first page. A cursor on the
        // third item, index 2, starts at index 3.
        const start = all.findIndex(({ id }) => id === paging.after) + 1;
        const items = all.slice(start, start + (paging.first ?? 30));
        const hasNextPage = start + items.length < all.length;
        return { items, pageInfo: { startCursor: items[0]?.id, endCursor: items.at(-1)?.id, hasNextPage } };
      },
    },
    Mutation: {
      discardLibraryPendingItems(_, { ids }, { world, userId }) {
        // No ids, or an empty list, means all of the user's own jobs; ids of other users' jobs
        // have no effect.
        discardJobs(world, (job) => job.ownerId === userId && (!ids?.length || ids.includes(job.id)));
        return true;
      },
    },
  },
  controls: {
    ...processingControls,
    pendingItems: (world, whose?: { userId?: string }) => listJobs(world, whose?.userId ?? Alex),
  },
  resume(world) {
    // The wait starts over in full. Steps without work are passed over by scheduleJob.
    for (const job of jobs(world).filter(isRunning)) scheduleJob(world, job);
  },
  forgetUser: (world, userId) => discardJobs(world, (job) => job.ownerId === userId),
} satisfies Feature;
