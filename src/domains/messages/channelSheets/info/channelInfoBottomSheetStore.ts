import { BottomSheetKeys, createSheetStore } from '#/designsystem';

type ChannelInfoData = { projectId: string; canEditChannelProperties: boolean };

export const [channelInfoBottomSheetStore, useChannelInfoBottomSheetStore] =
  createSheetStore<ChannelInfoData>('channelInfoBottomSheetStore', BottomSheetKeys.CHANNEL_INFO);

export const { open: openChannelInfoBottomSheet, close: closeChannelInfoBottomSheet } =
  channelInfoBottomSheetStore;
