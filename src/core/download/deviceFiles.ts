import { getDownloadsFolder, uriInside } from '#/foundation/files';
import { files } from '#/platform/files';

/** Throws when the id or the name would lead out of the item's folder. */
export function getFilePath({ itemId, fileName }: { itemId: string; fileName: string }) {
  const folderPath = uriInside(getDownloadsFolder(), itemId);
  return { folderPath, fullPath: uriInside(folderPath, fileName) };
}

/** No finished file is called so: their names lose every percent sign. */
export const UnfinishedName = '%unfinished';

/** The names of the item's whole files: it may have been renamed in between. */
export async function listDownloads(itemId: string) {
  const folder = uriInside(getDownloadsFolder(), itemId);
  const entries = (await files.exists(folder)) ? await files.list(folder) : [];
  return entries.map(({ name }) => name).filter((name) => name !== UnfinishedName);
}

export const checkIfFileAlreadyExist = (path: string) => files.exists(path);

export async function createPathIfNeeded(folderPath: string) {
  await files.makeDirectory(folderPath);
  return true;
}

export const getRemainingDiskFreeSpace = () => files.freeSpace();

type MediaStoreCopy = { fileName: string; filePath: string; mimeType?: string };

export const copyToAndroidMediaStore = ({ fileName, filePath, mimeType = 'audio/wav' }: MediaStoreCopy) =>
  files.copyToPublicDownloads({ uri: filePath, name: fileName, folder: 'TAVRO/LibraryItems', mimeType });
