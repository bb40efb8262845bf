import type { PropsWithChildren } from 'react';
import { DownloadBottomSheet } from '#/core/download';
import { AssetPlayerV2BottomSheet } from '#/core/player';
import {
  BottomActionSheet,
  BottomSheetContextWrapper,
  BottomSheetModalProvider,
  ConfirmBottomSheet,
} from '#/designsystem';
import {
  LibraryItemInfo,
  PendingItemsBottomSheet,
  PendingLibraryItemsStoreContextProvider,
} from '#/domains/library';

/** Each application-wide sheet is mounted here, once, and opens when a feature changes its store. */
export function BottomSheetProviders({ children }: PropsWithChildren) {
  return (
    <PendingLibraryItemsStoreContextProvider>
      <BottomSheetModalProvider>
        <BottomSheetContextWrapper>
          {children}
          <PendingItemsBottomSheet />
          <DownloadBottomSheet />
          <AssetPlayerV2BottomSheet ItemInfo={LibraryItemInfo} />
          <BottomActionSheet />
          <ConfirmBottomSheet />
        </BottomSheetContextWrapper>
      </BottomSheetModalProvider>
    </PendingLibraryItemsStoreContextProvider>
  );
}
