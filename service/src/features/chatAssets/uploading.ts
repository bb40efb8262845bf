import { randomUUID } from 'node:crypto';
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { DayMs, pacedMs } from '../../kit/time';
import type { World } from '../../kit/world';
import type { ChatCompleteUploadInput, ChatUploadInput } from '../../schema.generated';
import { DamagedSound } from '../../audio/sound';
import { findChannel, mayWrite } from '../chat';
import { describeAudio } from '../library/audioFiles';
import { requireName } from '../library/changes';
import { JobFailure } from '../pending/jobs';
import { completeUpload, openUpload, ownUpload } from '../uploads/multipart';
import { publish, uploadKey } from '../uploads/processing';
import { announceAsset, messagesShowing, requireChannel } from './assets';
import { readPicture } from './readPicture';
import {
  findUploadedFile,
  pathOf,
  removeUploadedFiles,
  uploadedFiles,
  type UploadedFile,
} from './uploadedFiles';

const AudioProcessingSeconds = 2;
const AbandonedMs = DayMs;

export function requireWritableChannel(asker: Asker, channelId: string) {
  const channel = requireChannel(asker, channelId, 'contribute');
  if (!mayWrite(channel, asker.userId)) throw problem('Forbidden');
  return channel;
}

export function isUnsent(world: World, { channelId, id }: UploadedFile) {
  const channel = findChannel(world, channelId);
  return !channel || messagesShowing(channel, id).length === 0;
}

async function processAudio(world: World, file: UploadedFile) {
  const isWanted = () => !world.isClosed && uploadedFiles(world).includes(file);
  function checkpoint() {
    if (!isWanted()) throw new Error('The work is no longer wanted.');
  }
  try {
    const workshop = { world, checkpoint };
    file.audio = await publish(workshop, file.id, await describeAudio(workshop, uploadKey(file.id)));
  } catch (error) {
    if (!isWanted()) return;
    // The file is passed on all the same, only without a waveform.
    if (!(error instanceof JobFailure || error instanceof DamagedSound))
      console.error('Processing failed.', error);
  }
  file.state = 'Available';
  const channel = findChannel(world, file.channelId);
  if (channel) announceAsset(world, channel, file.id);
}

export const scheduleProcessing = (world: World, file: UploadedFile) =>
  world.after(pacedMs(world, AudioProcessingSeconds), () => processAudio(world, file));

export function beginChatUpload(asker: Asker, { channelId, fileName, chatAssetType: type }: ChatUploadInput) {
  const { world, userId: ownerId } = asker;
  requireWritableChannel(asker, channelId);
  const name = requireName(fileName);
  removeUploadedFiles(world, (file) => Date.now() - file.createdAt > AbandonedMs && isUnsent(world, file));

  const id = randomUUID();
  const uploadId = openUpload(asker, uploadKey(id));
  const createdAt = Date.now();
  uploadedFiles(world).push({
    id,
    channelId,
    ownerId,
    name,
    type,
    state: 'Uploading',
    createdAt,
    bytes: 0,
    uploadId,
  });
  return { key: uploadKey(id), chatAssetId: id, uploadTicketId: uploadId };
}

export async function completeChatUpload(
  asker: Asker,
  { channelId, chatAssetId, uploadId, parts }: ChatCompleteUploadInput,
) {
  const { world } = asker;
  requireWritableChannel(asker, channelId);
  const upload = ownUpload(asker, uploadId);
  const file = findUploadedFile(world, channelId, chatAssetId);
  if (file?.uploadId !== uploadId) throw problem('UploadNotFound');
  completeUpload(world, upload, parts);

  file.bytes = upload.part?.Size ?? 0;
  if (file.type === 'Image') file.picture = await readPicture(pathOf(world, file));
  file.state = file.type === 'Audio' ? 'Processing' : 'Available';
  if (file.state === 'Processing') scheduleProcessing(world, file);
  return { channelId, chatAssetId };
}
