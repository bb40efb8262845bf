/*
 * Builds the header of folder and album screens in two stages. The navigation options set the
 * first title, the back-button setting and the right-hand actions; later useHeaderTitle replaces
 * the title from inside the mounted screen. Both go through titleOptions, so the two titles differ
 * only in text and animation. The mini library gets no actions.
 */
import type { ApolloClient } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { View } from 'react-native';
import { NavigationHeaderTitle } from '#/core/navigators';
import { AssetType } from '#/identity/schema.generated';
import { headerEdgeInset } from '#/platform/header';
import { getLibraryItemInformation, LibraryHeaderRightButtons } from '../actions';

type Form = { client: ApolloClient; isMiniLibrary: boolean };

const titleOptions = (title: string, isMiniLibrary: boolean, animated = false) => ({
  title,
  // The key remounts the title when its text changes, so a new name starts with fresh component
  // state.
  headerTitle: () => (
    <NavigationHeaderTitle
      key={title}
      title={title}
      hasMoreActionsElement={!isMiniLibrary}
      animated={animated}
    />
  ),
});

/**
 * When no name is found, the title is an empty string until useHeaderTitle supplies one.
 */
function headerOptions(item: { id: string; type: AssetType }, form: Form): NativeStackNavigationOptions {
  const { client, isMiniLibrary } = form;
  const moreActions = () => (
    <View style={{ marginRight: headerEdgeInset }}>
      <LibraryHeaderRightButtons {...item} />
    </View>
  );
  return {
    ...titleOptions(getLibraryItemInformation({ client, item })?.name ?? '', isMiniLibrary),
    headerRight: isMiniLibrary ? undefined : moreActions,
    headerBackVisible: false,
  };
}

export const getLibraryFolderNavigationOptions = ({ folderId, ...form }: Form & { folderId: string }) =>
  headerOptions({ id: folderId, type: AssetType.Folder }, form);

export const getLibraryAlbumNavigationOptions = ({ albumId, ...form }: Form & { albumId: string }) =>
  headerOptions({ id: albumId, type: AssetType.Album }, form);

/** The header opens with the name that the cache knows, and then follows the backend's. */
export function useHeaderTitle(name: string | undefined, isMiniLibrary: boolean) {
  const navigation = useNavigation();
  useEffect(() => {
    // A missing name leaves the present title alone. setOptions merges, so the actions set by
    // headerOptions remain.
    if (name) navigation.setOptions(titleOptions(name, isMiniLibrary, true));
  }, [navigation, name, isMiniLibrary]);
}
