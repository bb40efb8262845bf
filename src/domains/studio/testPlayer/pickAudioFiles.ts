import { uriInside } from '#/foundation/files';
import { pickDocuments } from '#/platform/documentPicker';
import { files } from '#/platform/files';

const WavTypes = ['audio/vnd.wave', 'audio/wav', 'audio/wave', 'audio/x-wav'];

/** A picked document has no folder and no file name that the engine could use, so each is given both. */
export async function pickAudioFiles() {
  const picked = await pickDocuments(WavTypes);
  if (picked.length === 0) return undefined;
  if (!files.cacheDirectory) throw new Error('The cache directory is not available');
  const folder = uriInside(files.cacheDirectory, 'test-player');
  await files.delete(folder);
  await files.makeDirectory(folder);
  const copies = new Map(picked.map(({ name, uri }) => [uriInside(folder, name), uri]));
  for (const [copy, uri] of copies) await files.copyPicked(uri, copy);
  return [...copies.keys()];
}
