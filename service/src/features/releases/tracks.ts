/*
 * Decides which library items can become tracks of a release. A chosen item is expanded into its
 * songs by picksOf, checked by requireAddable and turned into tracks by toTrack. A master and its
 * original count as one song within a release, while whether a track is taken elsewhere is judged
 * item by item.
 */
import { randomUUID } from 'node:crypto';
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { World } from '../../kit/world';
import { changeItem } from '../library/changes';
import { hasAudio, type Item } from '../library/items';
import { findItem, itemsOf, ownItem, withDescendants } from '../library/shelf';
import { releasesOf } from './discography';
import type { Release, Track } from './release';

const MaxTracks = 100;

/** A track on its way into a release, with the item that the user chose: itself, its folder or its album. */
export type Pick = { item: Item; source: Item };

const isSong = (item: Item) => hasAudio(item) && !item.stemType;
/**
 * An item with an originalId shares the key of that original, so the two compare as equal.
 */
const songOf = ({ id, originalId }: Item) => originalId ?? id;

/**
 * Tracks without an asset, or whose item is gone, are skipped. The result can be shorter than the
 * tracks, so positions don't correspond.
 */
export const itemsOfTracks = (world: World, tracks: Track[]) =>
  tracks.flatMap(({ libraryAssetId }) => findItem(world, libraryAssetId) ?? []);

/**
 * A folder or album yields the songs below it in album order. Items without an albumIndex count as
 * 0 and keep their order among themselves.
 */
export function picksOf(asker: Asker, id: string): Pick[] {
  const source = ownItem(asker, id);
  return withDescendants(asker.world, source)
    .filter(isSong)
    .sort((a, b) => (a.albumIndex ?? 0) - (b.albumIndex ?? 0))
    .map((item) => ({ item, source }));
}

export const toTrack = ({ id, name }: Item): Track => ({ trackId: randomUUID(), name, libraryAssetId: id });

/** Drafts don't hold on to their tracks: the first release that is submitted gets them. */
export function takenBy({ world, userId }: Asker) {
  // The releases are read once, and the returned check works on that snapshot. Ask for a new one
  // after a release has been submitted.
  const inReview = releasesOf(world, userId).filter(({ state }) => state === 'InProgress');
  const ids = new Set(inReview.flatMap(({ tracks }) => tracks.map(({ libraryAssetId }) => libraryAssetId)));
  return ({ id, isReleased }: Item) => Boolean(isReleased) || ids.has(id);
}

/**
 * Throws at the first problem and changes nothing itself. The size comes first: 99 held tracks and
 * 2 picks make 101 and are refused, while exactly 100 pass.
 */
export function requireAddable(asker: Asker, picks: Pick[], held: Track[] = []) {
  if (held.length + picks.length > MaxTracks)
    throw problem('MaxAllowedAssetsPerRelease', { maxAllowedAssetsPerRelease: MaxTracks });
  const heldSongs = new Set(itemsOfTracks(asker.world, held).map(songOf));
  const pickedSongs = new Set<string>();
  for (const { item, source } of picks) {
    const fields = { sourceType: source.type, sourceName: source.name, assetName: item.name };
    // Compared among the picks first, so a song picked twice is reported as a duplicate even if
    // the release already holds it.
    if (pickedSongs.has(songOf(item))) throw problem('DistributionDuplicateMasterOrOriginalAsset', fields);
    if (heldSongs.has(songOf(item))) throw problem('DistributionMasterOrOriginalAssetAlreadyAdded', fields);
    pickedSongs.add(songOf(item));
  }
  if (picks.map(({ item }) => item).some(takenBy(asker))) throw problem('TrackReuseError');
}

/**
 * Newest first, with the same taken check as requireAddable, so a song that is released or in
 * review isn't offered. What the draft at hand already holds is not considered here.
 */
export function releasableTracks(asker: Asker) {
  const isTaken = takenBy(asker);
  return itemsOf(asker.world, asker.userId)
    .filter((item) => isSong(item) && !isTaken(item))
    .sort((a, b) => b.creationTime.localeCompare(a.creationTime))
    .map(({ id, name, master }) => ({ libraryAssetId: id, name, isMaster: Boolean(master) }));
}

export function markInLibrary(world: World, { tracks }: Release, isReleased: boolean) {
  for (const item of itemsOfTracks(world, tracks)) changeItem(world, item, { isReleased });
}
