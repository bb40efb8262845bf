import { UploadFileState, type UploadEntry } from '#/core/upload';
import { LibraryPendingState as State, LibraryPendingStep as Step } from '#/identity/schema.generated';
import type { LibraryPendingItemFragment } from '../cache/pendingItems.generated';

export type PendingItem = LibraryPendingItemFragment;

/** As much of an item as it takes to cancel it. */
export type CancellableItem = Pick<
  PendingItem,
  'id' | 'name' | 'assetType' | 'processingState' | 'processingStep'
>;

type OwnUploads = ReadonlyMap<string, Pick<UploadEntry, 'state' | 'error'>>;

export const isRunning = (item: CancellableItem) => item.processingState === State.InProgress;
export const hasFailed = (item: CancellableItem) => item.processingState === State.Failed;
export const isRunningPreview = (item: PendingItem) =>
  isRunning(item) && item.processingStep === Step.Preview;
export const isRunningUpload = (item: PendingItem) => isRunning(item) && item.processingStep === Step.Upload;

/** The service only knows that it waits for a file. How that upload fares, the sending device alone can tell. */
function asSeenHere(item: PendingItem, uploads: OwnUploads): PendingItem[] {
  if (item.processingState === State.Completed || item.processingState === State.Canceled) return [];
  if (!isRunningUpload(item)) return [item];
  const { state, error = null } = uploads.get(item.id) ?? {};
  if (!state || state === UploadFileState.Canceled) return [];
  return [state === UploadFileState.Failed ? { ...item, processingState: State.Failed, error } : item];
}

export function mapRequiredPendingItemsData(items: readonly PendingItem[] | undefined, uploads: OwnUploads) {
  const pending = (items ?? []).flatMap((item) => asSeenHere(item, uploads));
  const shown = pending.filter((item) => isRunning(item) || hasFailed(item));
  return {
    /** The failed ones too. */
    itemsInProgress: shown,
    sumOfItemsInProgress: shown.length,
    hasPendingItems: pending.length > 0,
    hasItemsInProgress: shown.some(isRunning),
    hasItemsFailed: shown.some(hasFailed),
  };
}
