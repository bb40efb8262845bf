/*
 * Shows the root of the library in the shared list template, with a floating add button once there
 * are items. The hook links the list's scrolling to the button's animation and hands the route's
 * refresh timestamp to the list.
 */
import { useScrollHandlerFloatingButton } from '#/core/floatingButton';
import type { ScreenProps } from '#/foundation/navigation';
import { useAnimatedFloatingButtonHandler } from '../create';
import { LibraryListContentType } from '../place/contentTypes';
import { useMyLibraryQuery } from '../list/data/useMyLibraryQuery';
import { ListScreenTemplate, type ListScreenState } from './ListScreenTemplate';

function useLibraryScreen(refreshTimestamp: number | undefined): ListScreenState {
  const { scrollHandler, animatedFloatingButtonStyle } = useScrollHandlerFloatingButton();
  // The root has no folder id to pass, unlike a folder screen.
  const { handleOnPress } = useAnimatedFloatingButtonHandler();
  const content = useMyLibraryQuery();
  return {
    list: { ...content, contentType: LibraryListContentType.Root, refreshTimestamp, onScroll: scrollHandler },
    // An empty library has the demonstration's own upload button.
    addButton: content.data.libraryItems?.length
      ? { animatedStyle: animatedFloatingButtonStyle, onPress: handleOnPress }
      : undefined,
  };
}

export function LibraryScreen({ route }: ScreenProps<'Library'>) {
  // Params are absent when the route is opened without any, hence the optional access.
  return <ListScreenTemplate {...useLibraryScreen(route.params?.refreshTimestamp)} />;
}
