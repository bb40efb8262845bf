import { isAlbumScreenTypeGuard, isFolderScreenTypeGuard } from '#/core/navigators';
import { navigationRef } from '#/foundation/navigation';

/** The screen on top, and the folder or album that it shows. */
export function getCurrentPlace() {
  const route = navigationRef.getCurrentRoute();
  return {
    screenName: route?.name,
    folderId: isFolderScreenTypeGuard(route) ? route.params.folderId : undefined,
    albumId: isAlbumScreenTypeGuard(route) ? route.params.albumId : undefined,
  };
}
