/*
 * Drives `reduceUploads` through 500 random actions for each of three seeds and checks the rules
 * of the state after every step. With only three ids, actions often meet entries that are missing,
 * present or already settled. The generator is seeded, so that a failing sequence can be run
 * again.
 */
import { UploadFileState } from './UploadFileState';
import { seededRandom } from '#/testing/random';
import { NoUploads, reduceUploads, type UploadsAction } from './uploadsState';

function anAction(random: ReturnType<typeof seededRandom>): UploadsAction {
  const id = random.pick(['a', 'b', 'c']);
  // All seven candidates are built before one is picked, so the state and the progress draw random
  // numbers even when they go unused. A change to this list changes the sequences of every seed.
  return random.pick<UploadsAction>([
    { id, type: 'addUploadFile', file: { name: id, uri: id } },
    { id, type: 'updateUploadFileAssetId', assetId: id },
    { id, type: 'updateUploadFileTask', task: { cancel: async () => {} } },
    { id, type: 'updateUploadFileState', state: random.pick(Object.values(UploadFileState)) },
    { id, type: 'updateUploadFileProgress', progress: { written: random.below(10), total: 10 } },
    { id, type: 'setUploadFileProgressDone' },
    { id, type: 'removeUploadFile' },
  ]);
}

test.each([1, 2, 3])('the rules of the uploads hold through random sequence %d', (seed) => {
  const random = seededRandom(seed);
  let before = NoUploads;
  for (let move = 0; move < 500; move++) {
    const action = anAction(random);
    const after = reduceUploads(before, action);
    const states = [...after.uploadFiles.values()].map(({ state }) => state);

    for (const { id, state } of before.uploadFiles.values()) {
      // A settled entry may be removed by the step, hence `undefined`, but it may not change its
      // state.
      if (state !== 'InProgress') expect([state, undefined]).toContain(after.uploadFiles.get(id)?.state);
    }
    expect([after.amountOfUploadingItems, after.amountOfCompletedItems, after.amountOfFailedItems]).toEqual(
      ['InProgress', 'Completed', 'Failed'].map(
        (counted) => states.filter((state) => state === counted).length,
      ),
    );
    expect([...after.uploadFilesProgress.keys()].filter((id) => !after.uploadFiles.has(id))).toEqual([]);
    // Matches the two progress actions and no other; `toBe` asks for the very same map, not an
    // equal one.
    if (action.type.includes('Progress')) expect(after.uploadFiles).toBe(before.uploadFiles);
    before = after;
  }
});
