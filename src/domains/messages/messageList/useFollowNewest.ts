import { useEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ChatMessage } from '../client/types';
import type { Row } from './toRows';

/** A reader this close to the bottom is carried along by what arrives. */
export const AtBottomDistance = 80;
const AwayDistance = 300;

const isReceived = ({ status }: ChatMessage) => status === 'received';

/**
 * What arrives while the reader is away from the bottom waits until they come back. The list knows its rows'
 * heights by their index, so a row added at the bottom would have it guess, and lose the reader's place.
 */
export function useFollowNewest(messages: readonly ChatMessage[], currentUserId: string | undefined) {
  const listRef = useRef<FlatList<Row>>(null);
  const offset = useRef(0);
  /** The newest position at the time when the reader scrolled away. */
  const [leftAt, setLeftAt] = useState<number>();

  const newest = messages.at(-1);
  const newestId = newest?.id;
  const sendingId = newest?.status === 'sending' ? newestId : undefined;
  const scrollToBottom = () => listRef.current?.scrollToOffset({ offset: 0, animated: false });

  useEffect(() => {
    if (sendingId) scrollToBottom();
  }, [sendingId]);

  useEffect(() => {
    if (newestId && offset.current > 0 && offset.current < AtBottomDistance) scrollToBottom();
  }, [newestId]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    offset.current = nativeEvent.contentOffset.y;
    if (offset.current < AwayDistance) setLeftAt(undefined);
    else setLeftAt((at) => at ?? messages.findLast(isReceived)?.position);
  }

  const isWaiting = (message: ChatMessage) => isReceived(message) && message.position > (leftAt ?? Infinity);
  return {
    listRef,
    onScroll,
    scrollToBottom,
    isAway: leftAt !== undefined,
    shownMessages: messages.filter((message) => !isWaiting(message)),
    unseenCount: messages.filter((message) => isWaiting(message) && message.user.id !== currentUserId).length,
  };
}
