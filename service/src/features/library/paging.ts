import { problem } from '../../kit/problems';
import type { CursorPageInput, LibrarySortInput } from '../../schema.generated';
import type { Item } from './items';

/** A place in the order rather than a row, so that a cursor outlives its item. */
type Place = [sortKey: string, id: string];

const DefaultPageSize = 20;
const MaxPageSize = 100;

export const NewestFirst: LibrarySortInput = { sortBy: 'creationtime', sortByDirection: 'descending' };
export const AlbumOrder: LibrarySortInput = { sortBy: 'albumindex', sortByDirection: 'ascending' };

const byCharacters = (a: string, b: string) => (a < b ? -1 : Number(a > b));
const asPeopleRead = new Intl.Collator('en', { numeric: true, sensitivity: 'base' }).compare;

const Orders = {
  creationtime: { keyOf: (item: Item) => item.creationTime, compare: byCharacters },
  name: { keyOf: (item: Item) => item.name, compare: asPeopleRead },
  albumindex: { keyOf: (item: Item) => String(item.albumIndex ?? 0), compare: asPeopleRead },
};

const cursorOf = ([sortKey, id]: Place) => Buffer.from(`${id} ${sortKey}`).toString('base64url');

function placeOf(cursor: string): Place {
  const [, id, sortKey] = /^(\S+) (.+)$/s.exec(Buffer.from(cursor, 'base64url').toString()) ?? [];
  if (!id || !sortKey) throw problem('InvalidCursor');
  return [sortKey, id];
}

/** `before` gives the items directly before the cursor, so that a list that grows upward has no gap. */
export function pageOf(items: Item[], { first, after, before }: CursorPageInput, sort: LibrarySortInput) {
  const { keyOf, compare } = Orders[sort.sortBy];
  const direction = sort.sortByDirection === 'ascending' ? 1 : -1;
  const order = (a: Place, b: Place) => direction * (compare(a[0], b[0]) || byCharacters(a[1], b[1]));
  const rows = items
    .map((item) => ({ item, place: [keyOf(item), item.id] as Place }))
    .sort((a, b) => order(a.place, b.place));

  const size = Math.min(Math.max(first ?? DefaultPageSize, 1), MaxPageSize);
  const cursor = before || after ? placeOf(before || after!) : undefined;
  const isPassed = (place: Place) =>
    cursor && (before ? order(place, cursor) < 0 : order(place, cursor) <= 0);
  const edge = rows.findLastIndex(({ place }) => isPassed(place)) + 1;
  const [start, end] = before ? [Math.max(0, edge - size), edge] : [edge, edge + size];
  const page = rows.slice(start, end);
  const cursors = page.map(({ place }) => cursorOf(place));
  return {
    items: page.map(({ item }) => item),
    pageInfo: {
      startCursor: cursors[0],
      // An empty further page keeps the reader's place.
      endCursor: cursors.at(-1) ?? (after || undefined),
      hasNextPage: end < rows.length,
      totalRecords: rows.length,
    },
  };
}
