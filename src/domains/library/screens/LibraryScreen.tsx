import { useQuery } from '@apollo/client/react';
import { FlashList } from '@shopify/flash-list';
import { Pressable, View } from 'react-native';
import { AnalyticsApplication } from '#/core/analytics';
import { EventIds, log } from '#/core/logging';
import {
  ActiveTrackPlayer,
  mapLibraryItemsToPlayerItem,
  playerToggle,
  useItemPlayState,
  usePlayerList,
} from '#/core/player';
import { palette, Text } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { MyLibraryQuery } from '../list/lists.generated';

function Row({ item }: { item: LibraryItemFragment }) {
  const playState = useItemPlayState(item.id);
  const [playerItem] = mapLibraryItemsToPlayerItem([item]);
  return (
    <Pressable
      role="button"
      testID="library-row"
      onPress={() => playerItem && playerToggle(playerItem)}
      style={{ padding: 20 }}
    >
      <Text color={playState ? palette.primary[300] : undefined}>{item.name}</Text>
    </Pressable>
  );
}

export function LibraryScreen() {
  const { data, loading, fetchMore } = useQuery(MyLibraryQuery, {
    variables: { paging: { first: 20, after: '' } },
  });
  const { items, pageInfo } = data?.library ?? {};

  async function loadMoreData() {
    if (loading || !pageInfo?.hasNextPage) return [];
    const page = await fetchMore({ variables: { paging: { first: 20, after: pageInfo.endCursor } } });
    return page.data?.library?.items;
  }
  usePlayerList({ listKey: 'library', items, loadMoreData });

  return (
    <View style={{ flex: 1 }}>
      <FlashList
        data={items}
        renderItem={({ item }) => <Row item={item} />}
        onEndReached={() =>
          loadMoreData().catch((error) =>
            log.warn('Failed to load more', EventIds.NetworkRequestFailed, error),
          )
        }
      />
      <ActiveTrackPlayer analyticsApplication={AnalyticsApplication.Mastering} />
    </View>
  );
}
