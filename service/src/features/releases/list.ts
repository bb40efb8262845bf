/*
 * Answers a member's request for one page of their own releases. They are filtered by state, UPC
 * and title, sorted on one field and only then cut to the page. So the total counts the matches
 * across pages, while only the page's own releases are presented.
 */
import type { Asker } from '../../kit/feature';
import type { ReleaseListInput, ReleasesSortBy } from '../../schema.generated';
import { releasesOf } from './discography';
import { presentRelease } from './present';
import type { Release } from './release';

const SortFields = {
  Date: 'creationTime',
  Name: 'title',
  title: 'title',
  PrimaryArtist: 'artist',
  primaryartist: 'artist',
  ProductState: 'state',
  productstate: 'state',
} as const satisfies Record<ReleasesSortBy, keyof Release>;

/**
 * The filter treats a rejected release as a draft: asking for 'Draft' finds both, and asking for
 * 'Rejected' finds nothing.
 */
const globalStateOf = ({ state }: Release) => (state === 'Rejected' ? 'Draft' : state);

export function listReleases({ world, userId }: Asker, input: ReleaseListInput) {
  const { globalState, searchPattern, upcs, paging, sort } = input;
  const wanted = searchPattern?.trim().toLowerCase() ?? '';
  const field = SortFields[sort?.sortBy ?? 'Date'];
  const direction = sort?.sortByDirection === 'ascending' ? 1 : -1;
  const found = releasesOf(world, userId)
    .filter((release) => !globalState || globalStateOf(release) === globalState)
    .filter(({ upc, title }) => (!upcs || upcs.includes(upc)) && title.toLowerCase().includes(wanted))
    .sort((a, b) => direction * a[field].localeCompare(b[field]));
  // A negative offset would make slice count from the end, hence the floor of 0. Offset 20 with
  // limit 20 gives matches 21 to 40.
  const offset = Math.max(paging?.offset ?? 0, 0);
  return {
    items: found
      .slice(offset, offset + Math.max(paging?.limit ?? 20, 0))
      .map((release) => presentRelease(world, release)),
    pageInfo: { totalRecords: found.length },
  };
}
