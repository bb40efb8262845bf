/*
 * Tests the asset cache on a disk held in memory: eviction, refused groups, recovery at a start,
 * shared downloads, purges and a reset of the user's stores. `disk` and `dump` are shared by the
 * tests and renewed before each one. `start` builds a manager over them, so a second `start` acts
 * as a restart that finds the earlier files and index. Through `disk.turn` a test holds or reacts
 * to single disk steps, and `disk.answer` sets what a download receives.
 */
import { MobileFileManager } from '#/foundation/files';
import { resetUserStores } from '#/foundation/store';
import { disk, filesBelow, resetDisk } from '#/testing/memoryFiles';
import { seededRandom } from '#/testing/random';
import { Asset, type AssetGroup, AssetManager, AssetManagerErrorCode, AssetResolveResult } from '.';

// Jest moves this call above the imports, so the factory builds all it needs itself.
jest.mock('#/foundation/logging', () => {
  const log = { debug() {}, info() {}, warn() {}, error() {}, getInstance: () => log };
  return { log, EventIds: {} };
});

const Base = 'file:///documents/cache';
/**
 * Ten bytes for each file, so the default capacity of 20 holds two groups of one stem.
 */
const Content = '0123456789';

class Stem extends Asset {
  /**
   * The signature lets the first test check that the stored index doesn't contain the address.
   */
  url = `https://storage/${this.id}?signature=secret`;

  override async resolveUrl() {
    return new AssetResolveResult({ url: this.url, sizeInBytes: Content.length });
  }
}

const group = (id: string, ...stems: string[]): AssetGroup => ({
  id,
  assets: stems.map((stem) => new Stem(stem)),
});
const [A, B, C] = [group('A', 'a'), group('B', 'b'), group('C', 'c')];

let dump: string | null;
const storage = {
  getItem: async () => dump,
  setItem: async (_key: string, text: string) => (dump = text),
  removeItem: async () => (dump = null),
};
const start = (capacity = 20) => new AssetManager(new MobileFileManager('cache'), storage, capacity);
/**
 * `setImmediate` fires after the pending promise callbacks, so chains run on until they wait for
 * something else.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));
const stored = () => Object.keys(filesBelow(Base)).sort();

async function fill(manager: AssetManager, ...groups: AssetGroup[]) {
  for (const each of groups) await manager.downloadIfNeededAndGetLocalUris(each);
  await settle();
}

function beginAnew() {
  resetDisk();
  disk.answer = () => ({ body: Content });
  dump = null;
}
beforeEach(beginAnew);

test('the least recently used group makes room, also after a restart', async () => {
  // The second use of A is served from the cache, hence three downloads, and it leaves B as the
  // least recently used.
  await fill(start(30), A, B, A, C);
  expect(disk.downloads).toHaveLength(3);
  expect(dump).not.toContain('secret');

  const restarted = start(20);
  // A group without files takes no space. After this call the 30 stored bytes are down to the new
  // capacity of 20, at the cost of B.
  await fill(restarted, group('empty'));
  expect(stored()).toEqual(['A/a', 'C/c']);
  await fill(restarted, B);
  expect(stored()).toEqual(['B/b', 'C/c']);
  // A stored group is found by its id alone: the request names the asset 'other' but gets the
  // stored file 'c'.
  expect(await restarted.downloadIfNeededAndGetLocalUris(group('C', 'other'))).toEqual([`${Base}/C/c`]);
});

// The first row has no free space either, yet reports the capacity, so that is checked first. Both
// checks precede any download.
test.each([
  [19, 0, AssetManagerErrorCode.AssetGroupAboveMaxCacheEntrySize],
  [20, 19, AssetManagerErrorCode.NotEnoughSpaceOnDisk],
])('20 bytes fit no cache of %d with %d free', async (capacity, freeSpace, code) => {
  disk.freeSpace = freeSpace;
  await expect(fill(start(capacity), group('A', 'a', 'b'))).rejects.toMatchObject({ code });
  expect(disk.downloads).toEqual([]);
});

// These names would point outside the cache folder or at the folder itself; the refusal comes
// before anything is written.
test.each([group('..', 'a'), group('A', '../../a'), group('', 'a')])(
  'refuses the names of %j',
  async (bad) => {
    await expect(fill(start(), bad)).rejects.toThrow('can not name');
    expect(disk.entries.size).toBe(0);
  },
);

// Each row gives the damage, the files left and the size counted. An entry with a bad name leaves
// the index, but its files stay, so 10 bytes are counted beside two files. An unreadable index
// empties the cache.
test.each<[string, () => unknown, string[], number]>([
  ['a missing file', () => disk.entries.delete(`${Base}/A/a`), ['B/b'], 10],
  ['a name that leads out', () => (dump = dump!.replace('"id":"A"', '"id":".."')), ['A/a', 'B/b'], 10],
  ['no JSON', () => (dump = '{'), [], 0],
  ['no list of entries', () => (dump = '[1]'), [], 0],
])('a start after %s keeps only what is sound', async (_, damage, files, size) => {
  await fill(start(), A, B);
  damage();
  expect(await start().sizeOnDiskInBytes()).toBe(size);
  expect(stored()).toEqual(files);
});

test('a call waits a minute for the start, and later calls still succeed', async () => {
  jest.useFakeTimers();
  const slow = {
    ...storage,
    // The index arrives after 70 seconds, past the minute that a call waits, so the early purge
    // fails while the start itself still completes.
    getItem: () => new Promise<null>((resolve) => setTimeout(resolve, 70_000, null)),
  };
  const manager = new AssetManager(new MobileFileManager('cache'), slow);
  // The `catch` is attached at once, because the rejection comes while the timers are being
  // advanced, before `early` is awaited.
  const early = manager.purge().catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(70_000);
  jest.useRealTimers();
  expect(await early).toMatchObject({ code: AssetManagerErrorCode.InitializationFailedAfterTimeout });
  expect(await manager.isLocallyAvailable(A)).toBe(false);
});

test('callers share one download, which goes on while one of them wants it', async () => {
  const manager = start();
  const leaver = new AbortController();
  const onProgress = jest.fn();
  disk.turn = async (step) => {
    if (step === 'transfer 1') leaver.abort();
  };
  const outcomes = await Promise.all([
    manager.downloadIfNeededAndGetLocalUris(A, undefined, leaver.signal),
    manager.downloadIfNeededAndGetLocalUris(A, onProgress),
  ]);
  // The caller that aborted gets an empty list, not an error; the other one gets its file from the
  // same download.
  expect(outcomes).toEqual([[], [`${Base}/A/a`]]);
  expect(disk.downloads).toHaveLength(1);
  expect(onProgress.mock.lastCall[0].progress).toBe(1);
});

test('a purge ends a running download and leaves nothing of it', async () => {
  const manager = start();
  let purge: Promise<void> | undefined;
  disk.turn = async (step) => {
    // The purge starts halfway through the transfer, and `settle` lets it act before the transfer
    // goes on.
    if (step === 'transfer 0.5') purge = manager.purge();
    await settle();
  };
  expect(await manager.downloadIfNeededAndGetLocalUris(A)).toEqual([]);
  await purge;
  expect([disk.entries.has(Base), dump]).toEqual([false, '[]']);
});

describe('in any order of download, abort, failure, delete and purge', () => {
  // Together the groups need 40 bytes and the manager holds 30, so downloads also force evictions.
  const Groups = [A, B, group('C', 'c1', 'c2')];
  const isWhole = ({ id, assets }: AssetGroup) =>
    assets.every((asset) => disk.entries.get(`${Base}/${id}/${asset.id}`) === Content);

  /** Gives what went wrong. Chance decides which waiting step of the disk comes next. */
  async function runSequence(seed: number) {
    // Every choice comes from the seed, so a failing sequence can be repeated from the number in
    // the assertion.
    const random = seededRandom(seed);
    const waiting: (() => void)[] = [];
    const aborters: AbortController[] = [];
    const faults: string[] = [];
    let open = 0;
    let removals = 0;
    // Each disk step parks its `resolve` here and stays blocked until `advance` picks it, which
    // mixes the steps of concurrent calls.
    disk.turn = () => new Promise((resolve) => waiting.push(resolve));
    disk.answer = () => (random.below(8) ? { body: Content } : { status: 403, body: 'denied' });
    const manager = start(30);

    async function download(wanted: AssetGroup) {
      const aborter = new AbortController();
      const removalsBefore = removals;
      aborters.push(aborter);
      const uris = await manager.downloadIfNeededAndGetLocalUris(wanted, undefined, aborter.signal);
      if (uris.length > 0 && !isWhole(wanted)) faults.push(`handed out broken ${wanted.id}`);
      // An empty list is legitimate only after the caller's own abort or after some delete or
      // purge begun since the call.
      const wasStopped = aborter.signal.aborted || removals > removalsBefore;
      if (uris.length === 0 && !wasStopped) faults.push(`another caller ended ${wanted.id}`);
    }
    function call(action: () => Promise<void>) {
      open++;
      // A refused download may fail with one of these messages; any other message counts as a
      // fault.
      action()
        .catch(
          ({ message }: Error) => /downloading file|promises failed/.test(message) || faults.push(message),
        )
        .finally(() => open--);
    }
    // Counts the removal before starting it, so a download that it ends already sees the higher
    // number.
    const remove = (action: () => Promise<void>) => [removals++, call(action)];
    const advance = () => waiting.splice(random.below(waiting.length), 1)[0]?.();

    for (let move = 0; move < 120; move++) {
      // Of 100 rolls, 16 start a download, 8 abort one of the last three, 3 delete, 1 purges and
      // 72 release a disk step.
      const roll = random.below(100);
      if (roll < 16) call(() => download(random.pick(Groups)));
      else if (roll < 24) aborters.at(-1 - random.below(3))?.abort();
      else if (roll < 27) remove(() => manager.delete(random.pick(Groups).id));
      else if (roll < 28) remove(() => manager.purge());
      else advance();
      await settle();
    }
    // Releasing one step can queue the next, so this settles after each until nothing waits; a
    // call still open then would never end.
    for (; waiting.length > 0; await settle()) advance();

    if (open > 0) faults.push('a call never ended');
    if ((await manager.sizeOnDiskInBytes()) > 30) faults.push('over capacity');
    for (const each of Groups) {
      // Memory, disk and the stored index must agree on each group: listed, whole and present in
      // the dump, or none of these.
      const isListed = await manager.isLocallyAvailable(each);
      if (isListed !== isWhole(each)) faults.push(`index and disk differ on ${each.id}`);
      if (isListed !== !!dump?.includes(`"id":"${each.id}"`)) faults.push(`stale dump of ${each.id}`);
    }
    return faults;
  }

  test('no call harms the files of another', async () => {
    for (let seed = 1; seed <= 300; seed++) {
      beginAnew();
      expect({ seed, faults: await runSequence(seed) }).toEqual({ seed, faults: [] });
    }
  });
});

test.each(['its address', 'its bytes'])(
  'a group that waits for %s ends with its user and does not hold up the purge',
  async (awaited) => {
    const manager = start();
    const stem = new Stem('a');
    // This address never arrives, so only the reset of the stores can end the download.
    if (awaited === 'its address') stem.resolveUrl = () => new Promise(() => resetUserStores());
    else disk.turn = async (step) => (step === 'transfer 1' ? resetUserStores() : undefined);

    expect(await manager.downloadIfNeededAndGetLocalUris({ id: 'A', assets: [stem] })).toEqual([]);
    expect([stored(), await manager.isLocallyAvailable(A)]).toEqual([[], false]);
    // Would not return if the abandoned download still held up the manager.
    await manager.purge();
  },
);
