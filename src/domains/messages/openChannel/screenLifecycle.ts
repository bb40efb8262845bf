import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useId, useLayoutEffect, useState } from 'react';
import { dropPicks, takePicks } from '#/core/pickedAssets';
import { BottomSheetKeys, dismissBottomSheet } from '#/designsystem';
import type { Channel } from '../client/types';
import { useChannelEvent } from '../connection';
import { resetChatUploads } from '../uploads/chatUploadsStore';
import { useOwnChannel } from './ownChannel';
import { profileChannelStore } from './profileSheetStores';

let profileDataOwner: string | undefined;

export function useSetProfileBottomSheetData() {
  const [id, isFocused] = [useId(), useIsFocused()];
  const { channel, isUserType, isOneChannelForNUsers } = useOwnChannel();
  const [channelId, isOneToOneChat] = [channel.id, isUserType && !isOneChannelForNUsers];

  useEffect(() => {
    if (!isFocused) return;
    profileDataOwner = id;
    profileChannelStore.set('setChannel', { channelId, isOneToOneChat });
  }, [id, isFocused, channelId, isOneToOneChat]);

  // A screen that slides out unmounts after the one beneath has put its own channel in.
  useEffect(
    () => () => {
      if (profileDataOwner === id) profileChannelStore.reset();
    },
    [id],
  );
}

export function useCloseBottomSheetOnUnmount() {
  useEffect(
    () => () => {
      void dismissBottomSheet(BottomSheetKeys.PROFILES);
      void dismissBottomSheet(BottomSheetKeys.PROFILE);
    },
    [],
  );
}

/**
 * Picked tracks and uploads belong to the screen that they were picked for: they wait while another one is in front,
 * and go with theirs. A screen without a channel of its own is where a conversation is chosen for a track that is
 * already picked.
 */
export function useRemoveImportedAssetsOnBackButtonPress(channelId?: string) {
  const [id, isFocused, navigation] = [useId(), useIsFocused(), useNavigation()];
  useLayoutEffect(() => {
    if (isFocused) takePicks(id, channelId === undefined);
  }, [id, isFocused, channelId]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        dropPicks(id);
        if (channelId !== undefined) resetChatUploads(channelId);
      }),
    [id, navigation, channelId],
  );
}

/** For a screen above the channel's own, which is the one that tells a member that they were removed. */
export function useLeaveWithChannel(channel: Channel | undefined, isGoneToo = false) {
  const [navigation, isFocused] = [useNavigation(), useIsFocused()];
  const [isRemoved, setIsRemoved] = useState(false);
  useChannelEvent(channel, 'notification.removed_from_channel', () => setIsRemoved(true));
  const shouldLeave = isFocused && (isRemoved || isGoneToo);
  useEffect(() => {
    if (shouldLeave) navigation.goBack();
  }, [shouldLeave, navigation]);
}
