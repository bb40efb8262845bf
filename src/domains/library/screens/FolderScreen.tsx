import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import { LibraryListContentType } from '../list/contentTypes';
import { useFolderQuery } from '../list/data/useFolderQuery';
import { useScrollHandlerFloatingButton } from '../list/useScrollHandlerFloatingButton';
import type { FolderParams } from '../params';
import { useHeaderTitle } from './header';
import { ListScreenTemplate, type ListScreenState } from './ListScreenTemplate';

type Props = { route: { params: FolderParams }; isMiniLibrary?: boolean };

function useFolderScreen({ route, isMiniLibrary = false }: Props): ListScreenState {
  const { folderId, refreshTimestamp } = route.params;
  const { scrollHandler } = useScrollHandlerFloatingButton();
  const content = useFolderQuery({ folderId, skipSortAndFilters: isMiniLibrary });
  const { folderInfo } = content.data;
  useResetStoresStateOnBackButtonPress({ shouldNotResetChat: isMiniLibrary });
  useHeaderTitle(folderInfo?.libraryItem.name, isMiniLibrary);

  const contentType = LibraryListContentType.Folder;
  return { list: { ...content, contentType, isMiniLibrary, refreshTimestamp, onScroll: scrollHandler } };
}

export function LibraryFolderScreen(props: Props) {
  return <ListScreenTemplate {...useFolderScreen(props)} />;
}
