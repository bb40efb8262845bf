import { useEffect } from 'react';
import { action, OpenButton, SheetHostDecorator, type Meta, type StoryObj } from '#/devtools/storyKit';
import { LibraryFiltersBottomSheet } from './LibraryFiltersBottomSheet';
import {
  closeLibraryFiltersBottomSheet,
  openLibraryFiltersBottomSheet,
  type LibraryFiltersBottomSheetData,
} from './libraryFiltersBottomSheetStore';

type Args = Pick<LibraryFiltersBottomSheetData, 'visibleSorts' | 'visibleFilters'>;

function LibraryFiltersBottomSheetStory(offers: Args) {
  useEffect(() => closeLibraryFiltersBottomSheet, []);
  const open = () => openLibraryFiltersBottomSheet({ ...offers, handleOnApplyFilter: action('On press') });
  return (
    <>
      <OpenButton onPress={open} />
      <LibraryFiltersBottomSheet />
    </>
  );
}

export default {
  title: 'Domains/Library/Components/FiltersBottomSheet',
  component: LibraryFiltersBottomSheetStory,
  decorators: [SheetHostDecorator],
  argTypes: { visibleSorts: { control: 'object' }, visibleFilters: { control: 'object' } },
} satisfies Meta<Args>;

const visibleSorts = ['CreatedDesc', 'CreatedAsc', 'NameAsc', 'NameDesc'] as const;

export const Library: StoryObj<Args> = {
  args: { visibleSorts, visibleFilters: ['All', 'Audio', 'Master', 'Album', 'Folder', 'StudioAi'] },
};
export const Folder: StoryObj<Args> = { args: { visibleSorts, visibleFilters: ['All', 'Master'] } };
export const Album: StoryObj<Args> = {
  args: { visibleSorts: ['AlbumIndexAsc', 'AlbumIndexDesc', ...visibleSorts] },
};
