import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useId, useLayoutEffect, useState } from 'react';
import { importAssetStore, resetImportAssets, setImportedAssets } from '#/core/pickedAssets';
import { BottomSheetKeys, dismissBottomSheet } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { useAuth } from '#/identity';
import type { Channel, ChatMessage } from '../client/types';
import { useChannelEvent } from '../connection';
import { resetChatUploads } from '../uploads/chatUploadsStore';
import { resetAssetStore, setAsset, type ViewedAsset } from './assetStore';
import { chatStore, useChatStore } from './chatStore';
import { profileChannelStore } from './profileSheetStores';

type OwnChat = { channel: Channel | undefined; thread?: ChatMessage; asset?: ViewedAsset };

/**
 * The stores hold what the screen in front shows, and a screen that leaves clears them. So each screen keeps
 * its own channel, thread or asset, and with this puts them in whenever it comes to the front.
 */
export function usePublishWhileFocused({ channel, thread, asset }: OwnChat) {
  const isFocused = useIsFocused();
  const currentUserId = useAuth().userProfile?.userId;

  useLayoutEffect(() => {
    if (!isFocused || !channel || !currentUserId) return;
    if (chatStore.getState().channel !== channel)
      chatStore
        .setChannel({ channel, currentUserId })
        .catch((error: unknown) =>
          log.warn('Failed to open a channel', EventIds.LoadGetStreamChannelError, error),
        );
  }, [isFocused, channel, currentUserId]);

  useLayoutEffect(() => {
    if (!isFocused) return;
    // The last thread stays, since a browser can go forward to its screen again.
    if (thread) chatStore.setThread(thread);
    if (asset) setAsset(asset);
    else resetAssetStore();
  }, [isFocused, thread, asset]);
}

let profileDataOwner: string | undefined;

export function useSetProfileBottomSheetData() {
  const [id, isFocused] = [useId(), useIsFocused()];
  const { channelId, isOneToOneChat } = useChatStore(({ channel, isUserType, isOneChannelForNUsers }) => ({
    channelId: channel?.id,
    isOneToOneChat: isUserType && !isOneChannelForNUsers,
  }));

  useEffect(() => {
    if (!isFocused || !channelId) return;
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
