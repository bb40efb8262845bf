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
  LibraryFiltersBottomSheet,
  LibraryItemInfo,
  CreateFolderBottomSheet,
  RenameItemBottomSheet,
  useLibraryMenu,
  PendingItemsBottomSheet,
  PendingLibraryItemsStoreContextProvider,
} from '#/domains/library';
import { useCatalogueOverride } from './useCatalogueOverride';

function PlayerSheet() {
  return <AssetPlayerV2BottomSheet ItemInfo={LibraryItemInfo} {...useLibraryMenu()} />;
}

/** Each is mounted here, once, and opens when a feature changes its store. */
function AppWideSheets() {
  const { shouldOverrideProdBehaviour } = useCatalogueOverride();
  if (shouldOverrideProdBehaviour) return null;
  return (
    <>
      <PendingItemsBottomSheet />
      <LibraryFiltersBottomSheet />
      <DownloadBottomSheet />
      <PlayerSheet />
      <CreateFolderBottomSheet />
      <RenameItemBottomSheet />
      <BottomActionSheet />
      <ConfirmBottomSheet />
    </>
  );
}

export function BottomSheetProviders({ children }: PropsWithChildren) {
  return (
    <PendingLibraryItemsStoreContextProvider>
      <BottomSheetModalProvider>
        <BottomSheetContextWrapper>
          {children}
          <AppWideSheets />
        </BottomSheetContextWrapper>
      </BottomSheetModalProvider>
    </PendingLibraryItemsStoreContextProvider>
  );
}
