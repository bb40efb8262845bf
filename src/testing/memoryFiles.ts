/*
 * Keeps a whole file system in one map from address to content, so that code which stores, uploads
 * and downloads files can run in memory. Most operations first await `disk.turn` with their name,
 * which lets a test hold one back while another overtakes it. Uploads and downloads share
 * `transfer`, which asks `disk.answer` for the outcome and then moves the body in two halves.
 * Tests arrange and inspect everything through `disk`, and call `resetDisk` to start again.
 */
import type {
  Files,
  PublicCopy,
  TransferResponse,
  TransferTask,
  UploadRequest,
} from '#/platform/files/types';

type Answer = Partial<TransferResponse> & { body?: string; isCut?: boolean; hasNoLength?: boolean };
type Upload = UploadRequest & { url: string; body: string };

const freshDisk = () => ({
  /** Address to content; a folder has none. */
  entries: new Map<string, string | null>(),
  freeSpace: Infinity,
  publicCopies: [] as (PublicCopy & { body: string })[],
  uploads: [] as Upload[],
  downloads: [] as string[],
  /** What the other side says. By default a file's content is its address. */
  answer: (url: string): Answer | Promise<Answer> => ({ body: url }),
  /** Awaited before every step, so that a test decides what overtakes what. */
  turn: (_step: string): Promise<void> => Promise.resolve(),
});

/** The state behind `memoryFiles`, for tests to arrange and to read. */
export const disk = freshDisk();
/**
 * Fills the same object anew, so modules that imported `disk` see the fresh state. A map or list
 * taken from it earlier is left behind.
 */
export const resetDisk = () => void Object.assign(disk, freshDisk());

const parentOf = (uri: string) => uri.slice(0, uri.lastIndexOf('/'));
/**
 * The slash keeps siblings apart: below `/a` lies `/a/x`, but not `/ab`.
 */
const below = (uri: string) => [...disk.entries.keys()].filter((entry) => entry.startsWith(`${uri}/`));

/** Every file below a folder, by its relative path. */
export const filesBelow = (uri: string) =>
  Object.fromEntries(
    below(uri).flatMap((entry) => {
      const content = disk.entries.get(entry);
      return typeof content === 'string' ? [[entry.slice(uri.length + 1), content]] : [];
    }),
  );

function read(uri: string) {
  const content = disk.entries.get(uri);
  // Covers both a missing entry (`undefined`) and a folder (`null`); an empty file passes.
  if (typeof content !== 'string') throw new Error(`No file at ${uri}`);
  return content;
}

const step =
  <Args extends unknown[], Result>(name: string, work: (...args: Args) => Result) =>
  async (...args: Args) => {
    // The work starts only once the turn is over, so it sees the disk as it is then, and an error
    // it throws becomes a rejection.
    await disk.turn(name);
    return work(...args);
  };

/** Moves a body in two halves, with a turn before each. */
function transfer(url: string, begin: (answer: Answer) => (share: number) => void): TransferTask {
  let isCancelled = false;
  return {
    async run() {
      if (isCancelled) return undefined;
      const answer = await disk.answer(url);
      const move = begin(answer);
      for (const share of [0.5, 1]) {
        await disk.turn(`transfer ${share}`);
        // Checked after the turn, because `cancel` may have been called during it. What the first
        // half wrote stays on the disk.
        if (isCancelled) return undefined;
        move(share);
        // Comes after the move, so a cut transfer has delivered exactly its first half when it
        // fails.
        if (answer.isCut) throw new TypeError('Network request failed');
      }
      return { status: answer.status ?? 200, mimeType: answer.mimeType };
    },
    cancel: async () => void (isCancelled = true),
  };
}

export const memoryFiles: Files = {
  documentDirectory: 'file:///documents/',
  cacheDirectory: 'file:///cache/',
  exists: step('exists', (uri) => disk.entries.has(uri)),
  delete: step('delete', (uri) => [uri, ...below(uri)].forEach((entry) => disk.entries.delete(entry))),
  makeDirectory: step('makeDirectory', (uri) => {
    for (let folder = uri; !folder.endsWith('/'); folder = parentOf(folder)) disk.entries.set(folder, null);
  }),
  list: step('list', (uri) =>
    below(uri)
      .filter((entry) => parentOf(entry) === uri)
      .map((entry) => {
        // A folder's `null` gives `undefined`, while an empty file gives 0 and so still counts as
        // a file.
        const size = disk.entries.get(entry)?.length;
        const name = decodeURIComponent(entry.slice(uri.length + 1));
        return { name, size, type: size === undefined ? 'Directory' : 'File' };
      }),
  ),
  rename: step('rename', (uri, newUri) => void disk.entries.set(newUri, read(uri)).delete(uri)),
  // Each piece is appended to what is read back, so a file deleted between two pieces makes the
  // write fail. Latin-1 maps one byte to one character, which keeps the length equal to the number
  // of bytes.
  async write(uri, pieces) {
    disk.entries.set(uri, '');
    for await (const piece of pieces)
      disk.entries.set(uri, read(uri) + Buffer.from(piece).toString('latin1'));
  },
  freeSpace: step('freeSpace', () => disk.freeSpace),
  copyPicked: step('copyPicked', (pickedUri, uri) => void disk.entries.set(uri, read(pickedUri))),
  toPlayableUri: async (uri) => uri,
  copyToPublicDownloads: step('copyToPublicDownloads', (copy) => {
    disk.publicCopies.push({ ...copy, body: read(copy.uri) });
  }),
  createUploadTask: (url, uri, request, onProgress) =>
    transfer(url, () => (share) => {
      const body = read(uri);
      onProgress(body.length * share, body.length);
      // Recorded with the second half only, so a cancelled or cut upload never appears in
      // `uploads`.
      if (share === 1) disk.uploads.push({ ...request, url, body });
    }),
  createDownloadTask: (url, uri, onProgress) =>
    transfer(url, ({ body = '', hasNoLength }) => {
      // The folder must have been made first; otherwise the download fails before it is recorded
      // or leaves an empty file.
      if (!disk.entries.has(parentOf(uri))) throw new Error(`No folder for ${uri}`);
      disk.downloads.push(url);
      disk.entries.set(uri, '');
      return (share) => {
        // `slice` drops the fraction: a body of 5 characters is written as 2, then as 5.
        const written = body.slice(0, body.length * share);
        // As on a real disk, writing to a file that was deleted meanwhile goes unnoticed.
        if (disk.entries.has(uri)) disk.entries.set(uri, written);
        onProgress(written.length, hasNoLength ? -1 : body.length);
      };
    }),
};
