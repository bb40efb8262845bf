/*
 * Turns an uploaded file into a library item in steps that hand the same job on. `receiving` waits
 * for the bytes, `metadata` reads the format and length, and `transcoding` gives the file its
 * final name, adds the item and starts a preview or stems if they were asked for. In both working
 * steps `prepare` deals with the files, and `finish` then changes the world with its result.
 */
import { linkSync, rmSync } from 'node:fs';
import type { World } from '../../kit/world';
import type { StemType } from '../../schema.generated';
import { describeAudio, soundOf, storeSound, type Workshop } from '../library/audioFiles';
import { MaxNameLength, addItem } from '../library/changes';
import type { Audio } from '../library/items';
import { beginPreview } from '../mastering/previews';
import { beginStems } from '../mastering/stems';
import type { Job } from '../pending/jobs';
import { defineStep } from '../pending/steps';
import { objectFile, removeObjects, removeObjectsOf } from '../storage/objects';
import { closeUpload } from './multipart';

/** What the user wants made of the file, besides the preview that a job's `isMaster` asks for. */
type Wishes = { stems: StemType[] };

export const uploadKey = (assetId: string) => `${assetId}.upload`;

const removeFiles = (world: World, job: Job) => removeObjectsOf(world, [job.originalAssetId]);

export const itemNameOf = (fileName: string) =>
  Array.from(fileName.replace(/(?<=\S)\s*\.(wave?|aif[fc]?|mp3|flac|og[ga]|m4a|mp4)$/i, ''))
    .slice(0, MaxNameLength)
    .join('');

/**
 * Audio without a bit depth is taken as 16 bits. What isn't playable gets a separate stream file
 * in `publish`.
 */
const isPlayable = ({ format, bitDepth = 16 }: Audio) => format !== 'aiff' && bitDepth <= 32;

/** The uploaded file keeps its own name too until the step has finished, so that a restart finds it. */
export async function publish(workshop: Workshop, assetId: string, uploaded: Audio): Promise<Audio> {
  const key = `${assetId}.${uploaded.format}`;
  // `linkSync` fails if the name exists, as it may after an interrupted run.
  rmSync(objectFile(workshop.world, key), { force: true });
  // A hard link gives the same bytes a second name without copying them, so removing the upload's
  // name later leaves the audio in place.
  linkSync(objectFile(workshop.world, uploaded.key), objectFile(workshop.world, key));
  const audio = { ...uploaded, key, streamKey: key };
  if (isPlayable(audio)) return audio;
  return {
    ...audio,
    streamKey: await storeSound(workshop, `${assetId}.stream`, await soundOf(workshop, audio)),
  };
}

const transcoding = defineStep<Wishes & { audio: Audio }, Audio>('Transcoding', {
  work: {
    seconds: 2,
    prepare: (world, job, checkpoint) => publish({ world, checkpoint }, job.originalAssetId, job.input.audio),
    finish(world, job, audio) {
      const { originalAssetId: id, ownerId, folderId: parentId, input } = job;
      const name = itemNameOf(job.name);
      // The item takes the asset id that the client got at registration.
      const item = addItem(world, {
        id,
        ownerId,
        parentId,
        name,
        type: 'Audio',
        assetKind: 'Original',
        audio,
      });
      // Comes after `addItem`, when the item already points to the other name of the file.
      removeObjects(world, [uploadKey(id)]);
      if (job.isMaster) beginPreview(world, item, job);
      // The job can be continued by one follower. A master's preview takes it, and the stems then
      // start without it; otherwise the stems do.
      if (input.stems.length > 0) beginStems(world, item, input.stems, job.isMaster ? undefined : job);
    },
  },
  undo: removeFiles,
});

export const metadata = defineStep<Wishes, Audio>('Metadata', {
  work: {
    seconds: 1,
    prepare: (world, job, checkpoint) => describeAudio({ world, checkpoint }, uploadKey(job.originalAssetId)),
    // Spreading the input carries the wished stems on to the next step.
    finish: (world, job, audio) => transcoding.begin(world, job, { ...job.input, audio }),
  },
  undo: removeFiles,
});

export const receiving = defineStep<Wishes & { uploadId: string }>('Upload', {
  undo(world, job) {
    // With the upload closed, a transfer still under way fails its open check.
    closeUpload(world, job.input.uploadId);
    removeFiles(world, job);
  },
});
