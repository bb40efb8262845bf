/*
 * Lists the session rooms as cards, with pull to refresh, or shows an invitation to start the
 * first one. The data and both actions come in as props, so nothing is loaded here. The heading
 * appears only when there are rooms, and the empty state is given the height measured by the
 * wrapper, so that it can fill the list's space.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ColoredSessions,
  FlashListMaxHeightWrapper,
  GenericStateView,
  List,
  spacing,
  Text,
  type ListRef,
} from '#/designsystem';
import { Config } from '#/foundation/config';
import { Card } from './Card';
import type { SessionRoom } from './useSessionRooms';

/**
 * Shared with the button under the list in SessionsScreen, so that both ways to start carry the
 * same words.
 */
export const StartSessionTitle = 'Start a new Session';

type Props = {
  rooms: readonly SessionRoom[];
  isRefetching: boolean;
  refetch: () => unknown;
  onStartNewRoom: () => unknown;
};

/**
 * The ref serves useScrollToTop: pressing the tab that is already active scrolls the list back up.
 * Ids are turned into strings because the list needs string keys.
 */
export function SessionRoomsList({ rooms, isRefetching, refetch, onStartNewRoom }: Props) {
  const list = useRef<ListRef<SessionRoom>>(null);
  useScrollToTop(list);
  return (
    <FlashListMaxHeightWrapper
      render={({ height }) => (
        <List
          ref={list}
          data={rooms}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <Card room={item} />}
          showsVerticalScrollIndicator={false}
          refreshing={isRefetching}
          onRefresh={refetch}
          ListHeaderComponent={rooms.length > 0 ? SessionsDescription : undefined}
          ListEmptyComponent={
            <View style={{ height }}>
              <GenericStateView
                icon={{ Component: ColoredSessions }}
                title="No rooms set up"
                subtitle="Rooms allow you to share audio from your DAW and collaborate in real-time."
                link={{ title: 'Learn more', url: `${Config.publicSiteUrl}/en/sessions` }}
                button={{ primary: { title: StartSessionTitle, onPress: onStartNewRoom } }}
              />
            </View>
          }
        />
      )}
    />
  );
}

function SessionsDescription() {
  return (
    <Text size="md" contrast="low" role="heading" style={styles.heading}>
      MY ROOMS
    </Text>
  );
}

const styles = StyleSheet.create({ heading: { padding: spacing.md, paddingBottom: spacing.sm } });
