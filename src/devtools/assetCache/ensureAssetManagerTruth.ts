import { waitForPromises } from '#/foundation/async';
import { joinPath, type MobileFileManager } from '#/foundation/files';

type Disk = Pick<MobileFileManager, 'allExists' | 'listFiles'>;

const sum = (numbers: number[]) => numbers.reduce((total, each) => total + each, 0);

/** Fails with what the disk and the list disagree about. It sorts the list in place, as the folders are sorted. */
export async function ensureAssetManagerTruth(
  disk: Disk,
  list: { expectedRelativeUri: string }[],
  sizeOnDisk: number,
) {
  const hasFolder = await disk.allExists(['.']);
  if (!hasFolder && list.length === 0) return;
  list.sort((a, b) => a.expectedRelativeUri.localeCompare(b.expectedRelativeUri));

  const entries = hasFolder ? await disk.listFiles('.') : [];
  const paths = entries
    .filter(({ type }) => type === 'Directory')
    .map(({ name }) => joinPath('.', name))
    .sort((a, b) => a.localeCompare(b));
  if (paths.length !== list.length)
    throw new Error(
      `Mismatch between number of items: directories is ${paths.length}, assetsDump is ${list.length}`,
    );

  async function measure(path: string, place: number) {
    const expected = list[place]?.expectedRelativeUri;
    if (path !== expected) throw new Error(`Mismatch between uris: file is ${path}, asset is ${expected}`);
    return sum((await disk.listFiles(path)).map(({ size = 0 }) => size));
  }
  const total = sum(await waitForPromises(paths.map(measure)));
  if (total !== sizeOnDisk)
    throw new Error(`Mismatch between sizes: on disk is ${total}, expected is ${sizeOnDisk}`);
}
