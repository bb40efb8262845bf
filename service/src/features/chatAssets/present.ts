import type { World } from '../../kit/world';
import type { ChatAsset as PresentedAsset, ChatAssetFile } from '../../schema.generated';
import { findChannel, type Attachment } from '../chat';
import { presentMaster } from '../library/present';
import { signedUrl } from '../storage/addresses';
import { Annotation, countComments, findAsset, type ChatAsset } from './assets';
import { previewUrl, waveformUrlOf } from './previews';

/** Sound that the service can't read is handed over as it came: the member's player may know the format. */
function streamUrlOf(world: World, { audio, upload, download }: ChatAsset) {
  const key = audio?.streamKey ?? (upload?.type === 'Audio' && upload.state === 'Available' && download.key);
  return key ? signedUrl(world, key) : undefined;
}

export function presentAsset(world: World, asset: ChatAsset): PresentedAsset {
  const [streamUrl, waveformUrl] = [streamUrlOf(world, asset), waveformUrlOf(world, asset)];
  const files: ChatAssetFile[] = [];
  if (streamUrl) files.push({ kind: 'Stream', url: streamUrl });
  if (waveformUrl) files.push({ kind: 'Waveform', url: waveformUrl });
  return {
    id: asset.id,
    name: asset.name,
    streamUrl,
    files,
    masterInfo: asset.master && presentMaster(asset.master),
  };
}

function previewsOf(world: World, asset: ChatAsset): Attachment {
  const { type = 'Audio', picture, thumbnailSample } = asset.upload ?? {};
  if (type === 'Audio')
    return { previewUrl: streamUrlOf(world, asset), waveformUrl: waveformUrlOf(world, asset) };
  if (type === 'Video')
    return {
      previewUrl: previewUrl(world, asset, /\.webm$/i.test(asset.name) ? 'video.webm' : 'video.mp4'),
      thumbnailUrl: thumbnailSample && previewUrl(world, asset, 'thumbnail.jpg'),
    };
  if (picture)
    return {
      previewUrl: previewUrl(world, asset, `picture.${picture.format}`),
      original_width: picture.width,
      original_height: picture.height,
    };
  // A picture that can't be shown would have no card at all.
  return type === 'Image' ? { type: 'Raw' } : {};
}

/** Makes the card of what a sender has only named. */
export function presentAttachment(world: World, channelId: string, attachment: Attachment): Attachment {
  const { type, assetId, source, title, assetName } = attachment;
  const channel = assetId && type !== Annotation && findChannel(world, channelId);
  if (!channel) return attachment;
  const asset = findAsset(world, channel, assetId);
  if (!asset)
    return source === 'Library' ? { ...attachment, title: title ?? assetName, state: 'Deleted' } : attachment;

  const state = asset.upload?.state ?? 'Available';
  return {
    ...attachment,
    state,
    title: asset.name,
    file_size: asset.bytes,
    annotationCount: countComments(channel, assetId),
    ...(state === 'Available' && previewsOf(world, asset)),
  };
}
