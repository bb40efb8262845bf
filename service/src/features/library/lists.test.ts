import { seededRandom } from '../../../../src/testing/random';
import type { LibrarySortInput, QueryLibraryArgs } from '../../schema.generated';
import { sceneForEachTest } from '../../testing/member';

const scene = sceneForEachTest();

const List = `query ($paging: CursorPageInput!, $type: FilterAssetType, $searchPattern: String, $sort: LibrarySortInput, $hasDeepFilters: Boolean) {
  library(paging: $paging, type: $type, searchPattern: $searchPattern, sort: $sort, hasDeepFilters: $hasDeepFilters) {
    items { id name } pageInfo { startCursor endCursor hasNextPage } } }`;

const list = async (asked: Partial<QueryLibraryArgs>) =>
  (await scene.alex.ask(List, { paging: { first: 7, after: '' }, ...asked })).library;

const namesOf = ({ items }: { items: { name: string }[] }) => items.map(({ name }) => name).join(', ');

test.each<[Partial<QueryLibraryArgs>, string]>([
  [{}, 'Demos, Archive, First Light, Morning, Morning Master, Voice, Night Drive'],
  [{ type: 'Folder' }, 'Demos, Archive'],
  [{ type: 'Master' }, 'Morning Master'],
  [{ searchPattern: ' mÓRN' }, 'Morning, Morning Master'],
  [{ searchPattern: '.*' }, ''],
  [{ searchPattern: 'rough', hasDeepFilters: true }, 'Rough Idea'],
  [{ searchPattern: 'rough', hasDeepFilters: false }, ''],
  [{ sort: { sortBy: 'name', sortByDirection: 'descending' }, paging: { first: 2 } }, 'Voice, Track 39'],
  [{ sort: { sortBy: 'creationtime', sortByDirection: 'ascending' }, paging: { first: 1 } }, 'Track 39'],
])('the library asked for %j lists "%s"', async (asked, names) => {
  expect(namesOf(await list(asked))).toBe(names);
});

test('a folder lists and searches only its own content, and an album keeps its order', async () => {
  const { folderContent, folderInfo, albumContent } = await scene.alex.ask(`{
    folderContent(folderId: "demos", paging: {}, searchPattern: "a", hasDeepFilters: true) { items { name audioStream { urlMp3 } } }
    folderInfo(folderId: "demos") { canHaveSubFolders libraryItem { itemCount } }
    albumContent(albumId: "first-light", paging: {}) { items { name } } }`);
  expect(namesOf(folderContent)).toBe('Released Song, Rough Idea, Lost Take');
  expect(folderContent.items.map(({ audioStream }) => Boolean(audioStream))).toEqual([true, true, false]);
  expect(folderInfo).toEqual({ canHaveSubFolders: true, libraryItem: { itemCount: 3 } });
  expect(namesOf(albumContent)).toBe('Sunrise, Daybreak');
});

test.each<LibrarySortInput>([
  { sortBy: 'creationtime', sortByDirection: 'descending' },
  { sortBy: 'creationtime', sortByDirection: 'ascending' },
  { sortBy: 'name', sortByDirection: 'ascending' },
  { sortBy: 'name', sortByDirection: 'descending' },
])('paging by %j neither skips nor repeats while items come and go', async (sort) => {
  const { pick } = seededRandom(7);
  const { control } = scene;
  control.addItems({ count: 40 });
  const topIds = () => control.libraryItems().flatMap(({ id, parentId }) => (parentId ? [] : id));
  const atFirst = topIds();

  const seen: string[] = [];
  for (let after: string | null | undefined = '', hasMore = true; hasMore;) {
    const { items, pageInfo } = await list({ sort, paging: { first: 7, after } });
    seen.push(...items.map(({ id }) => id));
    ({ endCursor: after, hasNextPage: hasMore } = pageInfo);
    // The very item under the cursor goes too.
    for (const id of new Set([seen.at(-1)!, pick(topIds())])) control.deleteItem({ id });
    for (const name of [pick(['Track 20', 'track 20', '歌']), 'Item 0007']) control.addItem({ name });
  }

  expect(new Set(seen).size).toBe(seen.length);
  expect(seen).toEqual(expect.arrayContaining(topIds().filter((id) => atFirst.includes(id))));
});

test('newer items come directly before the cursor, also when its item is gone', async () => {
  const { startCursor } = (await list({})).pageInfo;
  scene.control.addItems({ count: 3 });
  scene.control.deleteItem({ id: 'demos' });
  const nearest = await list({ paging: { first: 2, before: startCursor } });
  const newest = await list({ paging: { first: 2, before: nearest.pageInfo.startCursor } });
  expect([namesOf(newest), namesOf(nearest)]).toEqual(['Item 0001', 'Item 0002, Item 0003']);
});
