/*
 * Puts the library's ordinary list, folder and album screens to use inside pickers by passing
 * isMiniLibrary to them. The move-to variants draw the same screens under a
 * LibraryFolderContextProvider, so the fact that a destination is being picked reaches nested
 * components through context, while the route is still passed as a prop.
 */
import type { ScreenProps } from '#/foundation/navigation';
import { LibraryListContentType } from '../place/contentTypes';
import { useMyLibraryQuery } from '../list/data/useMyLibraryQuery';
import { LibraryFolderContextProvider } from '../place/LibraryFolderContext';
import { LibraryAlbumScreen } from './AlbumScreen';
import { LibraryFolderScreen } from './FolderScreen';
import { ListScreenTemplate } from './ListScreenTemplate';

export function MiniLibraryScreen() {
  // Sorting and filters are skipped because the picker offers no button with which to change them.
  const content = useMyLibraryQuery({ skipSortAndFilters: true });
  return (
    <ListScreenTemplate
      list={{ ...content, contentType: LibraryListContentType.Root, isMiniLibrary: true }}
    />
  );
}

export const MiniLibraryFolderScreen = ({ route }: ScreenProps<'MiniLibraryFolder'>) => (
  <LibraryFolderScreen route={route} isMiniLibrary />
);

export const MiniLibraryAlbumScreen = ({ route }: ScreenProps<'MiniLibraryAlbum'>) => (
  <LibraryAlbumScreen route={route} isMiniLibrary />
);

export const MoveToPickerLibraryScreen = () => (
  <LibraryFolderContextProvider isMoveToPickerLibraryFolder>
    <MiniLibraryScreen />
  </LibraryFolderContextProvider>
);

export const MoveToPickerLibraryFolderScreen = ({ route }: ScreenProps<'MoveToPickerLibraryFolder'>) => (
  <LibraryFolderContextProvider isMoveToPickerLibraryFolder>
    <LibraryFolderScreen route={route} isMiniLibrary />
  </LibraryFolderContextProvider>
);
