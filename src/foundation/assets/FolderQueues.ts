/** Work on one group's folder takes turns; work on different folders runs side by side. */
export class FolderQueues {
  private readonly lastOfFolder = new Map<string, Promise<unknown>>();
  private lastOfAll: Promise<unknown> = Promise.resolve();

  onFolder<T>(id: string, work: () => Promise<T>) {
    const outcome = (this.lastOfFolder.get(id) ?? this.lastOfAll).then(work);
    this.lastOfFolder.set(id, Promise.allSettled([outcome]));
    return outcome;
  }

  /** Runs after everything asked for so far, and before everything asked for later. */
  onAllFolders<T>(work: () => Promise<T>) {
    const outcome = Promise.all([this.lastOfAll, ...this.lastOfFolder.values()]).then(work);
    this.lastOfFolder.clear();
    this.lastOfAll = Promise.allSettled([outcome]);
    return outcome;
  }
}
