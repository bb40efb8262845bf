/*
 * Shows the "Move here" button of the move-to picker and starts the move when it is pressed.
 * MoveHereCTA decides whether there is a button and whether it targets the open folder or the
 * root. Both variants take the waiting item and its origin from usePendingMove, and MoveHereButton
 * gives them the same look and loading state.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isFolderScreenTypeGuard } from '#/core/navigators';
import { Button, type SearchState } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { useLibraryFolderContext } from '../../place/LibraryFolderContext';
import type { LibraryListData } from '../../cache/listData';
import type { NamedItem } from '../../types';
import { useLibraryMoveToPickerStoreValues } from './libraryMoveToPickerItemsStore';
import { useIsMoving, useMoveToFolder, useMoveToRootFolder } from './useMove';
import { usePendingMove } from './usePendingMove';

const eventId = EventIds.ErrorMovingAFileOrFolder;

type Props = { data: Pick<LibraryListData, 'folderInfo'>; searchData?: SearchState };

/** Lies under every list of the move-to picker. */
export function MoveHereCTA({ data, searchData }: Props) {
  const { isMoveToPickerLibraryFolder } = useLibraryFolderContext();
  const isInFolder = isFolderScreenTypeGuard(useRoute());
  const { bottom } = useSafeAreaInsets();
  if (!isMoveToPickerLibraryFolder || searchData?.debouncedSearchValue || searchData?.isSearchInProgress)
    return null;

  // Undefined until the folder's data is there; in a folder the button is then left out and
  // doesn't fall back to the root.
  const folder = data.folderInfo?.libraryItem;
  return (
    <View style={[styles.foot, { paddingBottom: bottom }]}>
      {isInFolder ? folder && <MoveToFolderCTA originFolderInfo={folder} /> : <MoveToRootCTA />}
    </View>
  );
}

function MoveToFolderCTA({ originFolderInfo: folder }: { originFolderInfo: Pick<NamedItem, 'id' | 'name'> }) {
  const { data, item, currentFolderId, parentId, isLocating } = usePendingMove();
  const { doMoveToFolder } = useMoveToFolder();

  function move() {
    if (item) void doMoveToFolder({ currentFolderId, parentId, item, folder });
    else log.error('[Move to Folder] Missing library item to move', eventId, undefined, { data });
  }
  // Disabled while the item's place is being looked up, and where the move would change nothing or
  // put a folder into itself: with parentId 'a' and item 'b', the button is off in 'a' and in 'b'.
  return (
    <MoveHereButton
      isDisabled={isLocating || folder.id === parentId || folder.id === item?.id}
      onPress={move}
    />
  );
}

function MoveToRootCTA() {
  const { item, currentFolderId, parentId, isLocating } = usePendingMove();
  const { doMoveToRootFolder } = useMoveToRootFolder();

  function move() {
    if (!item) log.error('missing library item to move', eventId);
    else if (!parentId) log.error('missing currentFolderId aka originFolderId', eventId);
    else void doMoveToRootFolder({ item, currentFolderId, parentId });
  }
  // Without a parentId there is no folder to leave, so the button is off; move checks for the same
  // case.
  return <MoveHereButton isDisabled={isLocating || !parentId} onPress={move} />;
}

function MoveHereButton(props: { isDisabled: boolean; onPress: () => void }) {
  // Loading is tied to the id of the waiting item, so the button shows the same state in a folder
  // and at the root.
  const isMoving = useIsMoving(useLibraryMoveToPickerStoreValues().data?.libraryItem.id);
  return <Button isRounded title="Move here" isLoading={isMoving} style={styles.button} {...props} />;
}

const styles = StyleSheet.create({
  foot: { width: '100%', maxWidth: 500, alignSelf: 'center' },
  button: { marginHorizontal: 10, marginBottom: 10 },
});
