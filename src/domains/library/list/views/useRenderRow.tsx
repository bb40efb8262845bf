import { Pressable } from 'react-native';
import { navigate } from '#/core/navigation';
import { mapLibraryItemsToPlayerItem, playerToggle, useItemPlayState } from '#/core/player';
import { palette, Text } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';

function open(item: LibraryItemFragment) {
  const [playerItem] = mapLibraryItemsToPlayerItem([item]);
  if (playerItem) void playerToggle(playerItem);
  else if (item.type === 'Folder') navigate('LibraryFolder', { folderId: item.id });
  else if (item.type === 'Album') navigate('LibraryAlbum', { albumId: item.id });
}

function Row({ item }: { item: LibraryItemFragment }) {
  const playState = useItemPlayState(item.id);
  return (
    <Pressable role="button" testID="library-row" onPress={() => open(item)} style={{ padding: 20 }}>
      <Text color={playState ? palette.primary[300] : undefined}>{item.name}</Text>
    </Pressable>
  );
}

const renderRow = ({ item }: { item: LibraryItemFragment }) => <Row item={item} />;

export const useRenderRow = (_isMiniLibrary: boolean) => renderRow;
