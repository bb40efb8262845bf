import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeModalOptions, commonScreenOptions } from '#/core/navigators';
import { renderScreens, ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { CreateFolderNavAction } from './CreateFolderNavAction';
import { getLibraryAlbumNavigationOptions, getLibraryFolderNavigationOptions } from './header';
import {
  MiniLibraryAlbumScreen,
  MiniLibraryFolderScreen,
  MiniLibraryScreen,
  MoveToPickerLibraryFolderScreen,
  MoveToPickerLibraryScreen,
} from './pickerScreens';

const Stack = createNativeStackNavigator();
const topOptions = { title: 'Library', ...closeModalOptions };

const miniLibraryScreens = (client: ApolloClient): ScreenEntry[] => [
  { name: ScreenName.MiniLibrary, component: MiniLibraryScreen, options: topOptions },
  {
    name: ScreenName.MiniLibraryFolder,
    component: MiniLibraryFolderScreen,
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
      headerRight: () => <CreateFolderNavAction parentFolderId={route.params.folderId} isMovingFiles />,
    }),
  },
];

function PickerStack({ screensOf }: { screensOf: (client: ApolloClient) => ScreenEntry[] }) {
  const screens = screensOf(useApolloClient());
  return (
    <Stack.Navigator screenOptions={commonScreenOptions}>{renderScreens(Stack, screens)}</Stack.Navigator>
  );
}

/** Where a chat picks library files to send. */
export const MiniLibraryStack = () => <PickerStack screensOf={miniLibraryScreens} />;

/** Where the destination of a move is chosen. */
export const MoveToPickerLibraryStack = () => <PickerStack screensOf={moveToPickerScreens} />;
