/*
 * Starts drafts in two ways: from items of the asker's library, or from the address of an album in
 * a store. Both end in addRelease and answer with the new draft's id.
 */
import { randomUUID } from 'node:crypto';
import type { Asker } from '../../kit/feature';
import { noise } from '../../kit/noise';
import { problem } from '../../kit/problems';
import type { CreateReleaseDraftInput } from '../../schema.generated';
import { addRelease } from './discography';
import { picksOf, requireAddable, toTrack } from './tracks';

export function createReleaseDraft(asker: Asker, { assets }: CreateReleaseDraftInput) {
  const picks = assets.flatMap(({ libraryAssetId }) => picksOf(asker, libraryAssetId));
  // Comes before addRelease, so a refusal leaves no draft behind.
  requireAddable(asker, picks);
  // Only a single asset can name the draft; with several, the title stays empty.
  const title = assets.length === 1 ? picks[0]?.source.name : undefined;
  const draft = addRelease(asker, { title: title ?? '', tracks: picks.map(({ item }) => toTrack(item)) });
  return { releaseDraftId: draft.id };
}

const AlbumAddress =
  /^https?:\/\/(?:open\.spotify\.com|(?:music|itunes)\.apple\.com\/[a-z]{2})\/album\/(?:(?<slug>[\w-]{1,200})\/)?(?<id>\w+)/;

const StoreTitles = ['Open Roads', 'Late Bloomer', 'Summer Static', 'Night Swimming'];

const toTitle = (slug: string) =>
  slug.replaceAll('-', ' ').replace(/\b\w/g, (letter) => letter.toUpperCase());

/** No store is asked: the title comes from the address where it has one, and the rest is made up from its id. */
export function importRelease(asker: Asker, url: string) {
  // An address that doesn't match has no groups, so id is undefined and the import is refused. The
  // slug may be missing on its own.
  const { slug, id } = AlbumAddress.exec(url)?.groups ?? {};
  if (!id) throw problem('InvalidDspReleaseUrl');
  const title = slug ? toTitle(slug) : StoreTitles[Math.floor(noise(id) * StoreTitles.length)]!;
  // needsAudio keeps submitEdition from accepting the draft until every track has been given a
  // library item.
  const tracks = [title, `${title} (Acoustic)`].map((name) => ({
    trackId: randomUUID(),
    name,
    needsAudio: true,
  }));
  // Cutting the id keeps the seed within the 80 characters that checkedDetails allows.
  return { draftId: addRelease(asker, { title, tracks, coverSeed: id.slice(0, 40) }).id };
}
