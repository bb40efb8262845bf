import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { useIsMutationRunning } from '#/identity';
import { leaveKeyOf } from '../channelMenu/useLeaveChannel';
import { refetchAfterJoining } from '../channelSheets/join/joinChannelBottomSheetStore';
import { useChannelState, useChatClient } from '../connection';
import { useRemoveImportedAssetsOnBackButtonPress } from '../openChannel';
import { useRouteChannel } from './useRouteChannel';

export function useMessagesChannelScreen({
  navigation,
  route: { params },
}: ScreenProps<typeof ScreenName.MessagesChannel>) {
  const { channel, isClosed, hasFailed, retry } = useRouteChannel(params);
  const currentUserId = useChatClient().chatClient?.userId ?? '';
  const isMember = useChannelState(channel, ({ members }) => currentUserId in members);

  const hasJoined = !!params.isUserJoiningCommunityChannel && isMember;
  useEffect(() => {
    if (!hasJoined) return;
    refetchAfterJoining();
    // Who leaves later and comes back by the browser's "forward" hasn't chosen to join again.
    navigation.setParams({ isUserJoiningCommunityChannel: undefined });
  }, [hasJoined, navigation]);
  // The buttons are those of a member. Who is let in again gets them with the channel.
  useLayoutEffect(() => {
    if (isClosed) navigation.setOptions({ headerRight: undefined });
  }, [isClosed, navigation]);

  // Somebody who leaves of their own accord needn't be told on the way out.
  const [isFocused, isLeaving] = [useIsFocused(), useIsMutationRunning(leaveKeyOf(params.channelId))];

  useRemoveImportedAssetsOnBackButtonPress(params.channelId);
  useResetStoresStateOnBackButtonPress();

  return { isOnItsWayOut: isLeaving || !isFocused, channel, isClosed, hasFailed, retry };
}
