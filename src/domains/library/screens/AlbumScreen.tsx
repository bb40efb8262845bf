/*
 * Shows one album in the shared list template, for both the full and the mini library. The hook
 * queries by the route's albumId, passes the loaded name to the header and returns the list's
 * props.
 */
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import { LibraryListContentType } from '../place/contentTypes';
import { useAlbumQuery } from '../list/data/useAlbumQuery';
import type { AlbumParams } from '../params';
import { useHeaderTitle } from './header';
import { ListScreenTemplate, type ListScreenState } from './ListScreenTemplate';

type Props = { route: { params: AlbumParams }; isMiniLibrary?: boolean };

function useAlbumScreen({ route, isMiniLibrary = false }: Props): ListScreenState {
  const { albumId, refreshTimestamp } = route.params;
  const data = useAlbumQuery(albumId);
  useResetStoresStateOnBackButtonPress({ shouldNotResetChat: isMiniLibrary });
  useHeaderTitle(data.albumInfo?.libraryItem.name, isMiniLibrary);
  // Without an addButton the template draws no floating button for an album.
  return { list: { data, contentType: LibraryListContentType.Album, isMiniLibrary, refreshTimestamp } };
}

export function LibraryAlbumScreen(props: Props) {
  return <ListScreenTemplate {...useAlbumScreen(props)} />;
}
