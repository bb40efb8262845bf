import type { World } from '../../kit/world';
import type { PendingLibraryItem, PendingLibraryItemState } from '../../schema.generated';
import type { Item } from '../library/items';
import { findItem, ownAudio } from '../library/shelf';
import { createJob, type Job } from '../pending/jobs';

/** What is made of an item lands beside it, but never inside an album. */
export function folderBeside(world: World, item: Item) {
  const parent = findItem(world, item.parentId);
  return parent?.type === 'Album' ? parent.parentId : parent?.id;
}

export const createJobOn = (world: World, item: Item) =>
  createJob(world, {
    ownerId: item.ownerId,
    name: item.name,
    originalAssetId: item.id,
    folderId: folderBeside(world, item),
  });

/** It exists as long as the job runs: deleting an item discards the jobs on it first. */
export const sourceOf = (world: World, job: Job) =>
  ownAudio({ world, userId: job.ownerId }, job.originalAssetId);

export const presentJob = (job: Job, creationState: PendingLibraryItemState): PendingLibraryItem => ({
  ...job,
  pendingId: job.id,
  assetType: 'Audio',
  creationState,
});
