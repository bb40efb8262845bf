import { seededRandom } from '#/testing/random';
import { connectToService } from '#/testing/renderWithService';
import { MyLibraryQuery } from './queries';
import { FirstPage, pagesOf } from './pages';

async function openLibrary(addedItems: number) {
  const { client, control } = connectToService();
  control.addItems({ count: addedItems });
  const list = { query: MyLibraryQuery, variables: { paging: FirstPage } };
  const refresh = () => client.query({ ...list, fetchPolicy: 'network-only' });
  await refresh();
  return {
    control,
    refresh,
    pages: pagesOf(client, { ...list, feedOf: ({ library }) => library }),
    shown: () => client.readQuery(list)?.library?.items ?? [],
    held: () =>
      control
        .libraryItems()
        .filter(({ parentId }) => !parentId)
        .sort((a, b) => b.creationTime.localeCompare(a.creationTime)),
  };
}

const idsOf = (items: readonly { id: string }[]) => items.map(({ id }) => id);

test('a page that a refresh has overtaken leaves no gap', async () => {
  const { control, pages, refresh, shown, held } = await openLibrary(60);
  await pages.fetchNext();
  control.fail({ name: 'myLibrary', delayMs: 100 });
  await Promise.all([pages.fetchNext(), refresh()]);
  expect(idsOf(shown())).toEqual(idsOf(held()).slice(0, 40));
});

test('more new items than fit a page all arrive, in order', async () => {
  const { control, pages, shown, held } = await openLibrary(0);
  control.addItems({ count: 45 });
  await Promise.all([pages.fetchNewer(), pages.fetchNewer()]);
  expect(idsOf(shown())).toEqual(idsOf(held()).slice(0, 65));
});

test('catching up brings new items and preview states, and keeps the pages already read', async () => {
  const { control, pages, shown } = await openLibrary(0);
  await pages.fetchNext();
  control.addItem({ name: 'New' });
  control.setPreviewState({ id: 'track-1', state: 'Completed' });
  await pages.catchUp();
  expect(shown()).toHaveLength(41);
  expect(shown()[0]?.name).toBe('New');
  expect(shown().find(({ id }) => id === 'track-1')?.previewState).toBe('Completed');
});

test.each([1, 2, 3, 4, 5])('no row is skipped or repeated, whatever overlaps (seed %i)', async (seed) => {
  const { pick } = seededRandom(seed);
  const { control, pages, refresh, shown, held } = await openLibrary(80);
  const steps = [
    pages.fetchNext,
    pages.fetchNext,
    pages.fetchNewer,
    pages.catchUp,
    refresh,
    () => control.addItems({ count: pick([1, 3, 25]) }),
    () => control.deleteItem({ id: pick(idsOf(held())) }),
    () => control.fail({ name: 'myLibrary', delayMs: pick([5, 20]) }),
  ];

  for (let round = 0; round < 10; round++) {
    await Promise.all(Array.from({ length: 4 }, async () => pick(steps)()));
    const existing = idsOf(held());
    // An item deleted elsewhere stays until a refresh.
    const rows = idsOf(shown()).filter((id) => existing.includes(id));
    expect(rows.length).toBeGreaterThan(FirstPage.first / 2);
    const start = existing.indexOf(rows[0]!);
    expect(rows).toEqual(existing.slice(start, start + rows.length));
  }

  await pages.catchUp();
  while ((await pages.fetchNext()).length > 0);
  const existing = idsOf(held());
  expect(idsOf(shown()).filter((id) => existing.includes(id))).toEqual(existing);
});
