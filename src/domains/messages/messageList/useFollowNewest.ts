import { useEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Row } from './toRows';

/** A reader this close to the bottom is carried along by what arrives. */
export const AtBottomDistance = 80;
const AwayDistance = 240;

export function useFollowNewest(rows: Row[], currentUserId: string | undefined) {
  const listRef = useRef<FlatList<Row>>(null);
  const offset = useRef(0);
  /** The newest position at the time when the reader scrolled away. */
  const [leftAt, setLeftAt] = useState<number>();

  const newest = rows[0]?.message;
  const newestId = newest?.id;
  const sendingId = newest?.status === 'sending' ? newestId : undefined;
  const scrollToBottom = () => listRef.current?.scrollToOffset({ offset: 0, animated: false });

  useEffect(() => {
    if (sendingId) scrollToBottom();
  }, [sendingId]);

  useEffect(() => {
    if (newestId && offset.current > 0 && offset.current < AtBottomDistance) scrollToBottom();
  }, [newestId]);

  const fromOthers = rows.filter(({ message }) => message.user.id !== currentUserId);
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    offset.current = nativeEvent.contentOffset.y;
    if (offset.current < AtBottomDistance) setLeftAt(undefined);
    else if (offset.current > AwayDistance) setLeftAt((at) => at ?? fromOthers[0]?.message.position ?? 0);
  }

  const unseenCount = fromOthers.filter(({ message }) => message.position > (leftAt ?? Infinity)).length;
  return { listRef, onScroll, scrollToBottom, isAway: leftAt !== undefined, unseenCount };
}
