import type { NavigatorScreenParams } from '@react-navigation/native';

/** A push notification passes a new time stamp to make the list refresh and scroll to its top. */
type Refreshable = { refreshTimestamp?: number };
export type FolderParams = Refreshable & { folderId: string };
export type AlbumParams = Refreshable & { albumId: string };

export type LibraryHomeTabsParamList = { Library: Refreshable | undefined };

export type LibraryAppStackParamList = { LibraryFolder: FolderParams; LibraryAlbum: AlbumParams };

type MiniLibraryStackParamList = {
  MiniLibrary: undefined;
  MiniLibraryFolder: FolderParams;
  MiniLibraryAlbum: AlbumParams;
};

type MoveToPickerLibraryStackParamList = {
  MoveToPickerLibraryRoot: undefined;
  MoveToPickerLibraryFolder: FolderParams;
};

type ListStacksParamList = {
  MiniLibraryStack: NavigatorScreenParams<MiniLibraryStackParamList>;
  MoveToPickerLibraryStack: NavigatorScreenParams<MoveToPickerLibraryStackParamList>;
};

export type LibraryAppStackContainedModalParamList = ListStacksParamList &
  Pick<ReactNavigation.RootParamList, 'MasterPreviewStack' | 'ReviseMasterStack' | 'LibraryStemsStack'>;

declare global {
  namespace ReactNavigation {
    interface RootParamList
      extends
        LibraryHomeTabsParamList,
        LibraryAppStackParamList,
        ListStacksParamList,
        MiniLibraryStackParamList,
        MoveToPickerLibraryStackParamList {}
  }
}
