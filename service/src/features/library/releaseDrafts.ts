/*
 * Collects the tracks for a release and keeps them as a draft in the world's state. Both checks
 * run before the draft is stored, so a refused request leaves nothing behind.
 */
import { randomUUID } from 'node:crypto';
import { problem } from '../../kit/problems';
import { defineState } from '../../kit/world';
import type { CreateReleaseDraftInput } from '../../schema.generated';
import { hasAudio } from './items';
import { ownItem, withDescendants, type Asker } from './shelf';

const MaxTracks = 100;

type ReleaseDraft = { releaseDraftId: string; ownerId: string; trackIds: string[] };

export const releaseDrafts = defineState('releaseDrafts', (): ReleaseDraft[] => []);

export function createReleaseDraft(asker: Asker, { assets }: CreateReleaseDraftInput) {
  // A container is replaced by the audio found at any depth below it. Assets that overlap, such as
  // an album and one of its tracks, count that track twice towards the limit.
  const tracks = assets
    .flatMap(({ libraryAssetId }) => withDescendants(asker.world, ownItem(asker, libraryAssetId)))
    .filter(hasAudio);
  if (tracks.length > MaxTracks)
    throw problem('MaxAllowedAssetsPerRelease', { maxAllowedAssetsPerRelease: MaxTracks });
  if (tracks.some(({ isReleased }) => isReleased)) throw problem('TrackReuseError');
  const draft = { releaseDraftId: randomUUID(), ownerId: asker.userId, trackIds: tracks.map(({ id }) => id) };
  releaseDrafts(asker.world).push(draft);
  return draft;
}
