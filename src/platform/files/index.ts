import { requireNativeModule } from 'expo';
import { File } from 'expo-file-system';
// The package's newer download task tells neither status nor type, and never ends when it is
// cancelled between two reads.
import * as Expo from 'expo-file-system/legacy';
import type { FileEntry, Files, TransferResponse, TransferTask } from './types';

type PublicDownloads = { save(uri: string, name: string, folder: string, mimeType: string): Promise<void> };
type NativeResponse = { status: number; headers: Record<string, string> };

function toResponse({ status, headers }: NativeResponse): TransferResponse {
  const type = Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1];
  return { status, mimeType: type?.split(';')[0]?.trim() || undefined };
}

/** The native side forgets a cancellation that comes before the start. */
function toTask(
  start: () => Promise<NativeResponse | null | undefined>,
  stop: () => Promise<void>,
): TransferTask {
  let isCancelled = false;
  return {
    async run() {
      const response = isCancelled ? undefined : await start();
      return response && !isCancelled ? toResponse(response) : undefined;
    },
    cancel() {
      isCancelled = true;
      return stop();
    },
  };
}

async function describe(folderUri: string, name: string): Promise<FileEntry> {
  const info = await Expo.getInfoAsync(`${folderUri.replace(/\/$/, '')}/${encodeURIComponent(name)}`);
  if (info.isDirectory) return { name, type: 'Directory' };
  return { name, type: 'File', size: info.exists ? info.size : undefined };
}

export const files: Files = {
  documentDirectory: Expo.documentDirectory,
  cacheDirectory: Expo.cacheDirectory,
  exists: async (uri) => (await Expo.getInfoAsync(uri)).exists,
  delete: (uri) => Expo.deleteAsync(uri, { idempotent: true }),
  makeDirectory: (uri) => Expo.makeDirectoryAsync(uri, { intermediates: true }),
  list: async (uri) => Promise.all((await Expo.readDirectoryAsync(uri)).map((name) => describe(uri, name))),
  rename: (from, to) => Expo.moveAsync({ from, to }),
  async write(uri, pieces) {
    const file = new File(uri);
    file.create({ overwrite: true });
    const handle = file.open();
    try {
      for await (const piece of pieces) handle.writeBytes(piece);
    } finally {
      handle.close();
    }
  },
  freeSpace: () => Expo.getFreeDiskStorageAsync(),
  // The former copy blocks the one thread on which `fetch` runs too.
  copyPicked: (from, to) => new File(from).copy(new File(to), { overwrite: true }),
  toPlayableUri: async (uri) => uri,
  copyToPublicDownloads: ({ uri, name, folder, mimeType }) =>
    requireNativeModule<PublicDownloads>('PublicDownloads').save(uri, name, folder, mimeType),

  createUploadTask(url, uri, { method, headers }, onProgress) {
    const options = { httpMethod: method, headers, uploadType: Expo.FileSystemUploadType.BINARY_CONTENT };
    const task = Expo.createUploadTask(url, uri, options, (report) =>
      onProgress(report.totalBytesSent, report.totalBytesExpectedToSend),
    );
    return toTask(
      () => task.uploadAsync(),
      () => task.cancelAsync(),
    );
  },

  createDownloadTask(url, uri, onProgress) {
    const task = Expo.createDownloadResumable(url, uri, {}, (report) =>
      onProgress(report.totalBytesWritten, report.totalBytesExpectedToWrite),
    );
    return toTask(
      () => task.downloadAsync(),
      () => task.cancelAsync(),
    );
  },
};
