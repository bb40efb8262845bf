import { getDownloadsFolder, uriInside } from '#/foundation/files';
import { files } from '#/platform/files';

const folderOf = (itemId: string) => uriInside(getDownloadsFolder(), itemId);

/** Throws when the id or the name would lead out of the item's folder. */
export function getFilePath({ itemId, fileName }: { itemId: string; fileName: string }) {
  const folderPath = folderOf(itemId);
  return { folderPath, fullPath: uriInside(folderPath, fileName) };
}

export const checkIfFileAlreadyExist = (path: string) => files.exists(path);

/** Whether the item was downloaded before, under this name or a former one. */
export async function hasDownload(itemId: string) {
  const folderPath = folderOf(itemId);
  return (await files.exists(folderPath)) && (await files.list(folderPath)).length > 0;
}

export async function createPathIfNeeded(folderPath: string) {
  await files.makeDirectory(folderPath);
  return true;
}

export const getRemainingDiskFreeSpace = () => files.freeSpace();

type MediaStoreCopy = { fileName: string; filePath: string; mimeType?: string };

export const copyToAndroidMediaStore = ({ fileName, filePath, mimeType = 'audio/wav' }: MediaStoreCopy) =>
  files.copyToPublicDownloads({ uri: filePath, name: fileName, folder: 'TAVRO/LibraryItems', mimeType });
