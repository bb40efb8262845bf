/*
 * Defines the routes of two nested stacks, one for picking library files and one for choosing
 * where to move them. The entries come from functions that take the Apollo client, because the
 * header options of folders and albums are computed outside any component and can't call the hook.
 * Each stack component gets the client with useApolloClient and passes the resulting entries to
 * NestedStack.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { closeModalOptions, NestedStack } from '#/core/navigators';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { CreateFolderNavAction } from './CreateFolderNavAction';
import { getLibraryAlbumNavigationOptions, getLibraryFolderNavigationOptions } from './header';
import {
  MiniLibraryAlbumScreen,
  MiniLibraryFolderScreen,
  MiniLibraryScreen,
  MoveToPickerLibraryFolderScreen,
  MoveToPickerLibraryScreen,
} from './pickerScreens';

const topOptions = { title: 'Library', ...closeModalOptions };

const miniLibraryScreens = (client: ApolloClient): ScreenEntry[] => [
  { name: ScreenName.MiniLibrary, component: MiniLibraryScreen, options: topOptions },
  {
    name: ScreenName.MiniLibraryFolder,
    component: MiniLibraryFolderScreen,
    // Tells the screens of different folders apart. Without it, going from a folder to a subfolder
    // has the same route name and could merely swap the params of the screen on show.
    getId: ({ params }) => params.folderId,
    options: ({ route }) =>
      getLibraryFolderNavigationOptions({ ...route.params, client, isMiniLibrary: true }),
  },
  {
    name: ScreenName.MiniLibraryAlbum,
    component: MiniLibraryAlbumScreen,
    getId: ({ params }) => params.albumId,
    options: ({ route }) =>
      getLibraryAlbumNavigationOptions({ ...route.params, client, isMiniLibrary: true }),
  },
];

/**
 * Has no album entry, since a move ends in the root or in a folder.
 */
const moveToPickerScreens = (client: ApolloClient): ScreenEntry[] => [
  {
    name: ScreenName.MoveToPickerLibraryRoot,
    component: MoveToPickerLibraryScreen,
    options: { ...topOptions, headerRight: () => <CreateFolderNavAction isMovingFiles /> },
  },
  {
    name: ScreenName.MoveToPickerLibraryFolder,
    component: MoveToPickerLibraryFolderScreen,
    getId: ({ params }) => params.folderId,
    options: ({ route }) => ({
      ...getLibraryFolderNavigationOptions({ ...route.params, client, isMiniLibrary: true }),
      // Stands after the spread, so it replaces any headerRight among the shared folder options.
      headerRight: () => <CreateFolderNavAction parentFolderId={route.params.folderId} isMovingFiles />,
    }),
  },
];

/** Where a chat picks library files to send. */
export const MiniLibraryStack = () => <NestedStack screens={miniLibraryScreens(useApolloClient())} />;

/** Where the destination of a move is chosen. */
export const MoveToPickerLibraryStack = () => (
  <NestedStack screens={moveToPickerScreens(useApolloClient())} />
);
