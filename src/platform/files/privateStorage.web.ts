import { openTabFolder } from './tabFolder.web';

// Addresses are "opfs:///documents/…" and "opfs:///cache/…", in the tab's part of the origin-private file system.
export const RootUri = 'opfs:///';

const namesOf = (uri: string) => uri.slice(RootUri.length).split('/').filter(Boolean).map(decodeURIComponent);

export const nameOf = (uri: string) => namesOf(uri).at(-1) ?? '';

async function walk(names: string[], options?: FileSystemGetDirectoryOptions) {
  let folder = await openTabFolder();
  for (const name of names) folder = await folder.getDirectoryHandle(name, options);
  return folder;
}

export const openFolder = (uri: string, options?: FileSystemGetDirectoryOptions) =>
  walk(namesOf(uri), options);

export const openParent = (uri: string) => walk(namesOf(uri).slice(0, -1));

export const openFile = async (uri: string, options?: FileSystemGetFileOptions) =>
  (await openParent(uri)).getFileHandle(nameOf(uri), options);

export const failedWith = (error: unknown, name: string) =>
  error instanceof DOMException && error.name === name;
