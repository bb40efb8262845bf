import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { World } from '../../kit/world';
import { findChannel, membershipOf, updateMessage, type Attachment, type StoredChannel } from '../chat';
import { hasAudio, type Audio, type Master } from '../library/items';
import { fileNameOf } from '../library/present';
import { findItem } from '../library/shelf';
import { uploadKey } from '../uploads/processing';
import { findUploadedFile, type UploadedFile } from './uploadedFiles';

export const Annotation = 'TavroAnnotation';

/** A file that was uploaded into a channel, or a track of a member's library that was shared in it. */
export type ChatAsset = {
  id: string;
  channelId: string;
  name: string;
  bytes: number;
  download: { key: string; fileName: string };
  audio?: Audio;
  master?: Master;
  upload?: UploadedFile;
};

const isCardOf = (assetId: string) => (attachment: Attachment) =>
  attachment.assetId === assetId && attachment.type !== Annotation;

export const messagesShowing = (channel: StoredChannel, assetId: string) =>
  channel.messages.filter(({ attachments }) => attachments.some(isCardOf(assetId)));

export const countComments = (channel: StoredChannel, id: string) =>
  channel.messages.filter(({ attachments }) =>
    attachments.some(({ type, assetId }) => type === Annotation && assetId === id),
  ).length;

/** Tells the members that what the asset's cards show has changed. */
export function announceAsset(world: World, channel: StoredChannel, assetId: string) {
  for (const message of messagesShowing(channel, assetId)) updateMessage(world, channel, message);
}

/** A track is shared for as long as a message of its owner shows it: naming somebody else's id opens nothing. */
function findSharedTrack(world: World, channel: StoredChannel, id: string): ChatAsset | undefined {
  const item = findItem(world, id);
  if (!item || !hasAudio(item)) return undefined;
  if (!messagesShowing(channel, id).some(({ userId }) => userId === item.ownerId)) return undefined;
  const { name, audio, master } = item;
  const download = { key: audio.key, fileName: fileNameOf(item) };
  return { id, channelId: channel.id, name, bytes: audio.bytes, download, audio, master };
}

export function findAsset(world: World, channel: StoredChannel, id: string): ChatAsset | undefined {
  const upload = findUploadedFile(world, channel.id, id);
  if (!upload) return findSharedTrack(world, channel, id);
  if (upload.state === 'Uploading') return undefined;
  const { channelId, name, bytes, audio } = upload;
  return { id, channelId, name, bytes, download: { key: uploadKey(id), fileName: name }, audio, upload };
}

/** To a stranger a channel is like one that never was. A viewer may listen, but take nothing away and add nothing. */
export function requireChannel({ world, userId }: Asker, channelId: string, right: 'listen' | 'contribute') {
  const channel = findChannel(world, channelId);
  const role = channel && membershipOf(channel, userId)?.role;
  if (!channel || !role) throw problem('ChannelNotFound');
  if (right === 'contribute' && role === 'viewer') throw problem('Forbidden');
  return channel;
}

export function requireAsset(world: World, channel: StoredChannel, id: string) {
  const asset = findAsset(world, channel, id);
  if (!asset) throw problem('AssetNotFound');
  return asset;
}
