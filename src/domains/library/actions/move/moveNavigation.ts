import { isFolderScreenTypeGuard } from '#/core/navigators';
import { ignoreSecondTap } from '#/designsystem';
import { navigate, navigationRef, ScreenName } from '#/foundation/navigation';

const appStackRoutes = () => (navigationRef.isReady() && navigationRef.getRootState()?.routes) || [];

/** The user can close the picker while a request runs, and is then left where they have gone. */
export const isPickerOpen = () => appStackRoutes().at(-1)?.name === ScreenName.MoveToPickerLibraryStack;

/** Without an id, the top of the library. */
export function openFolder(folderId?: string) {
  if (folderId) navigate(ScreenName.LibraryFolder, { folderId });
  else navigate(ScreenName.Home, { screen: ScreenName.Library });
}

export function goBackToOriginFolder(folderId: string | undefined) {
  if (!isPickerOpen()) return;
  ignoreSecondTap();
  openFolder(folderId);
}

/** Makes "back" lead through these folders, outermost first. Screens that are there already keep their place. */
export function rebuildFolderStack(folderIds: readonly string[]) {
  if (!isPickerOpen()) return;
  const routes = appStackRoutes();
  const keyOf = (isWanted: (route: (typeof routes)[number]) => boolean) => routes.find(isWanted)?.key;
  const home = { ...routes.find(({ name }) => name === ScreenName.Home), name: ScreenName.Home };
  const folders = folderIds.map((folderId) => ({
    key: keyOf((route) => isFolderScreenTypeGuard(route) && route.params.folderId === folderId),
    name: ScreenName.LibraryFolder,
    params: { folderId },
  }));
  navigationRef.resetRoot({
    index: folders.length,
    routes: [{ ...home, state: undefined, params: { screen: ScreenName.Library } }, ...folders],
  });
}
