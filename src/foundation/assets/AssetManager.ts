/*
 * Keeps asset groups on disk, one folder per group id, with an index of them in memory and a dump
 * of that index in storage. A request waits for start-up, then joins the running download of its
 * group or starts one, which finds the group in the index or fetches it. Downloads, deletions,
 * purges and evictions take turns through the folder queues, so that no two of them work on one
 * folder at once. Start-up restores the dump and drops the groups whose files are missing.
 */
import { unlessAborted, waitForPromises } from '#/foundation/async';
import { assertSafeName, type MobileFileManager, type OnTransferProgress } from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { AppStorageKeyNames } from '#/foundation/storage';
import { withUserSignal } from '#/foundation/store';
import type { AssetGroup } from './Asset';
import { AssetGroupCacheMetadata } from './AssetGroupCacheMetadata';
import { AssetManagerError, AssetManagerErrorCode } from './AssetManagerError';
import { CacheIndex } from './CacheIndex';
import { FolderQueues } from './FolderQueues';
import { SharedDownload } from './SharedDownload';

/** Reports its own failures. Managers over different folders need storages that keep their dumps apart. */
export type DumpStorage = {
  getItem(key: string): Promise<string | null | undefined>;
  setItem(key: string, value: string): Promise<unknown>;
  removeItem(key: string): Promise<unknown>;
};

const DumpKey = AppStorageKeyNames.AssetManagerCacheDump;
/**
 * The log line and the error text both say "1 minute", so they have to change along with this.
 */
const InitTimeoutMs = 60_000;

/** Keeps groups of downloaded files within a size, dropping the least recently used first. */
export class AssetManager {
  static readonly DEFAULT_CACHE_SIZE_IN_BYTES = 5 * 1024 ** 3;

  private readonly logger = log.getInstance('AssetManager');
  private readonly queues = new FolderQueues();
  /**
   * By group id. Ended downloads stay here until the next one for the group replaces them or a
   * purge clears the map, so ask `canBeJoined` before using one.
   */
  private readonly downloads = new Map<string, SharedDownload>();
  private readonly index: CacheIndex;
  private readonly initialization: Promise<void>;

  constructor(
    private readonly fileManager: MobileFileManager,
    private readonly storage: DumpStorage,
    capacity = AssetManager.DEFAULT_CACHE_SIZE_IN_BYTES,
  ) {
    this.logger.info(`Creating new asset manager with size ${capacity}`);
    this.index = new CacheIndex(capacity, (id) => this.evict(id));
    // The failure is handled here, so waiting callers see a failed start as an empty cache and not
    // as an error.
    this.initialization = this.asyncInit().catch((error: unknown) => this.cleanupAfterFailedInit(error));
  }

  /** The addresses of the group's files in the order of its assets; none when the download was aborted. */
  downloadIfNeededAndGetLocalUris(
    group: AssetGroup,
    onProgress?: OnTransferProgress,
    ownSignal?: AbortSignal,
  ) {
    return withUserSignal(async (signal) => {
      await this.waitForInit();
      // The ids become folder and file names, so they are checked before any path is made from
      // them.
      for (const { id } of [group, ...group.assets]) assertSafeName(id);
      const running = this.downloads.get(group.id);
      // Nothing is awaited between the look-up and the registration in `startDownload`, so two
      // callers can't both start a download of one group.
      const download = running?.canBeJoined() ? running : this.startDownload(group);
      return this.fileManager.toAbsoluteUris(await download.join(onProgress, signal));
    }, ownSignal);
  }

  async isLocallyAvailable(group: AssetGroup) {
    await this.waitForInit();
    // Only looks, without making the group more recent. A group still being downloaded counts as
    // absent, since it enters the index after its files have arrived.
    return this.index.has(group.id);
  }

  async sizeOnDiskInBytes() {
    await this.waitForInit();
    // Adds up the sizes the sources stated before their download; nothing is measured on disk.
    return this.index.totalSize();
  }

  async delete(id: string) {
    await this.waitForInit();
    // Aborting comes before queueing, or the deletion would wait for the whole download to finish
    // first.
    this.downloads.get(id)?.abort();
    await this.queues.onFolder(id, async () => {
      if (!this.index.has(id)) {
        return this.logger.info(`Skipping deletion of asset group ${id} as it's not in cache`);
      }
      this.logger.info(`Deleting asset group ${id} from cache`);
      // The files go first: if that fails, the group stays in the index, still counts towards the
      // size and can be deleted again.
      await this.fileManager.delete([id]);
      this.index.remove(id);
      await this.updateCacheStorage();
    });
  }

  async purge() {
    await this.waitForInit();
    this.logger.info('Purging asset manager');
    this.downloads.forEach((download) => download.abort());
    this.downloads.clear();
    await this.queues.onAllFolders(async () => {
      await this.fileManager.delete(['.']);
      this.index.clear();
      await this.updateCacheStorage();
    });
  }

  /** The look-up takes its turn as well, or it could hand out files that are being deleted. */
  private startDownload(group: AssetGroup) {
    // `SharedDownload` calls this function in its constructor, so the place in the queue is taken
    // before anyone joins.
    const download = new SharedDownload((onProgress, signal) =>
      this.queues.onFolder(
        group.id,
        async () =>
          this.index.use(group.id)?.assetsRelativeUris ??
          this.downloadAndUpdateCache(group, onProgress, signal),
      ),
    );
    this.downloads.set(group.id, download);
    return download;
  }

  private async downloadAndUpdateCache(
    group: AssetGroup,
    onProgress: OnTransferProgress,
    signal: AbortSignal,
  ) {
    this.logger.info(`Downloading asset group ${group.id} as it's not in cache`);
    const resolving = waitForPromises(group.assets.map((asset) => asset.resolveUrl()));
    const sources = await unlessAborted(resolving, signal);
    // Aborted before anything was written, so there is nothing to clean up.
    if (!sources) return [];
    const size = sources.reduce((sum, source) => sum + source.sizeInBytes, 0);
    await this.requireRoomFor(size);

    const entry = new AssetGroupCacheMetadata(group, size);
    // Sources come back in the order of the assets, so the position pairs each address with its
    // path.
    const requests = sources.map(({ url, sizeInBytes }, position) => ({
      url,
      relativeUri: entry.assetsRelativeUris[position]!,
      estimatedSizeInBytes: sizeInBytes,
    }));
    try {
      await this.fileManager.download(requests, onProgress, signal);
    } catch (error) {
      // The index doesn't know the files that did arrive, so nothing would ever evict them.
      await Promise.allSettled([this.fileManager.delete([entry.relativeUri])]);
      throw error;
    }
    // The download can also return normally after an abort, and a group that may be incomplete
    // must not enter the index.
    if (signal.aborted) {
      await this.fileManager.delete([entry.relativeUri]);
      return [];
    }
    // May evict older groups at once, so the dump is written afterwards to leave them out.
    this.index.insert(entry);
    await this.updateCacheStorage();
    return entry.assetsRelativeUris;
  }

  /**
   * Room is needed for the new group on top of the old ones, because eviction follows the
   * download: with 4 GB cached of 5 and 2 GB to come, 2 GB must be free on disk. A group above the
   * capacity is refused, as inserting it would evict every group, itself included.
   */
  private async requireRoomFor(size: number) {
    const freeSpace = await this.fileManager.availableSizeInBytes();
    if (size > this.index.capacity) {
      throw new AssetManagerError(AssetManagerErrorCode.AssetGroupAboveMaxCacheEntrySize);
    }
    if (size > freeSpace) throw new AssetManagerError(AssetManagerErrorCode.NotEnoughSpaceOnDisk);
  }

  /**
   * The index calls this after dropping the entry and doesn't wait. The files go when the folder's
   * turn comes, and a failure is only logged.
   */
  private evict(id: string) {
    this.logger.info(`Evicting asset group ${id} from cache`);
    this.queues
      .onFolder(id, async () => {
        // A download that was waiting before us has brought the group back.
        if (!this.index.has(id)) await this.fileManager.delete([id]);
      })
      .catch((error: unknown) =>
        this.logError('Failed to delete asset group files upon cache eviction', error),
      );
  }

  private async updateCacheStorage() {
    await this.storage.setItem(DumpKey, this.index.dump());
  }

  private async asyncInit() {
    const dump = await this.storage.getItem(DumpKey);
    // Without a dump the index starts empty; a malformed one throws, which leads to
    // `cleanupAfterFailedInit`.
    if (dump) this.index.load(dump);
    await this.checkAndUpdateCacheIntegrity();
  }

  private async checkAndUpdateCacheIntegrity() {
    // A copy of the list, so entries can be removed during the loop. One missing file is enough to
    // drop the whole group.
    const entries = this.index.all();
    for (const { assetGroup, assetsRelativeUris } of entries) {
      if (!(await this.fileManager.allExists(assetsRelativeUris))) this.index.remove(assetGroup.id);
    }
    // The loop only removes, so an equal count means that nothing has changed.
    if (this.index.all().length === entries.length) return;
    await this.updateCacheStorage();
    this.logger.info('Cache was no longer valid. It has been updated, integrity check done');
  }

  private async cleanupAfterFailedInit(failure: unknown) {
    this.logError('Failed to properly initialize', failure);
    try {
      // The index is cleared first, so it is empty even when the storage or the file system fails
      // next.
      this.index.clear();
      await this.storage.removeItem(DumpKey);
      await this.fileManager.delete(['.']);
    } catch (error) {
      this.logError('Failed to cleanup after failed initialization', error);
    }
  }

  /**
   * Each call has its own minute. Start-up goes on after a timeout, so a later call can still
   * succeed.
   */
  private waitForInit() {
    return new Promise<void>((resolve, reject) => {
      const timer = setTimeout(() => {
        this.logError('Initialization timed out after 1 minute');
        reject(new AssetManagerError(AssetManagerErrorCode.InitializationFailedAfterTimeout));
      }, InitTimeoutMs);
      // Without clearing the timer, each call would log a timeout a minute later, even after a
      // good start.
      void this.initialization.then(resolve).finally(() => clearTimeout(timer));
    });
  }

  private logError(message: string, error?: unknown) {
    this.logger.error(message, EventIds.AssetManagerError, error);
  }
}
