/*
 * Builds Apollo and store mocks for the stories of the pending items sheet. The state and actions
 * builders are typed by the real hook's return type, so a field added there must be added here
 * before this compiles. The item builders start from the generated schema mock and differ in step,
 * state and error.
 */
import { aLibraryPendingItem, aLibraryPendingItemsFeed } from '#/devtools/schemaMocks.generated';
import { emptyAsyncFunction, mockBuilder } from '#/devtools/storyKit';
import { apolloMockBuilder } from '#/identity/graphql/mocks';
import type { PendingItem } from '../mapRequiredPendingItemsData';
import { LibraryPendingItemsQuery } from '../../cache/pendingItems.generated';
import type { PendingLibraryItemsStore } from '../usePendingLibraryItemsStore';

export const aLibraryPendingItemsQueryMock = apolloMockBuilder({
  query: LibraryPendingItemsQuery,
  result: { libraryPendingItems: aLibraryPendingItemsFeed() },
});

export const aPendingLibraryItemsTypeStoreContextState = mockBuilder<PendingLibraryItemsStore['state']>({
  isBottomSheetVisible: false,
  hasPendingItems: false,
  hasItemsFailed: false,
  hasItemsInProgress: false,
  sumOfItemsInProgress: 0,
  workInProgressItems: [],
  isPendingItemsLoading: false,
  isCancelInProgress: false,
  isCancelingAllInProgress: false,
});

export const aPendingLibraryItemsTypeStoreContextActions = mockBuilder<PendingLibraryItemsStore['actions']>({
  onPendingItemProcessingTrayCTA: emptyAsyncFunction,
  dismissBottomSheet: emptyAsyncFunction,
  refetch: emptyAsyncFunction,
  cancelAll: emptyAsyncFunction,
  // Curried like the real action: called with an item while drawing, it gives back the handler
  // that runs on press.
  cancelPendingItem: () => emptyAsyncFunction,
  onRowPress: () => emptyAsyncFunction,
  cancelPendingItemsByIds: emptyAsyncFunction,
});

/**
 * Both builders are called while the module loads, so their constants have to stand above this
 * one.
 */
export const aPendingLibraryItemsTypeTavroStoreContext = mockBuilder<PendingLibraryItemsStore>({
  actions: aPendingLibraryItemsTypeStoreContextActions(),
  state: aPendingLibraryItemsTypeStoreContextState(),
});

/**
 * The traits are spread last and so win over the id, type and name given here. Items built without
 * an id of their own share 'pending-id', so a list of several needs distinct ids.
 */
const pendingItemBuilder = (name: string, traits: Partial<PendingItem>) =>
  mockBuilder<PendingItem>(aLibraryPendingItem({ id: 'pending-id', assetType: 'Audio', name, ...traits }));

export const aStoreLibraryPendingItem = pendingItemBuilder('File name', {
  processingStep: 'Mastering',
  processingState: 'InProgress',
});
export const aFailedStoreLibraryPendingItem = pendingItemBuilder('File name', {
  processingStep: 'Upload',
  processingState: 'Failed',
  error: 'FileTooShort',
});
export const anUploadingStoreLibraryPendingItem = pendingItemBuilder('Uploading file name', {
  processingStep: 'Upload',
  processingState: 'InProgress',
});
/**
 * Bears the name of the uploading item but fails a step later, at Transcoding, with a general
 * exception.
 */
export const anUploadFailedStoreLibraryPendingItem = pendingItemBuilder('Uploading file name', {
  processingStep: 'Transcoding',
  processingState: 'Failed',
  error: 'Exception',
});
