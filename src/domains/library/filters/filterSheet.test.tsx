import { fireEvent, screen } from '@testing-library/react-native';
import { FeatureFlagNames } from '#/identity';
import { renderWithService } from '#/testing/renderWithService';
import type { LibraryListContentType } from '../place/contentTypes';
import { LibraryFilterButton } from './LibraryFilterButton';
import { LibraryFiltersBottomSheet } from './LibraryFiltersBottomSheet';
import { librarySortAndFiltersStore } from './librarySortAndFiltersStore';

async function openSheet(contentType: LibraryListContentType, hasStudio = false) {
  await renderWithService(
    <>
      <LibraryFilterButton contentType={contentType} />
      <LibraryFiltersBottomSheet />
    </>,
    { enabledFlags: hasStudio ? [FeatureFlagNames.StudioAI] : [] },
  );
  fireEvent.press(screen.getByRole('button', { name: 'Sort and filter' }));
  await screen.findByText('Filter by type');
}

const press = (...texts: string[]) => texts.forEach((text) => fireEvent.press(screen.getByText(text)));

beforeEach(librarySortAndFiltersStore.reset);

test.each<[LibraryListContentType, boolean, string[]]>([
  ['Root', false, ['All files', 'Audio', 'Master', 'Album', 'Folder']],
  ['Folder', true, ['All files', 'Audio', 'Master', 'Folder', 'Studio AI']],
])('the filters of a %s list, with the studio %s', async (contentType, hasStudio, filters) => {
  await openSheet(contentType, hasStudio);
  expect(screen.getAllByRole('radio').slice(4)).toEqual(
    filters.map((name) => screen.getByRole('radio', { name })),
  );
});

test.each<[string[], object | null]>([
  [['Oldest'], { sort: 'CreatedAsc', filter: 'StudioAi' }],
  [['Audio', 'Master'], { sort: 'NameAsc', filter: 'Master' }],
  [['Reset'], null],
  [['Most recent', 'All files'], null],
])('over a stored filter that is no longer offered, applying %j stores %j', async (presses, folder) => {
  librarySortAndFiltersStore.setFolder({ sort: 'NameAsc', filter: 'StudioAi' });
  await openSheet('Folder');
  press(...presses);
  expect(librarySortAndFiltersStore.getState().folder?.sort).toBe('NameAsc');
  press('Apply');
  expect(librarySortAndFiltersStore.getState()).toMatchObject({ folder, rootLibrary: null });
  expect(!!screen.queryByTestId('filter-badge-id')).toBe(!!folder);
});
