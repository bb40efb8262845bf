/*
 * Builds the releases that a discography starts with, all owned by one account. Compact seeds give
 * title, state, age and number of tracks, and the rest is worked out from these and from noise
 * over the title or id. Ages are counted back from the moment of the call, so the releases keep
 * their distance from today. The position in the list also matters, since it numbers the UPCs and
 * cover seeds.
 */
import { noise } from '../../kit/noise';
import { DayMs } from '../../kit/time';
import { Alex } from '../identity/accounts';
import { editionOf, upcOf, type Release, type Revision } from './release';

/**
 * revisionState isn't a field of a release; toRelease takes it out and builds a revision from it.
 */
type Extras = Partial<Release> & { revisionState?: Revision['uiState'] };
type Seed = [title: string, state: Release['state'], daysOld: number, trackCount: number, extras?: Extras];

/**
 * A negative number gives a date to come, as for the release that is due in 24 days.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * DayMs).toISOString();

const ArtworkIssue = 'The artwork shows a web address, which the stores refuse.';

const SongNames = (
  'Slow Burn,Undertow,Glasshouse,Half Awake,Northbound,Borrowed Time,Static Bloom,Open Water,Afterglow,' +
  'Tin Roof,Second Wind,Porch Light,Long Division,Quiet Engine,Driftwood,Last Train Home,Silver Lining'
).split(',');

/** Newest first. */
const alexHolds = (): Seed[] => [
  ['Rough Draft', 'Draft', 1, 2],
  ['Paper Lanterns', 'InProgress', 3, 4],
  ['Winter Sun', 'Released', 6, 1, { releaseDate: daysAgo(-24), targetDate: daysAgo(-24) }],
  ['Scarborough Fair', 'InProgress', 9, 1, { hasCoverSong: true }],
  ['Fever Dream', 'Rejected', 14, 3, { issue: ArtworkIssue }],
  ['Golden Hour', 'Released', 50, 5, { popularity: 1900, coverSeed: 'golden-hour-2' }],
  ['Released Song', 'Released', 82, 1, { popularity: 420 }],
  ['Neon Rain', 'Released', 94, 4, { popularity: 860, revisionState: 'InReview' }],
  ['Harbour Lights', 'Paused', 107, 2],
  ['Wildflower', 'Released', 120, 1, { artist: 'Alex Rivers, Ann Sommer', revisionState: 'Rejected' }],
  ['City of Glass', 'Released', 410, 11, { popularity: 1250 }],
  ['Everything We Never Said on the Long Way Back from the Coast', 'Released', 425, 1, { popularity: 510 }],
  ['', 'Draft', 430, 0, { coverSeed: undefined }],
  ['Blue Hour', 'Released', 445, 6, { wasEdited: true, popularity: 330 }],
  ['Satellite Heart', 'Paused', 470, 1, { revisionState: 'InReview' }],
  ['Ghost Notes', 'Paused', 490, 3, { revisionState: 'Rejected' }],
  ['Basement Tapes, Vol. 2', 'TakenDown', 510, 8],
  ['Low Light', 'Released', 530, 1, { revisionState: 'Draft' }],
  ['Sunday Kitchen', 'Released', 550, 4, { artist: 'Alex Rivers, Ben Okafor' }],
  ...(
    'Velvet Static,Northern Line,Saltwater,Echo Park,Midnight Garden,Honey & Smoke,Polaroid,Field Recordings,' +
    'Tidal,Amber,Small Hours,Postcards,Live at the Boathouse,Kite Weather,Monochrome,Riverbed,Cold Brew,' +
    'Fire Escape,Lanterns (Acoustic),Overgrown,June,Paper Planes,Attic Sessions,Hometown,First Steps'
  )
    .split(',')
    .map((title, index): Seed => [title, 'Released', 580 + index * 41, [1, 1, 4, 1, 9, 2][index % 6]!]),
  ['Basement Tapes, Vol. 1', 'TakenDown', 1700, 7, { coverSeed: 'lost' }],
];

/**
 * The first track bears the release's title, and the others take consecutive song names from a
 * start that the id sets: noise of 0.3 makes track 2 number 31 % 17 = 14, Driftwood. Up to 17
 * names can follow without a repeat. Tracks without a library item carry no needsAudio either, so
 * they count as having sound.
 */
const tracksOf = (id: string, title: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({
    trackId: `${id}-${index + 1}`,
    name: index === 0 ? title : SongNames[(Math.floor(noise(id) * 100) + index) % SongNames.length]!,
    libraryAssetId: id === 'released-song' ? id : undefined,
  }));

function toRelease([title, state, daysOld, trackCount, extras = {}]: Seed, index: number): Release {
  const { revisionState, ...fields } = extras;
  // 'Lanterns (Acoustic)' becomes 'lanterns-acoustic', and an empty title 'untitled'. Titles must
  // differ enough to give different ids, because a lookup by id stops at the first match.
  const id = title.toLowerCase().replace(/\W+/g, '-').replace(/-$/, '') || 'untitled';
  // Only approved releases have a release date, four days after their creation, and an update
  // later than their creation: one made 50 days ago came out 46 days ago. The extras come last in
  // the record and win, even with undefined, which is how the untitled draft loses its cover.
  const wasApproved = ['Released', 'Paused', 'TakenDown'].includes(state);
  const release: Release = {
    id,
    ownerId: Alex,
    upc: upcOf(index + 1),
    state,
    title,
    artist: 'Alex Rivers',
    tracks: tracksOf(id, title, trackCount),
    hasCoverSong: false,
    coverSeed: `${id}-${index}`,
    creationTime: daysAgo(daysOld),
    lastUpdateTime: daysAgo(wasApproved ? daysOld / 3 : daysOld),
    releaseDate: wasApproved ? daysAgo(daysOld - 4) : undefined,
    popularity: Math.round(8 + noise(title) ** 2 * 240),
    ...fields,
  };
  if (!revisionState) return release;
  const issue = revisionState === 'Rejected' ? ArtworkIssue : undefined;
  // The revision is taken from the finished release, so it starts with any artist or cover that
  // the extras set.
  return {
    ...release,
    revision: { ...editionOf(release), id: `${id}-revision`, uiState: revisionState, issue },
  };
}

/**
 * The index counts from 0 and the UPC serials from 1, so the last serial equals the length of the
 * list. The discography continues from there.
 */
export const demonstrationReleases = () => alexHolds().map(toRelease);
