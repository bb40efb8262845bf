import { useEffect, useState } from 'react';
import { BottomSheetModalProvider } from '#/designsystem';
import { OpenButton, type Meta, type StoryObj } from '#/devtools/storyKit';
import { libraryUploadsStore } from '../../upload/libraryUploadsStore';
import { anUploadFile } from '../../upload/stories/mocks';
import type { PendingItem } from '../mapRequiredPendingItemsData';
import { PendingLibraryItemsTypeStoreContextProvider } from '../PendingLibraryItemsStoreContext';
import {
  aFailedStoreLibraryPendingItem,
  anUploadFailedStoreLibraryPendingItem,
  anUploadingStoreLibraryPendingItem,
  aPendingLibraryItemsTypeStoreContextState,
  aPendingLibraryItemsTypeTavroStoreContext,
  aStoreLibraryPendingItem,
} from '../stories/mocks';
import { PendingItemsBottomSheet } from './PendingItemsBottomSheet';

type Args = { isLoading: boolean; pendingItems: PendingItem[] };

const { id, file } = anUploadFile({ id: 'assetId1' });

/** The store also holds the member's real uploads and is not put back, so only this entry comes and goes. */
function inventUpload() {
  libraryUploadsStore.addUploadFile(id, file);
  libraryUploadsStore.updateUploadFileAssetId(id, id);
  libraryUploadsStore.updateUploadFileProgress(id, { written: 13, total: 54 });
  return () => libraryUploadsStore.removeUploadFile(id);
}

function PendingItemsStory({ isLoading, pendingItems }: Args) {
  // Not the application's own store, whose sheet closes as soon as the member has nothing pending.
  const [openCount, setOpenCount] = useState(0);
  useEffect(() => (pendingItems.length > 0 ? inventUpload() : undefined), [pendingItems]);
  const state = aPendingLibraryItemsTypeStoreContextState({
    isBottomSheetVisible: openCount > 0,
    isPendingItemsLoading: isLoading,
    workInProgressItems: pendingItems,
  });
  // The sheet's content is drawn in the host, so the store must lie around that.
  return (
    <PendingLibraryItemsTypeStoreContextProvider store={aPendingLibraryItemsTypeTavroStoreContext({ state })}>
      <BottomSheetModalProvider>
        <OpenButton onPress={() => setOpenCount(openCount + 1)} />
        <PendingItemsBottomSheet key={openCount} />
      </BottomSheetModalProvider>
    </PendingLibraryItemsTypeStoreContextProvider>
  );
}

export default {
  title: 'Domains/Library/Components/PendingItemsBottomSheet',
  component: PendingItemsStory,
  argTypes: { isLoading: { control: 'boolean' }, pendingItems: { control: 'object' } },
} satisfies Meta<Args>;

export const WithAllKinds: StoryObj<Args> = {
  args: {
    isLoading: false,
    pendingItems: [
      anUploadingStoreLibraryPendingItem({ id }),
      aStoreLibraryPendingItem({ id: 'assetId3', name: 'Mastering file name' }),
      anUploadFailedStoreLibraryPendingItem({
        id: 'assetId2',
        name: 'Uploading file name that should failed',
      }),
      aFailedStoreLibraryPendingItem({ id: 'assetId4', name: 'Failed file name' }),
    ],
  },
};
export const Empty: StoryObj<Args> = { args: { isLoading: false, pendingItems: [] } };
export const Loading: StoryObj<Args> = { args: { isLoading: true, pendingItems: [] } };
