import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import { useIsMutationRunning } from '#/identity';
import { leaveKeyOf } from '../channelMenu/useLeaveChannel';
import { refetchAfterJoining } from '../channelSheets/join/joinChannelBottomSheetStore';
import { useChannelState, useChatClient } from '../connection';
import { useRemoveImportedAssetsOnBackButtonPress, useSetPicksAside } from '../openChannel';
import type { MessagesChannelParams } from '../params';
import { useRouteChannel } from './useRouteChannel';

export function useMessagesChannelScreen(params: MessagesChannelParams) {
  const { channel, isClosed, hasFailed, retry } = useRouteChannel(params);
  const currentUserId = useChatClient().chatClient?.userId ?? '';
  const isMember = useChannelState(channel, ({ members }) => currentUserId in members);

  const hasJoined = !!params.isUserJoiningCommunityChannel && isMember;
  useEffect(() => {
    if (hasJoined) refetchAfterJoining();
  }, [hasJoined]);
  // Somebody who leaves of their own accord needn't be told on the way out.
  const [isFocused, isLeaving] = [useIsFocused(), useIsMutationRunning(leaveKeyOf(params.channelId))];

  useRemoveImportedAssetsOnBackButtonPress(params.channelId);
  useSetPicksAside();
  useResetStoresStateOnBackButtonPress();

  return { isOnItsWayOut: isLeaving || !isFocused, channel, isClosed, hasFailed, retry };
}
