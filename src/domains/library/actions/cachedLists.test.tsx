import { renderHookAsync, waitFor } from '@testing-library/react-native';
import { connectToService } from '#/testing/renderWithService';
import { updateLibraryItemAmountCacheUpdate } from '../cache';
import { FirstPage, pagesOf } from '../cache/pages';
import { GetFolderContentQuery, MyLibraryQuery } from '../cache/queries';
import { useDeleteAssets } from './delete/useDeleteAssets';
import { readItemCount } from './itemCount';
import { useMoveToFolder, useMoveToRootFolder } from './move/useMove';

const top = { query: MyLibraryQuery, variables: { paging: FirstPage } };
const inside = (folderId: string) => ({
  query: GetFolderContentQuery,
  variables: { folderId, paging: FirstPage },
});
const archive = { id: 'archive', name: 'Archive' };
const roughIdea = { id: 'rough-idea', type: 'Audio' } as const;
const idsOf = (items?: readonly { id: string }[]) => items?.map(({ id }) => id);

async function openLibrary() {
  const { client, wrapper, control } = connectToService();
  const useActions = () => ({ ...useMoveToFolder(), ...useMoveToRootFolder(), ...useDeleteAssets() });
  const { result } = await renderHookAsync(useActions, { wrapper });
  await Promise.all([client.query(top), client.query(inside('demos')), client.query(inside('archive'))]);
  return {
    ...result.current,
    client,
    control,
    countOf: (id: string) => readItemCount(client.cache, id),
    atTop: () => idsOf(client.readQuery(top)?.library?.items),
    inFolder: (id: string) => idsOf(client.readQuery(inside(id))?.folderContent?.items),
    held: (folderId?: string) =>
      idsOf(
        control
          .libraryItems()
          .filter(({ parentId }) => parentId === folderId)
          .sort((a, b) => b.creationTime.localeCompare(a.creationTime)),
      )!,
  };
}

test('a move between folders changes both counts and forgets the rows of the target only', async () => {
  const { doMoveToFolder, inFolder, countOf } = await openLibrary();
  await doMoveToFolder({ item: roughIdea, parentId: 'demos', currentFolderId: 'demos', folder: archive });
  expect(inFolder('demos')).toEqual(['released-song', 'lost-take']);
  expect(inFolder('archive')).toBeUndefined();
  expect([countOf('demos'), countOf('archive')]).toEqual([2, 1]);
});

test.each([
  ['the open folder', { id: 'demos', type: 'Folder' }],
  ['a track that plays while another folder is open', { id: 'track-1', type: 'Audio' }],
] as const)('%s leaves the top, and the open folder keeps its count', async (_, item) => {
  const { doMoveToFolder, control, atTop, countOf } = await openLibrary();
  control.changeItem({ id: 'archive', forbidsSubFolders: false });
  await doMoveToFolder({ item, parentId: undefined, currentFolderId: 'demos', folder: archive });
  expect(atTop()).not.toContain(item.id);
  expect(countOf('demos')).toBe(3);
});

test.each(['moveToFolder', 'deleteAssets'])(
  'a count that overtakes the answer of %s is not lowered again',
  async (name) => {
    const { doMoveToFolder, deleteAssets, client, control, countOf } = await openLibrary();
    const data = name === 'moveToFolder' ? { moveToFolder: null } : { deleteAssets: null };
    control.fail({ name, data, delayMs: 300 });
    const running =
      name === 'moveToFolder'
        ? doMoveToFolder({ item: roughIdea, parentId: 'demos', currentFolderId: 'demos', folder: archive })
        : deleteAssets({ assets: [{ assetId: roughIdea.id, type: 'Audio' }], route: { folderId: 'demos' } });
    client.cache.modify({ id: 'LibraryItem:demos', fields: { itemCount: () => 2 } });
    await running;
    expect(countOf('demos')).toBe(2);
  },
);

test.each([
  ['in the first page', 'morning', 1],
  ['in a later page', 'track-20', 2],
  ['in the last page that was read', 'track-39', 3],
])('an item moved to the top arrives %s, and no row that was read is lost', async (_, id, requests) => {
  const { doMoveToRootFolder, client, control, atTop, held } = await openLibrary();
  control.changeItem({ id, parentId: 'demos' });
  await client.query({ ...top, fetchPolicy: 'network-only' });
  const pages = pagesOf(client, { ...top, feedOf: ({ library }) => library });
  await pages.fetchNext();
  await pages.fetchNext();
  const mounted = client.watchQuery(top).subscribe(() => {});
  const before = control.requests({ name: 'myLibrary' }).length;

  await doMoveToRootFolder({ item: { id, type: 'Audio' }, parentId: 'demos', currentFolderId: 'demos' });
  await waitFor(() => expect(atTop()).toEqual(held()));
  expect(control.requests({ name: 'myLibrary' })).toHaveLength(before + requests);
  mounted.unsubscribe();
});

test('a mounted list of the target keeps its rows while the moved item is fetched', async () => {
  const { doMoveToFolder, client, inFolder, held } = await openLibrary();
  const sizes: (number | undefined)[] = [];
  const mounted = client
    .watchQuery(inside('demos'))
    .subscribe(({ data }) => sizes.push(data?.folderContent?.items?.length));

  await doMoveToFolder({
    item: { id: 'track-1', type: 'Audio' },
    parentId: undefined,
    currentFolderId: undefined,
    folder: { id: 'demos', name: 'Demos' },
  });
  await waitFor(() => expect(sizes).toContain(4));
  expect(inFolder('demos')).toEqual(held('demos'));
  expect([...new Set(sizes)]).toEqual([3, 4]);
  mounted.unsubscribe();
});

test('a late write to a deleted item leaves its list whole', async () => {
  const { deleteAssets, client, inFolder } = await openLibrary();
  await deleteAssets({ assets: [{ assetId: roughIdea.id, type: 'Audio' }], route: { folderId: 'demos' } });
  updateLibraryItemAmountCacheUpdate({ cache: client.cache, assetId: roughIdea.id, amount: 1 });
  expect(inFolder('demos')).toEqual(['released-song', 'lost-take']);
});
