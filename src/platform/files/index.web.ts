import { failedWith, nameOf, openFile, openFolder, openParent, RootUri } from './privateStorage.web';
import { createDownload, createUpload } from './transfers.web';
import type { FileEntry, Files } from './types';

// What browsers have and TypeScript's library doesn't know yet.
type MovableFile = FileSystemFileHandle & {
  move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
};
type ListableFolder = FileSystemDirectoryHandle & { values(): AsyncIterable<FileSystemHandle> };

/** A picked file stays readable where it lies, so its "copy" is only a second name for it. */
const pickedFiles = new Map<string, File>();

export const rememberPickedFile = (uri: string, file: File) => void pickedFiles.set(uri, file);

/** The file itself, for what can read one. */
export const fileAt = async (uri: string) => pickedFiles.get(uri) ?? (await openFile(uri)).getFile();

async function describe(entry: FileSystemHandle): Promise<FileEntry> {
  if (!(entry instanceof FileSystemFileHandle)) return { name: entry.name, type: 'Directory' };
  return { name: entry.name, type: 'File', size: (await entry.getFile()).size };
}

export const files: Files = {
  documentDirectory: `${RootUri}documents/`,
  cacheDirectory: `${RootUri}cache/`,

  async exists(uri) {
    try {
      await fileAt(uri);
      return true;
    } catch (error) {
      if (failedWith(error, 'NotFoundError')) return false;
      // It is there, but a folder.
      if (failedWith(error, 'TypeMismatchError')) return true;
      throw error;
    }
  },

  async delete(uri) {
    if (pickedFiles.delete(uri)) return;
    try {
      await (await openParent(uri)).removeEntry(nameOf(uri), { recursive: true });
    } catch (error) {
      if (!failedWith(error, 'NotFoundError')) throw error;
    }
  },

  async makeDirectory(uri) {
    await openFolder(uri, { create: true });
  },

  async list(uri) {
    const entries: FileEntry[] = [];
    const folder = (await openFolder(uri)) as ListableFolder;
    for await (const entry of folder.values()) entries.push(await describe(entry));
    return entries;
  },

  rename: async (uri, newUri) =>
    ((await openFile(uri)) as MovableFile).move(await openParent(newUri), nameOf(newUri)),

  async write(uri, pieces) {
    const file = await (await openFile(uri, { create: true })).createWritable();
    try {
      for await (const piece of pieces) await file.write(piece);
    } finally {
      await file.close();
    }
  },

  async freeSpace() {
    const { quota = Infinity, usage = 0 } = await navigator.storage.estimate();
    return quota - usage;
  },

  copyPicked: async (pickedUri, uri) => rememberPickedFile(uri, await fileAt(pickedUri)),
  toPlayableUri: async (uri) => URL.createObjectURL(await fileAt(uri)),
  // A page has one way to hand over a file, the browser's download, and sharing the file takes it.
  copyToPublicDownloads: async () => {},
  createUploadTask: (url, uri, request, onProgress) =>
    createUpload(url, () => fileAt(uri), request, onProgress),
  createDownloadTask: createDownload,
};
