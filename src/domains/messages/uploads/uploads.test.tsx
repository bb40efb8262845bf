/*
 * Checks the chat upload helpers along the path of a file: which names have a kind, what picking
 * returns and tells the user, how each upload state is worded, and how the store keeps channels
 * apart. Only the document picker is replaced, so the size limit and the toasts come from the
 * application's own code. The stores are shared between tests, which is why the picking tests
 * reset the notifications first.
 */
import { notificationStore } from '#/designsystem';
import { pickDocument } from '#/platform/documentPicker';
import { chatUploadsStore, resetChatUploads, uploadsOf, type ChatUploadFile } from './chatUploadsStore';
import { getChatAssetType } from './getChatAssetType';
import { uploadItem } from './itemsToUpload';
import { pickFile } from './pickFile';

// Jest lifts this call above the imports, so pickFile already receives the fake picker.
jest.mock('#/platform/documentPicker', () => ({ pickDocument: jest.fn() }));

// Capitals do not matter, as Take.WAV shows. A bare "wav" has no dot and "take.wav." ends in one,
// so neither has a kind, and gif and svg are not accepted although they are pictures.
test.each([
  ['Take.WAV', 'Audio'],
  ['cover.jpe', 'Image'],
  ['clip.webm', 'Video'],
  ['rider.pdf', 'Text'],
  ['stems.tar.zip', 'Raw'],
  ['wav', undefined],
  ['take.wav.', undefined],
  ['loop.gif', undefined],
  ['logo.svg', undefined],
])('%s is of the kind %s', (name, kind) => expect(getChatAssetType(name)).toBe(kind));

describe('picking', () => {
  // Comparing the whole list means that a second, unexpected toast fails a test too.
  const toasts = () =>
    [...notificationStore.getState().notificationsMap.values()].map(({ content }) => content);
  beforeEach(() => notificationStore.reset());

  // The limit is 500 * 1024 * 1024 = 524,288,000 bytes and is itself allowed; one byte more is
  // refused. A file of unknown size passes.
  test.each([
    ['a.wav', 524_288_000, undefined],
    ['a.wav', undefined, undefined],
    ['a.wav', 524_288_001, 'a.wav - File size exceeds limit'],
    ['a.exe', 1, 'Sorry, this file type is not supported'],
    ['', 1, 'Sorry, this file type is not supported'],
  ])('"%s" of %s bytes: %s', async (name, size, refusal) => {
    const file = { name, size, uri: 'file://a' };
    jest.mocked(pickDocument).mockResolvedValue(file);
    // toBe asks for the very object the picker gave, not an equal copy.
    expect(await pickFile()).toBe(refusal ? undefined : file);
    expect(toasts()).toEqual(refusal ? [refusal] : []);
  });

  test('a picker that fails is told of', async () => {
    jest.mocked(pickDocument).mockRejectedValue(new Error('No provider'));
    expect(await pickFile()).toBeUndefined();
    expect(toasts()).toEqual(['Oops! Something went wrong']);
  });
});

// The columns are state, name, size in bytes, megabytes written, type and subtitle. In the failed
// and canceled rows progress exists as well, which shows that the state outranks it.
test.each<[ChatUploadFile['state'], string, number | undefined, number | undefined, string, string]>([
  ['InProgress', 'a.wav', 5e6, undefined, 'Processing', 'Uploading...'],
  ['InProgress', 'a.wav', 5e6, 0, 'Processing', 'Uploading...'],
  ['InProgress', 'a.wav', 5e6, 2.5, 'Processing', '2.5/5.0 MB'],
  ['Completed', 'a.wav', 1_048_575, 5, 'Audio', 'WAV 1024 KB'],
  ['Completed', 'a.png', 1_048_576, 5, 'Image', 'PNG 1.0 MB'],
  ['Completed', 'a.zip', undefined, 5, 'Generic', 'ZIP'],
  ['Failed', 'a.wav', 1, 1, 'Failed', 'Upload failed'],
  ['Canceled', 'a.wav', 1, 1, 'Generic', 'Upload canceled'],
])('%s, %s of %s bytes with %s MB sent shows as %s: %s', (state, name, size, written, type, subtitle) => {
  const upload = { id: '1', channelId: 'band', state, file: { name, size, uri: '' } };
  // An undefined amount stands for an upload with no progress entry; the total is 5 in all other
  // rows.
  const progress = written === undefined ? undefined : { written, total: 5 };
  expect(uploadItem(upload, progress)).toMatchObject({ type, subtitle });
});

// Two channels hold one upload each, and only one channel is cleared.
test('a channel clears only its own uploads, and late news brings none back', () => {
  const file = { name: 'a.wav', uri: '' };
  chatUploadsStore.addUploadFile('1', file, 'band');
  chatUploadsStore.addUploadFile('2', file, 'duo');
  resetChatUploads('duo');
  // These calls play the part of a transfer that reports after its entry has gone; neither may
  // create an entry again.
  chatUploadsStore.updateUploadFileState('2', 'Completed');
  chatUploadsStore.updateUploadFileProgress('2', { written: 1, total: 2 });
  expect([uploadsOf('band').length, uploadsOf('duo').length]).toEqual([1, 0]);
  expect(chatUploadsStore.getState().uploadFilesProgress.size).toBe(0);
});
