/*
 * Reads, saves and submits what can be edited of a release: the release itself as a draft, or the
 * revision of a live one. One id serves for both, and whichever it matches decides which
 * permission applies and which object is written. Saving checks all input first and then writes
 * onto that object. Submitting demands a complete edition before the review begins.
 */
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { ReleaseEdition, ReleaseEditionInput, ReleaseTrackInput } from '../../schema.generated';
import { MaxNameLength } from '../library/changes';
import { findItem, ownAudio } from '../library/shelf';
import { changeRelease, releasesOf } from './discography';
import { permissionsOf } from './permissions';
import { presentRelease } from './present';
import type { Edition, Track } from './release';
import { beginReview, isInReview } from './review';
import { itemsOfTracks, requireAddable, takenBy, toTrack } from './tracks';

function ownerOfEdition({ world, userId }: Asker, id: string) {
  const release = releasesOf(world, userId).find((each) => each.id === id || each.revision?.id === id);
  if (!release) throw problem('ReleaseNotFound');
  return release;
}

function ownEdition(asker: Asker, id: string) {
  const release = ownerOfEdition(asker, id);
  const isRevision = release.id !== id;
  // The release's own id asks for editing as a draft, its revision's id for editing as a revision.
  // Even where that is allowed, nothing can be edited during a review.
  const { isAllowed } = permissionsOf(release)[isRevision ? 'editAsRevision' : 'editAsDraft'];
  if (!isAllowed || isInReview(release)) throw problem('ReleaseNotEditable');
  const edition: Edition = isRevision ? release.revision! : release;
  return { release, edition, isRevision };
}

/**
 * A track that names a library item lacks audio once that item can't be found, whatever needsAudio
 * says. The flag counts only for tracks without an item.
 */
const lacksAudio = ({ world }: Asker, { needsAudio, libraryAssetId }: Track) =>
  libraryAssetId ? !findItem(world, libraryAssetId) : Boolean(needsAudio);

export function presentEdition(asker: Asker, id: string): ReleaseEdition {
  const { edition, isRevision } = ownEdition(asker, id);
  const tracks = edition.tracks.map((track) => ({ ...track, needsAudio: lacksAudio(asker, track) }));
  return { ...edition, isRevision, tracks, releaseTargetDate: edition.targetDate };
}

function arrangeTracks(asker: Asker, held: Track[], wanted: ReleaseTrackInput[]) {
  const entries = wanted.map(({ trackId, libraryAssetId }) => ({
    track: held.find((track) => track.trackId === trackId),
    item: libraryAssetId ? ownAudio(asker, libraryAssetId) : undefined,
  }));
  const picks = entries.flatMap(({ item }) => (item ? { item, source: item } : []));
  requireAddable(
    asker,
    picks,
    entries.flatMap(({ track, item }) => (track && !item ? track : [])),
  );
  // The wanted order becomes the new order, and held tracks that aren't named drop out. A known
  // track given new audio keeps its id and name, a new item becomes a new track, and an entry that
  // matches neither is left out.
  return entries.flatMap(({ track, item }) =>
    item ? { ...toTrack(item), ...(track && { trackId: track.trackId, name: track.name }) } : (track ?? []),
  );
}

function checkedDetails({ title, artist, hasCoverSong, coverSeed, releaseTargetDate }: ReleaseEditionInput) {
  if ([title, artist].some((name) => name && name.length > MaxNameLength)) throw problem('InvalidName');
  if (coverSeed && !/^[\w-]{1,80}$/.test(coverSeed)) throw problem('InvalidCover');
  if (releaseTargetDate && Number.isNaN(Date.parse(releaseTargetDate))) throw problem('InvalidDate');
  const details = Object.entries({ title: title?.trim(), artist: artist?.trim(), hasCoverSong, coverSeed });
  // A missing or null field leaves the old value, while an empty title replaces it. The date
  // differs: missing leaves it alone, but null or an empty text clears it.
  return {
    ...Object.fromEntries(details.filter(([, value]) => value !== undefined && value !== null)),
    ...(releaseTargetDate !== undefined && { targetDate: releaseTargetDate || undefined }),
  };
}

export function saveEdition(asker: Asker, id: string, input: ReleaseEditionInput) {
  const { release, edition, isRevision } = ownEdition(asker, id);
  if (isRevision && input.tracks) throw problem('ReleaseNotEditable');
  const tracks = input.tracks ? arrangeTracks(asker, edition.tracks, input.tracks) : edition.tracks;
  // Everything that can refuse the input has run before Object.assign writes, so a refused save
  // changes nothing.
  Object.assign(edition, checkedDetails(input), { tracks });
  // Empty changes only renew the release's lastUpdateTime. Saving a revision leaves that time
  // alone.
  if (!isRevision) changeRelease(release, {});
  return presentEdition(asker, id);
}

export function submitEdition(asker: Asker, id: string) {
  // A second press, after the first one's answer was lost.
  const submitted = ownerOfEdition(asker, id);
  // Has to come before ownEdition, which refuses a release in review and would turn the repeated
  // press into an error.
  if (isInReview(submitted)) return presentRelease(asker.world, submitted);

  const { release, edition, isRevision } = ownEdition(asker, id);
  const { title, artist, coverSeed, tracks } = edition;
  const hasSound = tracks.length > 0 && !tracks.some((track) => lacksAudio(asker, track));
  if (!title || !artist || !coverSeed || !hasSound) throw problem('ReleaseIncomplete');
  // Reuse of tracks is checked for the release itself only; a revision can't change its tracks, as
  // saveEdition refuses them.
  if (!isRevision && itemsOfTracks(asker.world, tracks).some(takenBy(asker)))
    throw problem('TrackReuseError');
  beginReview(asker.world, release);
  return presentRelease(asker.world, release);
}
