import type { ApolloClient } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { NavigationHeaderTitle } from '#/core/navigators';
import { LibraryItemItemNameMasterAndReleaseFragmentDefinition } from '#/identity/graphql/libraryItem.generated';

type Form = { client: ApolloClient; isMiniLibrary: boolean };

const titleOptions = (title: string, isMiniLibrary: boolean, animated = false) => ({
  title,
  headerTitle: () => (
    <NavigationHeaderTitle
      key={title}
      title={title}
      hasMoreActionsElement={!isMiniLibrary}
      animated={animated}
    />
  ),
});

function headerOptions(id: string, { client, isMiniLibrary }: Form): NativeStackNavigationOptions {
  const cached = client.readFragment({
    id: `LibraryItem:${id}`,
    fragment: LibraryItemItemNameMasterAndReleaseFragmentDefinition,
  });
  return { ...titleOptions(cached?.name ?? '', isMiniLibrary), headerBackVisible: false };
}

export const getLibraryFolderNavigationOptions = ({ folderId, ...form }: Form & { folderId: string }) =>
  headerOptions(folderId, form);

export const getLibraryAlbumNavigationOptions = ({ albumId, ...form }: Form & { albumId: string }) =>
  headerOptions(albumId, form);

/** The header opens with the name that the cache knows, and then follows the backend's. */
export function useHeaderTitle(name: string | undefined, isMiniLibrary: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    if (name) navigation.setOptions(titleOptions(name, isMiniLibrary, true));
  }, [navigation, name, isMiniLibrary]);
}
