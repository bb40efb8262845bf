import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { SearchState } from '#/designsystem';
import { appEvents } from '#/foundation/events';
import { connectToService } from '#/testing/renderWithService';
import { LibraryInternalEvent } from '../../events';
import { librarySortAndFiltersStore } from '../../filters/librarySortAndFiltersStore';
import { LibraryFolderContextProvider } from '../../place/LibraryFolderContext';
import type { LibraryListData } from '../../cache/listData';
import { useFolderQuery } from './useFolderQuery';
import { useMyLibraryQuery } from './useMyLibraryQuery';

type UseList = () => { data: LibraryListData; searchData: SearchState };

const useTab = () => useMyLibraryQuery();
const useMiniTop = () => useMyLibraryQuery({ skipSortAndFilters: true });
const useFolder = () => useFolderQuery({ folderId: 'demos', skipSortAndFilters: false });
const useMiniFolder = () => useFolderQuery({ folderId: 'demos', skipSortAndFilters: true });

async function openList(useList: UseList, isPicker = false) {
  const { wrapper: Service, control } = connectToService();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Service>
      <LibraryFolderContextProvider isMoveToPickerLibraryFolder={isPicker}>
        {children}
      </LibraryFolderContextProvider>
    </Service>
  );
  const { result } = await renderHookAsync(useList, { wrapper });
  await waitFor(() => expect(result.current.data.libraryItems).toBeDefined());
  return {
    result,
    control,
    names: () => result.current.data.libraryItems?.map(({ name }) => name),
    sent: () => control.requests({}).map(({ variables }) => variables),
    type: (text: string) => act(async () => result.current.searchData.setSearchValue(text)),
  };
}

beforeEach(librarySortAndFiltersStore.reset);

test.each<[string, UseList, boolean, object]>([
  ['the tab', useTab, false, { sort: { sortBy: 'name', sortByDirection: 'descending' }, type: 'StudioAI' }],
  [
    'a folder',
    useFolder,
    false,
    { folderId: 'demos', sort: { sortBy: 'creationtime', sortByDirection: 'ascending' } },
  ],
  ['the mini library', useMiniTop, false, {}],
  ['a folder of the mini library', useMiniFolder, false, { folderId: 'demos' }],
  ['the move-to picker', useMiniTop, true, { hasDeepFilters: false }],
  ['a folder of the picker', useMiniFolder, true, { folderId: 'demos', hasDeepFilters: false }],
])('%s asks once, with the setting that applies to it', async (_, useList, isPicker, input) => {
  librarySortAndFiltersStore.setRootLibrary({ sort: 'NameDesc', filter: 'StudioAi' });
  librarySortAndFiltersStore.setFolder({ sort: 'CreatedAsc', filter: 'All' });
  const { sent, result } = await openList(useList, isPicker);
  expect(sent()).toEqual([
    { paging: { first: 20, after: '' }, hasCompactView: false, hasDeepFilters: true, ...input },
  ]);
  expect(result.current.data.hasFiltersActivated).toBe('type' in input);
});

test('a text erased and typed again at once is still searched for', async () => {
  const { type, names, result } = await openList(useTab);
  await type('voice');
  await waitFor(() => expect(names()).toEqual(['Voice']));
  await type('');
  expect(result.current.searchData.debouncedSearchValue).toBeUndefined();
  await type('voice');
  expect(names()).toHaveLength(20);
  await waitFor(() => expect(names()).toEqual(['Voice']));
});

test('a further page is asked for once, can be asked for again after a failure, and not beyond the end', async () => {
  const { result, control, names, sent } = await openList(useTab);
  const loadTwice = () => Promise.all([result.current.data.loadMore(), result.current.data.loadMore()]);
  control.fail({ name: 'myLibrary', network: true });
  await act(() => expect(loadTwice()).rejects.toThrow());
  expect(result.current.data).toMatchObject({ error: undefined, isLoadingMore: false });

  for (const length of [40, 46, 46]) {
    await act(loadTwice);
    await waitFor(() => expect(names()).toHaveLength(length));
  }
  expect(sent()).toHaveLength(4);
});

test('fetching newer items shows no spinner and does not hold up a further page', async () => {
  const { result, control, names, sent } = await openList(useFolder);
  control.addItems({ count: 30, folderId: 'demos' });
  await waitFor(() => expect(names()).toHaveLength(33));
  await act(result.current.data.refetch);
  await waitFor(() => expect(names()).toHaveLength(20));

  const asked = sent().length;
  control.fail({ name: 'getFolderContent', delayMs: 60_000 });
  appEvents.emit(LibraryInternalEvent.FetchMore);
  await waitFor(() => expect(sent()).toHaveLength(asked + 1));
  expect(result.current.data).toMatchObject({ isLoadingMore: false, isRefetchInProgress: false });
  await act(result.current.data.loadMore);
  await waitFor(() => expect(names()).toHaveLength(33));
});

test('a finished preview reaches the item in the list', async () => {
  const { result, control } = await openList(useTab);
  const track = () => result.current.data.libraryItems?.find(({ id }) => id === 'track-1');
  expect(track()?.previewState).not.toBe('Completed');
  control.setPreviewState({ id: 'track-1', state: 'Completed' });
  await waitFor(() => expect(track()?.previewState).toBe('Completed'));
});

describe('a new item shows within a second of its event', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  test.each<[string, UseList, string | undefined, number]>([
    ['in a folder', useFolder, 'demos', 0],
    ['at the top, after its wait', useTab, undefined, 2500],
  ])('%s', async (_, useList, folderId, waitMs) => {
    const { control, names } = await openList(useList);
    await pass(100);
    control.addItem({ name: 'New', folderId });
    if (waitMs) await pass(waitMs - 100);
    expect(names()).not.toContain('New');
    await pass(1000);
    expect(names()?.[0]).toBe('New');
  });
});
