/*
 * Shows one folder in the shared list template, with a floating add button outside the mini
 * library. The scroll handler goes to the list and its animated style to the button, which is how
 * scrolling moves the button. The folder query feeds the list, the header title and the button's
 * press handler.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScrollHandlerFloatingButton } from '#/core/floatingButton';
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import { useAnimatedFloatingButtonHandler } from '../create';
import { LibraryListContentType } from '../place/contentTypes';
import { useFolderQuery } from '../list/data/useFolderQuery';
import type { FolderParams } from '../params';
import { useHeaderTitle } from './header';
import { ListScreenTemplate, type ListScreenState } from './ListScreenTemplate';

type Props = { route: { params: FolderParams }; isMiniLibrary?: boolean };

function useFolderScreen({ route, isMiniLibrary = false }: Props): ListScreenState {
  const { folderId, refreshTimestamp } = route.params;
  const { scrollHandler, animatedFloatingButtonStyle } = useScrollHandlerFloatingButton();
  const content = useFolderQuery({ folderId, skipSortAndFilters: isMiniLibrary });
  const { folderInfo } = content.data;
  // folderInfo can still be undefined here, so the handler must cope with an unknown
  // canHaveSubFolders.
  const { handleOnPress } = useAnimatedFloatingButtonHandler({
    folderId,
    canHaveSubFolders: folderInfo?.canHaveSubFolders,
  });
  // The inset is read on each render, even for the mini library that has no button, because a hook
  // can't be called conditionally.
  const buttonStyle = { marginBottom: useSafeAreaInsets().bottom };
  useResetStoresStateOnBackButtonPress({ shouldNotResetChat: isMiniLibrary });
  useHeaderTitle(folderInfo?.libraryItem.name, isMiniLibrary);

  const contentType = LibraryListContentType.Folder;
  return {
    list: { ...content, contentType, isMiniLibrary, refreshTimestamp, onScroll: scrollHandler },
    addButton: isMiniLibrary
      ? undefined
      : { animatedStyle: animatedFloatingButtonStyle, buttonStyle, onPress: handleOnPress },
  };
}

export function LibraryFolderScreen(props: Props) {
  return <ListScreenTemplate {...useFolderScreen(props)} />;
}
