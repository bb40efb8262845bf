import type { ClipGroup } from '#/core/audioEngine';
import { waitForPromises } from '#/foundation/async';
import { readWholeBody } from '#/foundation/web/readWholeBody';
import type { PreviewMap, SoundKey } from './previewSounds';

/** A failure of the first request, which shows whether the preview can be reached at all. */
export class LinkCheckError extends Error {}

async function checkLink(uri: string, signal: AbortSignal) {
  const response = await fetch(uri, { signal }).catch((cause: unknown) => {
    throw new LinkCheckError('fetch failed', { cause });
  });
  // Only the status is kept of the answer: its address carries a signature.
  if (response.status !== 200)
    throw new LinkCheckError('broken preview link', { cause: { status: response.status } });
  return response;
}

/** Downloads the ten sounds side by side and decodes each as it arrives. The link check is the original's download. */
export async function loadPreviewSounds(
  clips: ClipGroup<SoundKey>,
  previews: PreviewMap,
  signal: AbortSignal,
) {
  const original = await checkLink(previews.Original.uri, signal);

  async function createSoundAsync(key: SoundKey, uri: string) {
    const response = key === 'Original' ? original : await fetch(uri, { signal });
    if (!response.ok) throw new Error(`The sample ${key} was answered with status ${response.status}`);
    await clips.add(key, await readWholeBody(response));
  }
  await waitForPromises(
    Object.entries(previews).map(([key, { uri }]) => createSoundAsync(key as SoundKey, uri)),
  );
  if (!clips.duration) throw new Error('Preview player is not initialized');
}
