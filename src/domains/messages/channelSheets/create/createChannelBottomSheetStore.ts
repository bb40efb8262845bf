import { BottomSheetKeys, createSheetStore } from '#/designsystem';

export const [createChannelBottomSheetStore, useCreateChannelBottomSheetStore] = createSheetStore(
  'createChannelBottomSheetStore',
  BottomSheetKeys.CREATE_CHANNEL,
);

export const { open: openCreateChannelBottomSheet, close: closeCreateChannelBottomSheet } =
  createChannelBottomSheetStore;
