/*
 * Declares the library's tab, its stack screens, its modal pickers and its sheets for the
 * navigators to mount. The folder and album screens are built by a function because their header
 * options need the Apollo client. The pickers and sheets sit behind dynamic imports, so their
 * modules load when the loader is called and not with this one.
 */
import type { ApolloClient } from '@apollo/client';
import { lazyScreen, lazySheets } from '#/core/navigators';
import { ScreenName, type ScreenEntry, type TabEntry } from '#/foundation/navigation';
import { MasteringContainedModalScreens } from './mastering/routes';
import { LibraryAlbumScreen } from './screens/AlbumScreen';
import { LibraryFolderScreen } from './screens/FolderScreen';
import { getLibraryAlbumNavigationOptions, getLibraryFolderNavigationOptions } from './screens/header';
import { LibraryScreen } from './screens/LibraryScreen';

export const LibraryHomeTabsScreen: TabEntry = {
  name: ScreenName.Library,
  component: LibraryScreen,
  options: { title: 'Library' },
};

export const getLibraryAppStackScreens = (client: ApolloClient): ScreenEntry[] => [
  {
    name: ScreenName.LibraryFolder,
    component: LibraryFolderScreen,
    // The folder id is the screen's identity, so a folder opened inside another gets a screen of
    // its own instead of new params on the current one.
    getId: ({ params }) => params.folderId,
    // The fixed values come after the route's params, so a param of the same name cannot replace
    // the client or turn this into the picker's header.
    options: ({ route }) =>
      getLibraryFolderNavigationOptions({ ...route.params, client, isMiniLibrary: false }),
  },
  {
    name: ScreenName.LibraryAlbum,
    component: LibraryAlbumScreen,
    // Albums are told apart in the same way, by album id.
    getId: ({ params }) => params.albumId,
    options: ({ route }) =>
      getLibraryAlbumNavigationOptions({ ...route.params, client, isMiniLibrary: false }),
  },
];

/**
 * The picker stacks draw their own headers, and a second one above them would show without this.
 */
const withOwnHeader = { headerShown: false, title: '' };

export const LibraryAppStackContainedModalScreens: ScreenEntry[] = [
  {
    name: ScreenName.MiniLibraryStack,
    component: lazyScreen(() => import('./screens/pickerStacks').then((module) => module.MiniLibraryStack)),
    options: withOwnHeader,
  },
  {
    name: ScreenName.MoveToPickerLibraryStack,
    component: lazyScreen(() =>
      import('./screens/pickerStacks').then((module) => module.MoveToPickerLibraryStack),
    ),
    options: withOwnHeader,
  },
  ...MasteringContainedModalScreens,
];

export const LibrarySheets = lazySheets(() => import('./sheets').then((module) => module.Sheets));
