/*
 * Carries out a press on a library item: audio is played or paused, while a folder, album or
 * studio project is opened on its own screen. Opening a folder or album also resets the player.
 */
import { mapLibraryItemsToPlayerItem, playerReset, playerToggle } from '#/core/player';
import { AnalyticsApplication, getAnalytics, InteractionSource } from '#/foundation/analytics';
import { log } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { AssetType } from '#/identity/schema.generated';

async function togglePlaying(item: LibraryItemFragment) {
  const [playerItem] = mapLibraryItemsToPlayerItem([item]);
  // Mapping may yield no player item, and then nothing happens. Analytics are sent just when the
  // toggle reports a truthy result.
  if (!playerItem || !(await playerToggle(playerItem))) return;
  await getAnalytics().trackAssetPlayedFromPlayerItem(
    playerItem,
    InteractionSource.LibraryAction,
    AnalyticsApplication.Mastering,
  );
}

export async function handleLibraryItemOnPress(item: LibraryItemFragment) {
  const { id, type, name } = item;
  // Not the whole item: the address of its stream carries a signature.
  log.debug('Pressed library item', { id, type, name });

  switch (type) {
    case AssetType.Audio:
      return togglePlaying(item);
    case AssetType.Folder:
      // Not awaited, so the screen opens without waiting for the player.
      void playerReset();
      return navigate(ScreenName.LibraryFolder, { folderId: id });
    case AssetType.Album:
      void playerReset();
      return navigate(ScreenName.LibraryAlbum, { albumId: id });
    case AssetType.StudioAi:
      return navigate(ScreenName.StudioStack, {
        screen: ScreenName.StudioEditor,
        params: { id: item.studioAiInfo?.projectId ?? '' },
      });
  }
}
