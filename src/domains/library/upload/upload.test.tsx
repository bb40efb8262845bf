/*
 * Drives whole uploads through the hook, with a test service for the mutations and an in-memory
 * disk for the transfer. Each case makes one step fail, stops the upload or ends the session at a
 * chosen moment. It then compares the entry in the uploads store, the steps the service was asked
 * for, the toasts and the folder's count. The stores are module-wide, so they are reset before
 * each test.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { pickAFile_notThrowable } from '#/core/upload';
import { notificationStore } from '#/designsystem';
import { resetUserStores } from '#/foundation/store';
import { pickDocument } from '#/platform/documentPicker';
import { disk, resetDisk } from '#/testing/memoryFiles';
import { connectToService } from '#/testing/renderWithService';
import { LibraryPendingItemsQuery } from '../pending';
import { DiscardLibraryPendingItemsMutation } from '../cache/pendingItems.generated';
import { libraryUploadsStore } from './libraryUploadsStore';
import { stopUpload } from './stopUpload';
import { useUploadLibraryFile } from './useUploadLibraryFile';

const file = { name: 'Take.wav', uri: 'content://take' };
/**
 * The size must not be 0: a part without bytes makes the upload fail, as one of the cases below
 * shows.
 */
const Part = { LastModified: '2026-01-01T00:00:00Z', Size: 5, PartNumber: 1, ETag: 'tag' };
/**
 * Listed in the order in which an upload asks for them, so a slice from the start describes how
 * far it got. Registration comes earlier and is left out.
 */
const Steps = ['prepareUploadPart', 'listUploadParts', 'completeMultipartUpload'];

const toasts = () =>
  [...notificationStore.getState().notificationsMap.values()].map(({ content }) => content);
const entries = () => [...libraryUploadsStore.getState().uploadFiles.values()];

type Control = ReturnType<typeof connectToService>['control'];

const demosOf = (control: Control) => control.libraryItems().find(({ name }) => name === 'Demos')!.id;

/** The bytes go to the disk in memory, so the service is told to answer as if they had reached it. */
function connect(arrange?: (control: Control) => unknown) {
  const { client, control, wrapper } = connectToService();
  const { uploadLibraryFile } = renderHook(useUploadLibraryFile, { wrapper }).result.current;
  // Keeps the pending items query watched, as a mounted screen would.
  client.watchQuery({ query: LibraryPendingItemsQuery }).subscribe(() => {});
  // The case's own replies are registered ahead of the two standing ones below. The cases with an
  // empty part or a refused completion rely on theirs taking precedence for the same operation.
  arrange?.(control);
  control.fail({ name: 'listUploadParts', data: { listUploadParts: { parts: [Part] } } });
  control.fail({ name: 'completeMultipartUpload', data: { completeMultipartUpload: { uploadId: 'done' } } });
  const askedSteps = () => Steps.filter((name) => control.requests({ name }).length > 0);
  // Reads the folder's normalized record straight from the cache. The result is undefined as long
  // as no count has been written there.
  const countOf = (id: string) =>
    (client.cache.extract() as Record<string, { itemCount?: number }>)[`LibraryItem:${id}`]?.itemCount;
  return { uploadLibraryFile, client, control, askedSteps, countOf };
}

beforeEach(() => {
  resetDisk();
  disk.entries.set(file.uri, 'audio');
  libraryUploadsStore.reset();
  notificationStore.reset();
});

// The limit is 500 × 1024 × 1024 = 524,288,000 bytes and is itself still accepted; one byte more
// is refused with a toast. A file of unknown size is let through.
test.each([
  [524_288_000, true, []],
  [undefined, true, []],
  [524_288_001, false, ['Take.wav - File size exceeds limit']],
])('a picked file of %s bytes is taken: %s', async (size, isTaken, expectedToasts) => {
  jest.mocked(pickDocument).mockResolvedValueOnce({ ...file, size });
  expect([!!(await pickAFile_notThrowable()), toasts()]).toEqual([isTaken, expectedToasts]);
});

test('an upload into a folder carries its options, completes with the listed part and counts there', async () => {
  const { uploadLibraryFile, control, countOf } = connect();
  const folderId = demosOf(control);
  // The empty interactionSource is deliberate: the request must carry the default source in its
  // place.
  await uploadLibraryFile(file, { folderId, interactionSource: '', stems: ['Bass'] });

  expect(control.requests({ name: 'createAssetMultipartUpload' })[0]?.variables).toEqual({
    input: {
      fileName: 'Take.wav',
      isMaster: false,
      folderId,
      interactionSource: 'New Action - Upload',
      stems: ['Bass'],
    },
  });
  expect(control.requests({ name: 'completeMultipartUpload' })).toMatchObject([
    { variables: { input: { parts: [{ partNumber: 1, eTag: 'tag' }] } } },
  ]);
  expect(entries()).toMatchObject([{ state: 'Completed' }]);
  expect(countOf(folderId)).toBe(1);
});

test.each<[string, (control: Control) => unknown, string[]]>([
  ['a reached quota', (control) => control.setQuota({ bytes: 0 }), []],
  [
    'no connection',
    (control) => control.fail({ name: 'createAssetMultipartUpload', network: true }),
    ['Failed to upload a file'],
  ],
  [
    'an empty reply',
    (control) =>
      control.fail({ name: 'createAssetMultipartUpload', data: { createAssetMultipartUpload: null } }),
    ['Failed to upload a file'],
  ],
])('a registration that meets %s makes no entry', async (_, arrange, expectedToasts) => {
  // No entry exists because one is added only after a successful registration. The quota case
  // expects no toast, as its message belongs to the failed pending item.
  await connect(arrange).uploadLibraryFile(file);
  expect([entries(), toasts()]).toEqual([[], expectedToasts]);
});

// The number says how many of Steps were asked for. A refused transfer gives 1: the address was
// fetched, but the parts were never listed. A refused completion gives 3, since the request itself
// was made.
test.each<[string, (control: Control) => unknown, number]>([
  [
    'no address',
    (control) => control.fail({ name: 'prepareUploadPart', data: { prepareUploadPart: null } }),
    1,
  ],
  ['a refused transfer', () => (disk.answer = () => ({ status: 500 })), 1],
  [
    'an empty part',
    (control) =>
      control.fail({ name: 'listUploadParts', data: { listUploadParts: { parts: [{ ...Part, Size: 0 }] } } }),
    2,
  ],
  [
    'a refused completion',
    (control) => control.fail({ name: 'completeMultipartUpload', problem: 'InvalidPart' }),
    3,
  ],
])('%s fails the upload, and no step follows', async (_, arrange, steps) => {
  const { uploadLibraryFile, control, askedSteps, countOf } = connect(arrange);
  const folderId = demosOf(control);
  await uploadLibraryFile(file, { folderId });

  expect(entries()).toMatchObject([{ state: 'Failed' }]);
  // The undefined count shows that a failed upload leaves the folder's number alone. No toast is
  // due either, because the pending item's row reports the failure.
  expect([askedSteps(), countOf(folderId), toasts()]).toEqual([Steps.slice(0, steps), undefined, []]);
});

// FileTooShort needs both conditions: a size of 0 and a failure in the listing of parts. Size 0
// with no upload address, or size 5 with no parts, fails without a reason.
test.each([
  [0, 'listUploadParts', 'FileTooShort'],
  [0, 'prepareUploadPart', undefined],
  [5, 'listUploadParts', undefined],
])('a file of the size %d that gets nothing from %s fails with the reason %s', async (size, name, reason) => {
  const { uploadLibraryFile } = connect((control) => control.fail({ name, data: { [name]: null } }));
  await uploadLibraryFile({ ...file, size });
  expect(entries().map(({ state, error }) => [state, error])).toEqual([['Failed', reason]]);
});

// The number counts the transfers that reached the disk. Only a stop at the delete step comes
// after the transfer, so only that row expects 1.
test.each([
  ['the registration', 0],
  ['copyPicked', 0],
  ['transfer 1', 0],
  ['delete', 1],
])('an upload stopped at %s is never completed', async (moment, arrived) => {
  const { uploadLibraryFile, askedSteps } = connect();
  const stopAt = (step: string) => step === moment && entries().forEach(({ id }) => stopUpload(id));
  disk.turn = async (step) => void stopAt(step);
  // The first store change after this point is the new entry being added, which marks the
  // registration. Unsubscribing comes first because stopUpload changes the store too and would
  // call the listener again.
  const unsubscribe = libraryUploadsStore.subscribe(() => {
    unsubscribe();
    stopAt('the registration');
  });
  await uploadLibraryFile(file);

  expect(entries()).toMatchObject([{ state: 'Canceled' }]);
  // Even a stop at registration expects prepareUploadPart to have been asked, because the first
  // check comes after that request.
  expect([askedSteps(), disk.uploads.length, toasts()]).toEqual([['prepareUploadPart'], arrived, []]);
});

test('an upload ends with the session, and its owner finds it failed', async () => {
  const { uploadLibraryFile, askedSteps } = connect();
  // Ends the session in the middle of the transfer. The entry can still be read afterwards because
  // this store outlives its user.
  disk.turn = async (step) => (step === 'transfer 1' ? resetUserStores() : undefined);
  await uploadLibraryFile(file);

  expect(entries()).toMatchObject([{ state: 'Failed' }]);
  expect([askedSteps(), disk.uploads, toasts()]).toEqual([['prepareUploadPart'], [], []]);
});

test('an upload whose pending item was discarded elsewhere says that it failed', async () => {
  const { uploadLibraryFile, client, control } = connect();
  control.heal();
  disk.turn = async (step) => {
    if (step === 'transfer 1')
      await client.mutate({ mutation: DiscardLibraryPendingItemsMutation, variables: { ids: [] } });
  };
  await uploadLibraryFile(file);
  // Waiting is needed because the upload's promise resolves before the pending items have been
  // fetched again and the toast is decided.
  await waitFor(() => expect(toasts()).toEqual(['Failed to upload a file']));
});
