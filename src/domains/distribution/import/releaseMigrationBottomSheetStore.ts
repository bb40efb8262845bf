import { BottomSheetKeys, createSheetStore } from '#/designsystem';

export const [releaseMigrationBottomSheetStore, useReleaseMigrationBottomSheetStore] = createSheetStore(
  'releaseMigrationBottomSheetStore',
  BottomSheetKeys.RELEASE_MIGRATION,
);

export const { open: openReleaseMigrationBottomSheet, close: closeReleaseMigrationBottomSheet } =
  releaseMigrationBottomSheetStore;
