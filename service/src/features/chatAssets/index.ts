import { randomUUID } from 'node:crypto';
import type { Asker, Feature } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { World } from '../../kit/world';
import type { QueryChatAssetByIdArgs as InChannel } from '../../schema.generated';
import {
  channels,
  onMessageDeleted,
  onMessagePosted,
  presentAttachmentsWith,
  type StoredChannel,
  type StoredMessage,
} from '../chat';
import { onItemsRemoved } from '../library/changes';
import { downloadUrl } from '../storage/addresses';
import { Annotation, announceAsset, findAsset, requireAsset, requireChannel } from './assets';
import { importAssets } from './importing';
import { presentAsset, presentAttachment } from './present';
import { previewRoute, sampleRoute, waveformDataOf } from './previews';
import { removeUploadedFiles, uploadedFiles } from './uploadedFiles';
import {
  beginChatUpload,
  completeChatUpload,
  isUnsent,
  requireWritableChannel,
  scheduleProcessing,
} from './uploading';

/** The comments themselves are counted, so one that never arrives or is deleted doesn't stay in a card's number. */
function recountComments(world: World, channel: StoredChannel, { attachments }: StoredMessage) {
  for (const { type, assetId } of attachments)
    if (type === Annotation && assetId) world.after(0, () => announceAsset(world, channel, assetId));
}

presentAttachmentsWith(presentAttachment);
onMessagePosted(recountComments);
onMessageDeleted(recountComments);
onMessageDeleted((world, _, { attachments }) =>
  removeUploadedFiles(
    world,
    (file) => attachments.some(({ assetId }) => assetId === file.id) && isUnsent(world, file),
  ),
);
onItemsRemoved((world, items) => {
  for (const channel of channels(world)) items.forEach(({ id }) => announceAsset(world, channel, id));
});

const findAskedAsset = (asker: Asker, { channelId, chatAssetId }: InChannel) =>
  findAsset(asker.world, requireChannel(asker, channelId, 'listen'), chatAssetId);

export const chatAssets = {
  resolvers: {
    Query: {
      chatAssetById(_, wanted, asker) {
        const asset = findAskedAsset(asker, wanted);
        return asset ? presentAsset(asker.world, asset) : null;
      },
      chatAssetWaveformData(_, wanted, asker) {
        const asset = findAskedAsset(asker, wanted);
        return asset ? { outputWaveform: waveformDataOf(asset) } : null;
      },
      chatAssetDownloadUrl(_, { channelId, chatAssetId }, asker) {
        const channel = requireChannel(asker, channelId, 'contribute');
        const { key, fileName } = requireAsset(asker.world, channel, chatAssetId).download;
        return { url: downloadUrl(asker.world, key, fileName) };
      },
    },
    Mutation: {
      createChatMultipartUpload: (_, { input }, asker) => beginChatUpload(asker, input),
      completeChatMultipartUpload: (_, { input }, asker) => completeChatUpload(asker, input),
      createChatAssetAnnotation(_, { channelId, chatAssetId, timestamp }, asker) {
        requireAsset(asker.world, requireWritableChannel(asker, channelId), chatAssetId);
        if (timestamp < 0) throw problem('InvalidTimestamp');
        return { id: randomUUID() };
      },
      importAssets: (_, { input }, asker) => importAssets(asker, input.assets),
    },
  },
  routes: [previewRoute, sampleRoute],
  resume(world) {
    for (const file of uploadedFiles(world)) if (file.state === 'Processing') scheduleProcessing(world, file);
  },
  forgetUser: (world, userId) => removeUploadedFiles(world, ({ ownerId }) => ownerId === userId),
} satisfies Feature;
