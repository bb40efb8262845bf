import { MyLibraryQuery } from './lists.generated';

export {
  AlbumContentQuery as GetAlbumContentQuery,
  GetFolderContentQuery,
  LibraryItemPreviewGeneratedSubscription,
  LibraryUpdateSubscription,
  MyLibraryQuery,
} from './lists.generated';

/** For the mutations of other features that add files to the library. */
export const libraryQueriesToRefetch = [MyLibraryQuery];
