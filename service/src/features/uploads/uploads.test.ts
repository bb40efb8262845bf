/*
 * Tests uploads from registration to the finished library item, against a running service. The
 * helpers send what the application would send, while `scene.control` holds steps, disturbs
 * transfers and lists pending items. Many tests also look into the folder of stored objects, since
 * a file left behind shows in no answer. As processing goes on in the background, they wait with
 * `until` or `untilIdle` before they compare.
 */
import { mkdtempSync, readFileSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startService } from '../../server';
import { Robin } from '../identity/accounts';
import { memberOf, sceneForEachTest, until, untilIdle } from '../../testing/member';
import { aWav, anAiff, fetchBytes } from '../../testing/sounds';
import { Complete, Discard, ListParts, Register, beginUpload, upload } from '../../testing/upload';

const scene = sceneForEachTest();

const Item = `query ($id: ID!) { assetById(assetId: $id) {
  name parents { id } audioInfo { format duration bitDepth sampleRate } waveform { current } audioStream { urlMp3 } } }`;

const storedFiles = () => readdirSync(join(scene.service.dataDir, 'objects'));
/**
 * Reduces a pending item to its step, state and error, so that a test can compare the whole list
 * at once.
 */
const pendingItems = () =>
  scene.control
    .pendingItems()
    .map(({ processingStep, processingState, error }) => [processingStep, processingState, error]);
const fixture = (name: string) => readFileSync(join(__dirname, 'fixtures', name));

const take = aWav({ channels: 2 });

test('an upload goes through its steps, and then plays in its folder as the newest item', async () => {
  const { control, alex } = scene;
  // Holding this step gives the test time to look at the upload while it is pending.
  control.holdProcessing({ step: 'Transcoding' });
  const id = await upload(alex, take, { fileName: 'Take 1.2.WAV', folderId: 'demos' });
  await until(() => pendingItems()[0]![0] === 'Transcoding');
  // The id is known since registration, but the item exists once `Transcoding` has finished.
  expect(await alex.refusalOf(Item, { id })).toBe('AssetNotFound');
  const count = async () =>
    (await alex.ask('{ folderInfo(folderId: "demos") { libraryItem { itemCount } } }')).folderInfo.libraryItem
      .itemCount;
  // The pending file is already counted, so the number stays at 4 when the item takes its place.
  expect(await count()).toBe(4);

  control.releaseProcessing();
  await untilIdle(scene.service);
  expect(await count()).toBe(4);
  expect(pendingItems()).toEqual([['Transcoding', 'Completed', undefined]]);
  const { folderContent } = await alex.ask(
    '{ folderContent(folderId: "demos", paging: { first: 1 }) { items { name audioStream { urlMp3 } } } }',
  );
  expect(folderContent.items[0]!.name).toBe('Take 1.2');
  expect((await fetchBytes(folderContent.items[0]!.audioStream!.urlMp3)).equals(take)).toBe(true);
  // One file is left: the upload's own name is gone, and a WAV serves as its own stream.
  expect(storedFiles()).toHaveLength(1);
});

// The AIFF row expects `RIFF`, because its stream is a WAV made from it. The other formats are
// streamed as they were sent.
test.each([
  ['wav', 24, 'RIFF', () => aWav({ bitDepth: 24, channels: 2 })],
  ['wav', 32, 'RIFF', () => aWav({ bitDepth: 32 })],
  ['aiff', 24, 'RIFF', anAiff],
  ['mp3', null, 'ID3', () => fixture('chord.mp3')],
  ['flac', 16, 'fLaC', () => fixture('chord.flac')],
  ['ogg', null, 'OggS', () => fixture('chord.ogg')],
])(
  'a %s file of %s bits gets its true length and waveform, and a stream',
  async (format, bitDepth, streamStart, bytes) => {
    // The misleading name shows that the format is read from the bytes.
    const id = await upload(scene.alex, bytes(), { fileName: 'misnamed.txt' });
    await untilIdle(scene.service);
    const { audioInfo, waveform, audioStream } = (await scene.alex.ask(Item, { id })).assetById;
    expect(audioInfo).toMatchObject({ format, bitDepth, sampleRate: 44_100 });
    // The generated sounds last 6 seconds and the fixtures 1, with less than 0.05 seconds of
    // tolerance.
    expect(audioInfo!.duration).toBeCloseTo(format === 'wav' || format === 'aiff' ? 6 : 1, 1);
    // A precision of 1.6 allows a difference of about 0.0126. The two ranges don't overlap, so the
    // waveform has to rise between these points.
    expect([waveform!.current![30], waveform!.current![90]]).toEqual([
      expect.closeTo(0.06, 1.6),
      expect.closeTo(0.12, 1.6),
    ]);
    expect((await fetchBytes(audioStream!.urlMp3)).toString('latin1', 0, streamStart.length)).toBe(
      streamStart,
    );
  },
);

test("an M4A file is kept with its length, though it can't be drawn or mastered", async () => {
  const id = await upload(scene.alex, fixture('chord.m4a'), { isMaster: true });
  await untilIdle(scene.service);
  const { assetById } = await scene.alex.ask(Item, { id });
  expect(assetById).toMatchObject({
    audioInfo: { format: 'm4a', duration: expect.closeTo(1, 1) },
    waveform: null,
  });
  // The preview fails after the item was added, so the item stays.
  expect(pendingItems()).toEqual([['Preview', 'Failed', 'InvalidAudioFormat']]);
});

// `Buffer.from(take)` copies the sound before zeros are written into it. A `subarray` shares its
// memory, and filling one would spoil `take` for the other tests. The zeros cover bytes 22 to 35,
// where a WAV header holds its channel count, sample rate and bit depth.
test.each([
  ['an empty file', Buffer.alloc(0), 'FileTooShort'],
  ['a header without sound', take.subarray(0, 44), 'FileTooShort'],
  ['a text', Buffer.from('Shopping list: strings, picks'), 'InvalidAudioFormat'],
  ['a tag without sound', Buffer.from('ID3'.padEnd(5000, 'x')), 'InvalidAudioFormat'],
  ['half a header', take.subarray(0, 30), 'FileReadingException'],
  ['a header of zeros', Buffer.from(take).fill(0, 22, 36), 'FileReadingException'],
])('%s fails with its reason and leaves no file', async (_, bytes, error) => {
  await upload(scene.alex, bytes);
  await untilIdle(scene.service);
  expect(pendingItems()).toEqual([['Metadata', 'Failed', error]]);
  // Waits, since the files may go a moment after the failure is listed.
  await until(() => storedFiles().length === 0);
});

test('only the signed request stores a part, and only its owner completes it, with the right tag', async () => {
  const { alex } = scene;
  const { uploadId, put } = await beginUpload(alex);
  // Each entry replaces one header of a valid request: the signature, the date it was made for, or
  // the content type that must stay empty.
  const forged = [
    { authorization: 'x' },
    { 'x-amz-date': '20200101T000000Z' },
    { 'Content-Type': 'audio/wav' },
  ] as const;
  for (const headers of forged) expect((await put(take.subarray(0, 99), headers)).status).toBe(403);
  // None of the refused requests left a part.
  expect((await alex.ask(ListParts, { uploadId })).listUploadParts.parts).toEqual([]);

  const eTag = (await put(take)).headers.get('etag');
  expect((await alex.ask(ListParts, { uploadId })).listUploadParts.parts).toEqual([
    { Size: take.length, ETag: eTag },
  ]);
  const robin = memberOf(scene.service, Robin);
  await robin.ask(Discard, { ids: [] });
  expect(await robin.refusalOf(Complete, { uploadId, eTag })).toBe('UploadNotFound');
  // A wrong tag leaves the upload open, so the right one still succeeds on the next line. After
  // that the upload is closed, and the same request finds nothing.
  expect(await alex.refusalOf(Complete, { uploadId, eTag: 'other' })).toBe('InvalidPart');
  expect(await alex.refusalOf(Complete, { uploadId, eTag })).toBeUndefined();
  expect(await alex.refusalOf(Complete, { uploadId, eTag })).toBe('UploadNotFound');
});

test('a transfer that is broken off or discarded midway leaves nothing behind', async () => {
  const { alex, control } = scene;
  const { uploadId, pendingItemId, put } = await beginUpload(alex);
  // Breaks one transfer. The upload itself stays open, which is why its parts can still be listed,
  // as an empty list.
  control.disturbTransfers({ direction: 'upload', breakAfterBytes: 5000, times: 1 });
  await expect(put(take)).rejects.toThrow();
  await until(() => storedFiles().length === 0);
  expect((await alex.ask(ListParts, { uploadId })).listUploadParts.parts).toEqual([]);

  control.disturbTransfers({ direction: 'upload', stallAfterBytes: 5000 });
  // Becomes false for a refusal as well as for a broken connection. Handling the rejection here
  // keeps it from going unhandled while the test waits for other things.
  const isAccepted = put(take).then(
    ({ ok }) => ok,
    () => false,
  );
  // The stalled transfer has begun its file, so the discard really hits it midway.
  await until(() => storedFiles().length === 1);
  await alex.ask(Discard, { ids: [pendingItemId] });
  // Lets the stalled transfer go on, to meet an upload that no longer exists.
  control.calmTransfers();
  expect(await isAccepted).toBe(false);
  await until(() => storedFiles().length === 0);
  expect([await alex.refusalOf(ListParts, { uploadId }), pendingItems()]).toEqual(['UploadNotFound', []]);
});

test('a reached quota is refused, and listed as a failed item', async () => {
  // The quota goes to Alex by default, whose library at the start already holds more than 1000
  // bytes.
  scene.control.setQuota({ bytes: 1000 });
  expect(await scene.alex.refusalOf(Register, { input: { fileName: 'Take.wav' } })).toBe('QuotaReached');
  expect(pendingItems()).toEqual([['Upload', 'Failed', 'QuotaReached']]);
});

test('an upload whose folder is deleted meanwhile lands at the top', async () => {
  // The folder has to exist at registration, where it is looked up, and be gone when the item is
  // added.
  scene.control.holdProcessing();
  const id = await upload(scene.alex, take, { folderId: 'archive' });
  scene.control.deleteItem({ id: 'archive' });
  scene.control.releaseProcessing();
  await untilIdle(scene.service);
  expect((await scene.alex.ask('{ library(paging: { first: 1 }) { items { id } } }')).library.items).toEqual([
    { id },
  ]);
});

test('a restart takes up the processing, with the stems that were asked for', async () => {
  // Both services use this folder, so the second one finds what the first one saved.
  const dataDir = mkdtempSync(join(tmpdir(), 'tavro-'));
  const first = await startService({ dataDir });
  // Keeps the job unfinished until the first service closes. The hold isn't released, and the
  // second service finishes without it.
  first.control.holdProcessing();
  await upload(memberOf(first, Robin), take, { stems: ['Bass'] });
  await first.close();

  const second = await startService({ dataDir });
  second.control.configure({ pace: 0 });
  await untilIdle(second, Robin);
  const names = second.control.libraryItems({ userId: Robin }).map(({ name }) => name);
  await second.close();
  rmSync(dataDir, { recursive: true });
  expect(names).toEqual(['Take', 'Take - Bass']);
});
