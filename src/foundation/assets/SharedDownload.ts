import type { OnTransferProgress } from '#/foundation/files';

type Download = (onProgress: OnTransferProgress, signal: AbortSignal) => Promise<string[]>;

/** One download for all who want the same group. It is aborted when the last of them gives up. */
export class SharedDownload {
  private readonly controller = new AbortController();
  private readonly callers = new Set<{ onProgress?: OnTransferProgress }>();
  private readonly outcome: Promise<string[]>;
  private hasEnded = false;

  constructor(download: Download) {
    const tellAll: OnTransferProgress = (progress) =>
      this.callers.forEach((caller) => caller.onProgress?.(progress));
    this.outcome = download(tellAll, this.controller.signal).finally(() => (this.hasEnded = true));
  }

  canBeJoined() {
    return !this.hasEnded && !this.controller.signal.aborted;
  }

  abort() {
    this.controller.abort();
  }

  /** A caller who gives up gets an empty list: at once, or, as the last one, after the clean-up. */
  join(onProgress?: OnTransferProgress, signal?: AbortSignal) {
    const caller = { onProgress };
    this.callers.add(caller);
    return new Promise<string[]>((resolve, reject) => {
      const leave = () => {
        this.callers.delete(caller);
        if (this.callers.size > 0) resolve([]);
        else this.abort();
      };
      if (signal?.aborted) leave();
      else signal?.addEventListener('abort', leave);
      this.outcome.finally(() => signal?.removeEventListener('abort', leave)).then(resolve, reject);
    });
  }
}
