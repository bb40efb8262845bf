/*
 * Makes a master as a background job and puts it into the library. `beginMaster` fixes the
 * master's id and terms in the job's input; `prepare` then renders and stores the sound, and
 * `finish` adds the item. A job that is undone gives back its credit and its stored file.
 * `mastersOf` sees finished and running masters alike.
 */
import { randomUUID } from 'node:crypto';
import type { World } from '../../kit/world';
import { refundCredit } from '../account';
import { describeAudio, soundOf, storeSound } from '../library/audioFiles';
import { addItem } from '../library/changes';
import type { Audio, Item, Master } from '../library/items';
import { groupOf } from '../library/shelf';
import { defineStep } from '../pending/steps';
import { removeObjectsOf } from '../storage/objects';
import { applyRecipe, requireMasterable } from './engine';
import { createJobOn, folderBeside, sourceOf } from './jobsOnItems';
import { loudestPartOf } from './samples';

/**
 * `tookCredit` records whether this order was paid for with a credit, so that undoing a free one
 * refunds nothing.
 */
type Order = { masterId: string; master: Master; tookCredit: boolean };

export const masteringStep = defineStep<Order, Audio>('Mastering', {
  work: {
    seconds: 8,
    async prepare(world, job, checkpoint) {
      const workshop = { world, checkpoint };
      const { masterId, master } = job.input;
      const { audio: mix } = sourceOf(world, job);
      // Comes before the costly work, so unsuitable audio fails the job before any sound is
      // rendered.
      requireMasterable(mix);
      const loudestPart = await loudestPartOf(workshop, mix);
      const sound = await applyRecipe(await soundOf(workshop, mix), { mix, loudestPart }, master);
      // The file is stored under the id that the item will get, and described from what was
      // stored, not from the mix.
      return describeAudio(workshop, await storeSound(workshop, masterId, sound, master.productCode));
    },
    finish(world, job, audio) {
      // Looked up again rather than carried over from `prepare`, so the master takes the name and
      // folder that the original has by now.
      const original = sourceOf(world, job);
      const { ownerId, name, id: originalId } = original;
      const { masterId: id, master } = job.input;
      const parentId = folderBeside(world, original);
      addItem(world, {
        id,
        ownerId,
        parentId,
        name,
        type: 'Audio',
        assetKind: 'Master',
        originalId,
        master,
        audio,
      });
    },
  },
  // Works from the job's input alone. The id was chosen before the work began, so a file already
  // stored can be removed even though no item was ever added.
  undo(world, { ownerId, input }) {
    if (input.tookCredit) refundCredit(world, ownerId, input.master.productCode);
    removeObjectsOf(world, [input.masterId]);
  },
});

export function beginMaster(world: World, original: Item, master: Master, tookCredit: boolean) {
  const job = Object.assign(createJobOn(world, original), { isMaster: true });
  return masteringStep.begin(world, job, { masterId: randomUUID(), master, tookCredit });
}

/** Those in the library and those being made. */
export const mastersOf = (world: World, original: Item) => [
  ...groupOf(world, original).flatMap(({ master }) => master ?? []),
  ...masteringStep
    .running(world)
    .filter((job) => job.originalAssetId === original.id)
    .map((job) => job.input.master),
];
