/*
 * Draws the messages of a channel or thread with the newest at the bottom. useFollowNewest settles
 * which messages are shown and whether the reader has scrolled away, toRows makes rows of them,
 * and useOlderMessages fetches more when the far end comes near. The list is inverted, so its
 * header stands at the bottom with the typing indicator, and its footer at the top with the
 * loading notice or the beginning.
 */
import type { ComponentType, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ScrollEventThrottle } from '#/designsystem';
import { timelineOf } from '../client/emptyState';
import { messageAfterHole } from '../client/timeline';
import type { Channel, ChatMessage } from '../client/types';
import { useChannelState } from '../connection';
import { NextPageNotice } from '../paging/NextPageNotice';
import type { MessageHandlers } from '../message/handlers';
import { MessageCell } from './MessageCell';
import { MessageRow } from './MessageRow';
import { ScrollToBottomButton } from './ScrollToBottomButton';
import { toRows, type Row } from './toRows';
import { TypingIndicator } from './TypingIndicator';
import { AtBottomDistance, useFollowNewest } from './useFollowNewest';
import { useOlderMessages } from './useOlderMessages';

type Props = {
  channel: Channel;
  /** The list is this message's thread. */
  parentId?: string;
  /** Oldest first. */
  messages: readonly ChatMessage[];
  /**
   * While true, reaching the top loads more and the notice stands there. Once false, the beginning
   * takes that place.
   */
  hasOlder: boolean;
  handlers: MessageHandlers;
  /** Stands above the very first message. */
  beginning?: ReactNode;
  EmptyStateIndicator?: ComponentType;
};

/**
 * The message id and not the index, so rows keep their identity when messages are added at either
 * end.
 */
const keyOf = ({ message }: Row) => message.id;

// For the phone. A browser holds the visible row in its place by itself.
const HoldVisibleRow = { minIndexForVisible: 0, autoscrollToTopThreshold: AtBottomDistance };

export function MessageList(props: Props) {
  const { channel, parentId, messages, hasOlder, handlers, beginning, EmptyStateIndicator } = props;
  const { loadOlder, hasFailed } = useOlderMessages(channel, parentId);
  // Gets all the messages but hands back the ones to show, and the number that the button displays
  // while the reader is away.
  const { listRef, onScroll, scrollToBottom, isAway, shownMessages, unseenCount } = useFollowNewest(
    messages,
    handlers.currentUserId,
  );
  // Built from shownMessages, or the list would bypass what useFollowNewest decided. Messages come
  // oldest first, while an inverted list puts index 0 at the bottom, so the rows have to be newest
  // first.
  const rows = toRows(shownMessages, hasOlder);
  // Undefined when there is no hole, and then no row matches it. Otherwise the one row with this
  // id is told that it follows a gap.
  const afterHole = useChannelState(channel, (state) => messageAfterHole(timelineOf(state, parentId))?.id);

  // Stands after the hooks, which must run on each draw. With older messages still to load, an
  // empty list stays on screen, because its footer carries the notice and the retry. Without an
  // indicator the list is drawn too, with the beginning at its top.
  if (!rows.length && !hasOlder && EmptyStateIndicator) return <EmptyStateIndicator />;
  return (
    <View style={styles.fill}>
      <FlatList
        ref={listRef}
        testID="message-list"
        inverted
        data={rows}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <MessageRow {...item} followsHole={item.message.id === afterHole} handlers={handlers} />
        )}
        CellRendererComponent={MessageCell}
        ListHeaderComponent={<TypingIndicator channel={channel} parentId={parentId} />}
        ListFooterComponent={
          <View>
            {hasOlder ? (
              <NextPageNotice
                failureText="Couldn’t load older messages. Try again"
                hasFailed={hasFailed}
                onRetry={loadOlder}
              />
            ) : (
              beginning
            )}
          </View>
        }
        onEndReached={hasOlder ? loadOlder : undefined}
        onEndReachedThreshold={1}
        onScroll={onScroll}
        scrollEventThrottle={ScrollEventThrottle}
        maintainVisibleContentPosition={HoldVisibleRow}
        initialNumToRender={15}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
      />
      {isAway && <ScrollToBottomButton unseenCount={unseenCount} onPress={scrollToBottom} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
