import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useId, useLayoutEffect, useState } from 'react';
import { importAssetStore, resetImportAssets, setImportedAssets } from '#/core/pickedAssets';
import { BottomSheetKeys, dismissBottomSheet } from '#/designsystem';
import type { Channel } from '../client/types';
import { useChannelEvent } from '../connection';
import { resetChatUploads } from '../uploads/chatUploadsStore';
import { chatStore } from './chatStore';
import { useOwnChannel } from './ownChannel';
import { profileChannelStore } from '../profile/profileSheetStores';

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
 * A screen without a channel of its own drops the uploads of the open one, and so calls this before whatever
 * resets `chatStore`.
 */
export function useRemoveImportedAssetsOnBackButtonPress(channelId?: string) {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        resetImportAssets();
        resetChatUploads(channelId ?? chatStore.getState().channel?.id);
      }),
    [navigation, channelId],
  );
}

/**
 * Tracks that are picked when a channel opens were picked for a screen beneath, which gets them back afterwards.
 * Call it after `useRemoveImportedAssetsOnBackButtonPress`.
 */
export function useSetPicksAside() {
  const navigation = useNavigation();
  const [{ importedAssets: picks }] = useState(importAssetStore.getState);
  useLayoutEffect(resetImportAssets, []);
  useEffect(
    () => navigation.addListener('beforeRemove', () => setImportedAssets(picks)),
    [navigation, picks],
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
