export type FileEntry = { name: string; size?: number; type: 'File' | 'Directory' };

/** `expected` is 0 or negative when the other side names no size. */
export type OnBytesMoved = (moved: number, expected: number) => void;

export type TransferResponse = { status: number; mimeType?: string };

export type TransferTask = {
  /** Gives nothing when the task was cancelled, and fails when the connection does. */
  run(): Promise<TransferResponse | undefined>;
  /** Good at any moment, also before `run`. */
  cancel(): Promise<void>;
};

export type UploadRequest = { method: 'PUT'; headers: Record<string, string> };

export type PublicCopy = { uri: string; name: string; folder: string; mimeType: string };

/** Addresses are percent-encoded. No operation holds a file's content in memory. */
export type Files = {
  /** Both end with a slash. */
  documentDirectory: string | null;
  cacheDirectory: string | null;
  exists(uri: string): Promise<boolean>;
  /** With all it holds. What is missing counts as deleted. */
  delete(uri: string): Promise<void>;
  /** With every missing folder above it. */
  makeDirectory(uri: string): Promise<void>;
  list(uri: string): Promise<FileEntry[]>;
  /** Gives a file another name in its folder, in one step. */
  rename(uri: string, newUri: string): Promise<void>;
  /** Makes or replaces a file from pieces, of which only one is in memory at a time. */
  write(uri: string, pieces: AsyncIterable<Uint8Array<ArrayBuffer>>): Promise<void>;
  freeSpace(): Promise<number>;
  /** Makes a document from the picker readable at a private address. */
  copyPicked(pickedUri: string, uri: string): Promise<void>;
  /** An address of the file that a player or an audio decoder can open. */
  toPlayableUri(uri: string): Promise<string>;
  copyToPublicDownloads(copy: PublicCopy): Promise<void>;
  /** Sends the raw bytes with exactly the given headers. */
  createUploadTask(url: string, uri: string, request: UploadRequest, onProgress: OnBytesMoved): TransferTask;
  /** Whatever the answer, the file may hold some or all of its body afterwards. */
  createDownloadTask(url: string, uri: string, onProgress: OnBytesMoved): TransferTask;
};
