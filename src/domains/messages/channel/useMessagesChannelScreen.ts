import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import { useIsMutationRunning } from '#/identity';
import { leaveKeyOf } from '../channelMenu/useLeaveChannel';
import { refetchAfterJoining } from '../channelSheets/join/joinChannelBottomSheetStore';
import { useChannelState, useChatClient } from '../connection';
import { usePublishWhileFocused, useRemoveImportedAssetsOnBackButtonPress, useSetPicksAside } from '../model';
import type { MessagesChannelParams } from '../params';
import { useOwnChannel } from './useOwnChannel';
import { useRouteChannel } from './useRouteChannel';

export function useMessagesChannelScreen(params: MessagesChannelParams) {
  const { channel, isClosed, hasFailed, retry } = useRouteChannel(params);
  const currentUserId = useChatClient().chatClient?.userId ?? '';
  const isMember = useChannelState(channel, ({ members }) => currentUserId in members);
  // Until the store has taken this screen's channel, it may still hold that of the screen beneath.
  const isOpen = useOwnChannel() === channel && !!channel;

  const hasJoined = !!params.isUserJoiningCommunityChannel && isMember;
  useEffect(() => {
    if (hasJoined) refetchAfterJoining();
  }, [hasJoined]);
  // Somebody who leaves of their own accord needn't be told on the way out.
  const [isFocused, isLeaving] = [useIsFocused(), useIsMutationRunning(leaveKeyOf(params.channelId))];

  usePublishWhileFocused({ channel });
  useRemoveImportedAssetsOnBackButtonPress(params.channelId);
  useSetPicksAside();
  useResetStoresStateOnBackButtonPress();

  return { isOnItsWayOut: isLeaving || !isFocused, isOpen, isClosed, hasFailed, retry };
}
