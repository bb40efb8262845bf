import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import { EmptyChannelState, timelineOf } from '../client/emptyState';
import type { Channel, ChannelState, ChatEventType, EventHandler } from '../client/types';
import { useChatClient } from './ChatClientContext';

const never = () => () => {};

/** Redraws only when what was selected has changed, compared field by field. */
export function useChannelState<Selected>(
  channel: Channel | undefined,
  selector: (state: ChannelState) => Selected,
) {
  const select = useShallow(selector);
  return useSyncExternalStore(channel?.subscribe ?? never, () => select(channel?.state ?? EmptyChannelState));
}

/** The loaded messages of the channel, or of the thread under `parentId`. */
export const useTimeline = (channel: Channel | undefined, parentId?: string) =>
  useChannelState(channel, (state) => {
    const { messages, isLoaded, hasOlder } = timelineOf(state, parentId);
    return { messages, isLoaded, hasOlder };
  });

export function useChannelEvent(channel: Channel | undefined, type: ChatEventType, handler: EventHandler) {
  const handle = useEffectEvent(handler);
  useEffect(() => channel?.on(type, (event) => handle(event)), [channel, type]);
}

export function useChatEvent(type: ChatEventType, handler: EventHandler) {
  const { chatClient } = useChatClient();
  const handle = useEffectEvent(handler);
  useEffect(() => chatClient?.on(type, (event) => handle(event)), [chatClient, type]);
}

function subscribeToAppState(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/**
 * While this screen is in front of the member, the channel's messages count as read and send no push. With an asset,
 * the screen shows only the comments on that one.
 */
export function useReadChannel(channel: Channel | undefined, assetId?: string) {
  const isFocused = useIsFocused();
  const isInFront = useSyncExternalStore(subscribeToAppState, () => AppState.currentState !== 'background');
  useEffect(() => {
    if (!isFocused || !isInFront) return undefined;
    return assetId ? channel?.startReadingComments(assetId) : channel?.startReading();
  }, [channel, assetId, isFocused, isInFront]);
}
