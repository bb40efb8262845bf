import { files } from '#/platform/files';
import { uriInside } from './paths';

/** Holds the private copies of what the member has downloaded. Those in the public folder are theirs to keep. */
export function getDownloadsFolder() {
  if (!files.documentDirectory) throw new Error('The document directory is not available');
  return uriInside(files.documentDirectory, 'downloads');
}

export const deleteDownloads = () => files.delete(getDownloadsFolder());
