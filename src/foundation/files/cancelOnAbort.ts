/*
 * Collects the tasks of a transfer call and cancels them when its signal aborts; release detaches
 * the listener and cancels nothing.
 */
import { waitForPromises } from '#/foundation/async';
import { EventIds, type Logger } from '#/foundation/logging';
import type { TransferTask } from '#/platform/files/types';

const Words = {
  upload: { success: 'All upload requests cancelled', eventId: EventIds.LibraryUploadWarn },
  download: { success: 'All requests cancelled', eventId: EventIds.DownloadError },
};

type Cancellable = Pick<TransferTask, 'cancel'>;

/** Ties the tasks of one call to its signal, also those that come into being after the abort. */
export function cancelOnAbort(direction: keyof typeof Words, logger: Logger, signal?: AbortSignal) {
  const { success, eventId } = Words[direction];
  const tasks: Cancellable[] = [];

  function cancel(some: Cancellable[]) {
    logger.info(`Aborting ${direction}, cancelling all requests`);
    // Nobody waits for this, so a failed cancel is logged here and does not reach the transfer's
    // caller.
    waitForPromises(some.map((task) => task.cancel())).then(
      () => logger.info(success),
      (error: unknown) => logger.warn(`Unable to cancel ${direction}`, eventId, error),
    );
  }
  const cancelAll = () => cancel(tasks);
  signal?.addEventListener('abort', cancelAll);

  return {
    // The listener has already run by then, so a task added after the abort is cancelled at once
    // rather than stored.
    add: (task: Cancellable) => (signal?.aborted ? cancel([task]) : void tasks.push(task)),
    release: () => signal?.removeEventListener('abort', cancelAll),
  };
}
