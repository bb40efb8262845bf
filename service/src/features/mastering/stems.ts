/*
 * Makes stems by filtering a mix into ranges of pitch, as a pending job. The ids are drawn before
 * the job begins and name first the stored files, then the library items. An undone job can
 * therefore find its files, although no item refers to them yet. Items are added only once all
 * stems have been rendered.
 */
import { randomUUID } from 'node:crypto';
import type { World } from '../../kit/world';
import type { StemType } from '../../schema.generated';
import { bell, filtered, highPass, lowPass, type Filter } from '../../audio/filters';
import { describeAudio, soundOf, storeSound } from '../library/audioFiles';
import { MaxNameLength, addItem } from '../library/changes';
import type { Audio, Item } from '../library/items';
import type { Job } from '../pending/jobs';
import { defineStep } from '../pending/steps';
import { removeObjectsOf } from '../storage/objects';
import { createJobOn, folderBeside, sourceOf } from './jobsOnItems';

/** Not a true separation: each stem is the range of pitches in which its instruments mostly lie. */
const Ranges: Record<StemType, Filter[]> = {
  Bass: [lowPass(150), lowPass(150)],
  Other: [highPass(150), lowPass(450), lowPass(450)],
  Vocals: [highPass(380), highPass(380), lowPass(4000)],
  Drums: [highPass(4500), highPass(4500)],
  Instrumental: [bell(800, -14), bell(2200, -14)],
};

type Stem = { id: string; stemType: StemType };

/**
 * Shortens the name and keeps the suffix whole: " - Bass" takes 7 characters of the permitted
 * length. Array.from splits by code points, so the cut cannot fall inside an emoji's surrogate
 * pair.
 */
const stemName = (name: string, stemType: StemType, suffix = ` - ${stemType}`) =>
  Array.from(name)
    .slice(0, MaxNameLength - suffix.length)
    .join('') + suffix;

const separating = defineStep<Stem[], (Stem & { audio: Audio })[]>('Stem', {
  work: {
    seconds: 8,
    async prepare(world, job, checkpoint) {
      const workshop = { world, checkpoint };
      const mix = await soundOf(workshop, sourceOf(world, job).audio);
      const made = [];
      // One stem after the other, each filtered from the same loaded mix, not from the previous
      // stem.
      for (const stem of job.input) {
        const key = await storeSound(workshop, stem.id, filtered(mix, Ranges[stem.stemType]));
        made.push({ ...stem, audio: await describeAudio(workshop, key) });
      }
      return made;
    },
    finish(world, job, made) {
      const source = sourceOf(world, job);
      // An item without an originalId is an original itself, so its own id is used. Stems of a
      // master thus belong to the master's original.
      const { ownerId, originalId = source.id } = source;
      // Asked for once before the loop, so that the stems of one job land in the same folder.
      const shared = { ownerId, originalId, parentId: folderBeside(world, source) };
      for (const stem of made)
        addItem(world, {
          ...shared,
          ...stem,
          type: 'Audio',
          assetKind: 'Stem',
          name: stemName(source.name, stem.stemType),
        });
    },
  },
  // The input lists all ids from the start, so files written before a cancel or failure are
  // covered, whichever stem the job had reached.
  undo: (world, job) =>
    removeObjectsOf(
      world,
      job.input.map(({ id }) => id),
    ),
});

export function beginStems(world: World, item: Item, types: StemType[], job: Job = createJobOn(world, item)) {
  job.name = item.name;
  // The set drops repeated types: Bass, Bass, Drums gives two stems, in the order first named.
  return separating.begin(
    world,
    job,
    [...new Set(types)].map((stemType) => ({ id: randomUUID(), stemType })),
  );
}
