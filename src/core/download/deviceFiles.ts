import { getDownloadsFolder, uriInside } from '#/foundation/files';
import { files } from '#/platform/files';
import { toFileName } from './getFileNameFromS3Url';

/** Throws when the id or the name would lead out of the item's folder. */
export function getFilePath({ itemId, fileName }: { itemId: string; fileName: string }) {
  const folderPath = uriInside(getDownloadsFolder(), itemId);
  return { folderPath, fullPath: uriInside(folderPath, fileName) };
}

/** No finished file is called so: their names lose every percent sign. */
export const UnfinishedName = '%unfinished';

/** The item's file, if it was downloaded before. One that can be renamed must still have its name of today. */
export async function findDownload(itemId: string, itemName?: string) {
  const folder = uriInside(getDownloadsFolder(), itemId);
  const names = (await files.exists(folder)) ? (await files.list(folder)).map(({ name }) => name) : [];
  const found = names.find(
    itemName === undefined
      ? (name) => name !== UnfinishedName
      : (name) => name.replace(/\.\w+$/, '') === toFileName(itemName),
  );
  return found && uriInside(folder, found);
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
