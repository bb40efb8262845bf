/*
 * Turns a stored release into the item that the API returns. Addresses are built from the web
 * application's origin, while the shown state and the permissions are computed afresh on each
 * call. They depend on the clock, so a result that is kept can go out of date.
 */
import type { World } from '../../kit/world';
import type { ReleaseListItem } from '../../schema.generated';
import { permissionsOf } from './permissions';
import { isScheduled, uiStateOf, type Release } from './release';

export const coverUrlOf = (world: World, { coverSeed }: Release) =>
  coverSeed ? `${world.webappOrigin}/covers/${coverSeed}.svg` : undefined;

export const promoLinkOf = (world: World, { state, upc }: Release) =>
  state === 'Released' ? `${world.webappOrigin}/promo/${upc}` : undefined;

/**
 * The release date is left out while it lies ahead; releaseDateIsInTheFuture then tells that there
 * is one. Once it has passed, the date appears and the flag turns false.
 */
export function presentRelease(world: World, release: Release): ReleaseListItem {
  const { id, upc, title, creationTime, lastUpdateTime, hasCoverSong, revision } = release;
  const url = promoLinkOf(world, release);
  return {
    id,
    upc,
    title,
    creationTime,
    lastUpdateTime,
    hasCoverSong,
    releaseDate: isScheduled(release) ? undefined : release.releaseDate,
    releaseDateIsInTheFuture: isScheduled(release),
    releaseTargetDate: release.targetDate,
    releaseUIState: uiStateOf(release),
    coverUrls: { small: coverUrlOf(world, release) },
    numberOfTracks: release.tracks.length,
    primaryArtistsLabel: release.artist,
    promolink: url ? { releaseId: id, url } : undefined,
    permissions: permissionsOf(release),
    revision: revision && { id: revision.id, uiState: revision.uiState },
  };
}
