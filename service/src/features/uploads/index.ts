/*
 * Takes an upload from its registration to the start of its processing. `registerUpload` creates a
 * job, opens an upload for it and puts it into the `receiving` step. The client then asks for a
 * signed address, sends the bytes to `uploadPartRoute`, and completes the upload, which moves the
 * job on to `metadata`.
 */
import { randomUUID } from 'node:crypto';
import type { Asker, Feature } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { defineState } from '../../kit/world';
import type { CreateAssetMultipartUploadInput } from '../../schema.generated';
import { Alex } from '../identity/accounts';
import { itemsOf, ownItem } from '../library/shelf';
import { createJob } from '../pending/jobs';
import { failJob } from '../pending/steps';
import { completeUpload, openUpload, ownUpload, preparePart, uploadPartRoute } from './multipart';
import { metadata, receiving, uploadKey } from './processing';

const DefaultQuotaBytes = 50e9;

const quotas = defineState('quotas', (): Record<string, number> => ({}));

function isQuotaReached({ world, userId }: Asker) {
  // Items without audio count as 0 bytes.
  const usedBytes = itemsOf(world, userId).reduce((sum, { audio }) => sum + (audio?.bytes ?? 0), 0);
  // `??` keeps a quota of 0, which is reached at once even by an empty library.
  return usedBytes >= (quotas(world)[userId] ?? DefaultQuotaBytes);
}

function registerUpload(
  asker: Asker,
  { fileName, folderId, isMaster, stems }: CreateAssetMultipartUploadInput,
) {
  const { world, userId } = asker;
  if (!fileName.trim()) throw problem('InvalidName');
  const assetId = randomUUID();
  // `ownItem` runs while these arguments are built, so if it throws, no job has been created yet.
  const job = createJob(world, {
    ownerId: userId,
    name: fileName.trim(),
    originalAssetId: assetId,
    folderId: folderId ? ownItem(asker, folderId, 'Folder').id : undefined,
    isMaster: Boolean(isMaster),
  });
  const uploadId = openUpload(asker, uploadKey(assetId));
  receiving.begin(world, job, { uploadId, stems: stems ?? [] });
  // This has to follow `receiving.begin`, so that the refused file is listed as failed in its
  // `Upload` step.
  if (isQuotaReached(asker)) {
    // The application shows this refusal only as a failed pending item.
    failJob(world, job, 'QuotaReached');
    throw problem('QuotaReached');
  }
  return { assetId, uploadId, pendingItemId: job.id };
}

export const uploads = {
  resolvers: {
    Query: {
      prepareUploadPart: (_, { input }, asker) =>
        preparePart(asker.world, ownUpload(asker, input.uploadId), input.number),
      listUploadParts(_, { uploadId }, asker) {
        const { part } = ownUpload(asker, uploadId);
        return { parts: part ? [part] : [] };
      },
    },
    Mutation: {
      createAssetMultipartUpload: (_, { input }, asker) => registerUpload(asker, input),
      completeMultipartUpload(_, { input: { uploadId, parts } }, asker) {
        // Throws on a wrong part or tag, and then the job stays in `receiving`, where the client
        // can try again.
        completeUpload(asker.world, ownUpload(asker, uploadId), parts);
        // The job is found by the upload id in its step's input. From here on just the wish for
        // stems is passed along, as the upload itself is closed.
        const job = receiving.running(asker.world).find(({ input }) => input.uploadId === uploadId);
        if (job) metadata.begin(asker.world, job, { stems: job.input.stems });
        return { uploadId };
      },
    },
  },
  routes: [uploadPartRoute],
  controls: {
    setQuota: (world, { userId = Alex, bytes }: { userId?: string; bytes: number }) =>
      void (quotas(world)[userId] = bytes),
  },
  // Without an entry the user is back at the default quota.
  forgetUser: (world, userId) => delete quotas(world)[userId],
} satisfies Feature;
