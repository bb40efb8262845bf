import { useQuery } from '@apollo/client/react';
import { FlashList } from '@shopify/flash-list';
import { Pressable, Text } from 'react-native';
import { EventIds, log } from '#/core/logging';
import { palette } from '#/designsystem';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { backgroundPlayer } from '#/platform/backgroundPlayer';
import { MyLibraryQuery } from '../list/lists.generated';

const play = ({ audioStream }: LibraryItemFragment) =>
  backgroundPlayer
    .play(audioStream?.urlMp3 ?? '')
    .catch((error) => log.warn('Player - Failed to play', EventIds.PlayerFailedPlaying, error));

export function LibraryScreen() {
  const { data } = useQuery(MyLibraryQuery, { variables: { paging: { first: 20, after: '' } } });
  return (
    <FlashList
      data={data?.library?.items}
      renderItem={({ item }) => (
        <Pressable role="button" testID="library-row" onPress={() => play(item)} style={{ padding: 20 }}>
          <Text style={{ color: palette.neutral[50] }}>{item.name}</Text>
        </Pressable>
      )}
    />
  );
}
