// Offsets shift whenever a release comes or goes, so an answer can't just be merged at its offset. A reload replaces
// the whole list, and a further page is only added if it still fits onto the list's end.
import type { ApolloClient } from '@apollo/client';
import { getReleasesRefreshCount } from '#/core/releaseDrafts';
import { DefaultPageSize, listVariables } from './queryInput';
import { MyReleasesQuery } from './releaseList.generated';

/** Each search text has a list of its own. */
export type ReleasePages = { client: ApolloClient; searchPattern: string | undefined };
type Rows = MyReleasesQuery['releaseList'];

let ownChangeCount = 0;

/** Call when a release has been changed from here: the answers that are under way may not know of it. */
export function outdateRunningLoads() {
  ownChangeCount++;
}

const getVersion = () => ownChangeCount + getReleasesRefreshCount();

export const readRows = ({ client, searchPattern }: ReleasePages) =>
  client.readQuery({ query: MyReleasesQuery, variables: listVariables(searchPattern) })?.releaseList;

function writeRows({ client, searchPattern }: ReleasePages, releaseList: Rows) {
  const variables = listVariables(searchPattern);
  client.writeQuery({ query: MyReleasesQuery, variables, data: { releaseList }, overwrite: true });
}

async function fetchRows({ client, searchPattern }: ReleasePages, offset: number, limit: number) {
  const { data } = await client.query({
    query: MyReleasesQuery,
    variables: listVariables(searchPattern, { limit, offset }),
    fetchPolicy: 'no-cache',
    // The client would also join a request from before the latest change.
    context: { queryDeduplication: false },
  });
  if (!data?.releaseList) throw new Error('No releases returned');
  return data.releaseList;
}

const reloadsOf = new WeakMap<ApolloClient, Map<string, Promise<void>>>();

/** Replaces the list by its first rows as they are now. Callers that ask for the same share one request. */
export function reloadRows(pages: ReleasePages, rowCount = 0): Promise<void> {
  const limit = Math.max(rowCount, DefaultPageSize);
  const version = getVersion();
  const key = JSON.stringify([pages.searchPattern, limit, version]);
  const reloads = reloadsOf.get(pages.client) ?? new Map<string, Promise<void>>();
  const reload =
    reloads.get(key) ??
    fetchRows(pages, 0, limit)
      .then((rows) => (version === getVersion() ? writeRows(pages, rows) : reloadRows(pages, limit)))
      .finally(() => reloads.delete(key));
  reloadsOf.set(pages.client, reloads.set(key, reload));
  return reload;
}

/** The count and the ids give away what another device has changed meanwhile. */
function continues(held: Rows, page: Rows) {
  const heldIds = new Set(held.items.map(({ id }) => id));
  return (
    held.pageInfo.totalRecords === page.pageInfo.totalRecords && !page.items.some(({ id }) => heldIds.has(id))
  );
}

export async function appendPage(pages: ReleasePages) {
  const held = readRows(pages);
  if (!held) return;
  const version = getVersion();
  const page = await fetchRows(pages, held.items.length, DefaultPageSize);
  const isUntouched = version === getVersion() && readRows(pages) === held;
  if (isUntouched && continues(held, page))
    writeRows(pages, { ...page, items: [...held.items, ...page.items] });
  else await reloadRows(pages, held.items.length + DefaultPageSize);
}
