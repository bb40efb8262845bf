/*
 * Surrounds the signed-in screens with the contexts that bottom sheets need and mounts the shared
 * sheets after them. Screens and sheets sit under the same providers, so both see one store of
 * pending library items.
 */
import type { PropsWithChildren } from 'react';
import { DownloadBottomSheet } from '#/core/download';
import {
  BottomActionSheet,
  BottomSheetContextWrapper,
  BottomSheetModalProvider,
  ConfirmBottomSheet,
} from '#/designsystem';
import { ReleasesSheets } from '#/domains/distribution';
import { LibrarySheets, PendingLibraryItemsStoreContextProvider } from '#/domains/library';
import { MessagesSheets } from '#/domains/messages';
import { useCatalogueOverride } from './useCatalogueOverride';

/** Each is mounted here, once, and opens when a feature changes its store. */
function AppWideSheets() {
  const { shouldOverrideProdBehaviour } = useCatalogueOverride();
  // Returning null unmounts all the shared sheets at once, and they mount afresh when the
  // catalogue is left.
  if (shouldOverrideProdBehaviour) return null;
  return (
    <>
      <LibrarySheets />
      <MessagesSheets />
      <ReleasesSheets />
      <DownloadBottomSheet />
      <BottomActionSheet />
      <ConfirmBottomSheet />
    </>
  );
}

/**
 * AppWideSheets must stay inside the innermost wrapper, or its sheets would lose the contexts set
 * up here.
 */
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
