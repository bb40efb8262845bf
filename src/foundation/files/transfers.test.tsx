/*
 * Runs the upload and download code against an in-memory disk, with no device or network. Tests
 * script the disk through disk.answer, which decides a transfer's response, and disk.turn, which
 * is given the name of a step, so that an abort or the user's going can fall exactly there. They
 * then look at what is left: the recorded uploads, the files below a folder and the reported
 * progress.
 */
import { resetUserStores } from '#/foundation/store';
import { disk, filesBelow, resetDisk } from '#/testing/memoryFiles';
import { isUploadCancelledError, MobileFileManager, nativeUpload } from '.';

const Picked = 'content://picked';
const manager = new MobileFileManager('base');
const upload = (uploadId: string, estimatedSizeInBytes?: number) => ({
  localFile: Picked,
  uploadUrl: `https://storage/${uploadId}`,
  uploadId,
  estimatedSizeInBytes,
});
/**
 * The url is the name doubled, which is how a scripted answer tells files apart: 'c' is asked for
 * as 'cc'.
 */
const download = (name: string, estimatedSizeInBytes?: number) => ({
  url: `${name}${name}`,
  relativeUri: `group/${name}`,
  estimatedSizeInBytes,
});

/**
 * Gives a signal that is aborted beforehand for 'the start', or else when the disk reaches the
 * named step.
 */
function abortAt(moment: string) {
  const controller = new AbortController();
  if (moment === 'the start') controller.abort();
  disk.turn = async (step) => {
    if (step === moment) controller.abort();
  };
  return controller.signal;
}

beforeEach(() => {
  resetDisk();
  disk.entries.set(Picked, 'x'.repeat(4_691_356));
});

describe('one upload', () => {
  const params = { fileUri: Picked, fileId: 'one', uploadUrl: 'https://storage/one' };
  const callbacks = () => ({
    setUploadTask: jest.fn(),
    onUploadProgress: jest.fn(),
    onUploadProgressDone: jest.fn(),
  });

  test('sends exactly the signed headers and reports megabytes', async () => {
    const told = callbacks();
    await nativeUpload({ ...params, rawHeaders: { authorization: 'signed', amzDate: 'today' } }, told);

    expect(disk.uploads.map(({ headers }) => Object.entries(headers).join('|'))).toEqual([
      'Content-Type, |authorization,signed|x-amz-date,today',
    ]);
    // The first report comes at half of 4,691,356 bytes: 2,345,678 rounds to 2.35 and the whole to
    // 4.69.
    expect(told.onUploadProgress).toHaveBeenNthCalledWith(1, 'one', { written: 2.35, total: 4.69 });
    expect(filesBelow('file:///cache')).toEqual({});
  });

  // The last column counts the done callbacks: a 204 is an answer and calls it before failing,
  // while a cut connection rejects earlier.
  test.each([
    [{ status: 204 }, { message: 'Error while uploading file', respInfo: 204 }, 1],
    [{ isCut: true }, { message: 'Network request failed' }, 0],
  ])('fails on %j and leaves no copy', async (answer, error, endsTold) => {
    disk.answer = () => answer;
    const told = callbacks();
    await expect(nativeUpload(params, told)).rejects.toMatchObject(error);
    expect(told.onUploadProgressDone).toHaveBeenCalledTimes(endsTold);
    expect(filesBelow('file:///cache')).toEqual({});
  });

  test('refuses an id that leads out of the cache, before it touches a file', async () => {
    disk.turn = jest.fn();
    await expect(nativeUpload({ ...params, fileId: '..' }, callbacks())).rejects.toThrow('can not name');
    expect(disk.turn).not.toHaveBeenCalled();
  });
});

test.each(['the start', 'copyPicked', 'transfer 1'])(
  'an upload aborted at %s never arrives',
  async (moment) => {
    // The catch turns the rejection into a value; an upload that went through would give undefined
    // and fail the check.
    const error: unknown = await manager.upload([upload('a')], undefined, abortAt(moment)).catch((e) => e);
    expect(isUploadCancelledError(error)).toBe(true);
    expect(disk.uploads).toEqual([]);
    expect(filesBelow('file:///cache')).toEqual({});
  },
);

test.each(['the start', 'makeDirectory', 'transfer 1'])(
  'a download aborted at %s leaves nothing',
  async (moment) => {
    await manager.download([download('a'), download('b')], undefined, abortAt(moment));
    expect(filesBelow(manager.baseUri)).toEqual({});
  },
);

test.each(['copyPicked', 'makeDirectory', 'transfer 1'])(
  'transfers without a signal end with their user, who goes at %s',
  async (moment) => {
    disk.turn = async (step) => (step === moment ? resetUserStores() : undefined);
    // Copying happens in uploads and folder making in downloads, so those moments test one
    // direction; 'transfer 1' tests both.
    if (moment !== 'makeDirectory') await expect(manager.upload([upload('a')])).rejects.toThrow('canceled');
    if (moment !== 'copyPicked') await manager.download([download('a')]);
    expect([disk.uploads, filesBelow('file://')]).toEqual([[], {}]);
  },
);

test('several transfers have one progress, and none without an estimate for each', async () => {
  const fractions: number[] = [];
  const note = ({ progress }: { progress: number }) => void fractions.push(progress);
  await manager.download([download('a', 2), download('b')], note);
  await manager.download([download('a', 2), download('b', 2)], note);
  // The first call adds nothing, as b has no estimate. In the second, four reports raise the sum
  // by 1 byte each, out of a total of 4.
  expect(fractions.splice(0)).toEqual([0.25, 0.5, 0.75, 1]);

  await manager.upload([upload('a', 4_690_000), upload('b', 4_690_000)], note);
  // 2,350,000 of 9,380,000 bytes is 0.2505, near enough to 0.25.
  expect(fractions.at(0)).toBeCloseTo(0.25);
  expect(fractions.at(-1)).toBeCloseTo(1);
});

test('error pages are not kept, and failed downloads let the others finish', async () => {
  disk.answer = (url) => (url === 'cc' ? { body: 'audio' } : { status: 403, body: 'denied' });
  await expect(manager.download(['a', 'b', 'c'].map((name) => download(name)))).rejects.toThrow(
    '2 promises failed',
  );
  expect(await manager.listFiles('group')).toEqual([{ name: 'c', size: 5, type: 'File' }]);
});

test('no path leads out of the base folder', async () => {
  disk.entries.set('file:///documents/other', 'kept');
  await expect(manager.delete(['../other'])).rejects.toThrow('can not name');
  // '.' resolves to the base folder itself, so deleting it must leave its neighbour 'other' alone.
  await manager.delete(['.', 'missing']);
  expect(filesBelow('file:///documents')).toEqual({ other: 'kept' });
});
