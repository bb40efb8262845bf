import { delayPromise } from '#/foundation/async';
import { getDownloadsFolder, uriInside } from '#/foundation/files';
import { MultitrackSampleRate } from '#/platform/audioContext';
import { files } from '#/platform/files';
import { mixdown, type MixedSound } from './mixdown';

/** Mixing a whole song takes seconds, in which the screen must go on answering. */
async function* unhurried<Piece>(pieces: Iterable<Piece>) {
  for (const piece of pieces) {
    yield piece;
    await delayPromise(0);
  }
}

/** Gives the address of the file, which the next export replaces and a sign-out deletes. */
export async function exportMix(sounds: MixedSound[]) {
  if (sounds.length === 0) throw new Error('There are no tracks to export');
  const folder = getDownloadsFolder();
  const uri = uriInside(folder, 'studio-mix.wav');
  await files.makeDirectory(folder);
  await files.write(uri, unhurried(mixdown(sounds, MultitrackSampleRate)));
  return uri;
}
