import { extname } from 'node:path';
import type { Exchange, Route } from '../../kit/feature';
import { HttpError, sendFile, sendJson } from '../../kit/http';
import { isSigned, sign } from '../../kit/signing';
import type { World } from '../../kit/world';
import { findChannel } from '../chat';
import { waveformOf } from '../library/present';
import { findAsset, type ChatAsset } from './assets';
import { pathOf, sampleFile } from './uploadedFiles';

/** Nothing that a browser would run: the bytes are a member's. */
const ContentTypes: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.bmp': 'image/bmp',
  '.mp4': 'video/mp4',
  '.webm': 'video/webm',
};

const signedText = (...parts: (string | undefined)[]) => JSON.stringify(['chatFile', ...parts]);

/**
 * For what a message on screen draws. The address can't be guessed and lasts as long as the asset does.
 * It has no query, since the application appends its own.
 */
export function previewUrl(world: World, { channelId, id }: ChatAsset, name: string) {
  const parts = [channelId, id, sign(world, signedText(channelId, id, name)), name];
  return `${world.origin}/chat-files/${parts.map(encodeURIComponent).join('/')}`;
}

export function waveformDataOf({ audio }: ChatAsset) {
  const data = audio && waveformOf(audio);
  return data?.length ? data : undefined;
}

export const waveformUrlOf = (world: World, asset: ChatAsset) =>
  waveformDataOf(asset) && previewUrl(world, asset, 'waveform.json');

function sendPreview(exchange: Exchange) {
  const { world, response, params } = exchange;
  const { channelId = '', id = '', signature, name = '' } = params;
  if (!isSigned(world, signedText(channelId, id, name), signature))
    throw new HttpError(403, 'Wrong signature.');
  const channel = findChannel(world, channelId);
  const asset = channel && findAsset(world, channel, id);
  // The name is spelt as the application's player reads it.
  if (asset && name === 'waveform.json') return sendJson(response, { outputWavform: waveformDataOf(asset) });
  if (!asset?.upload) throw new HttpError(404, 'No such file.');

  const { thumbnailSample } = asset.upload;
  const path =
    thumbnailSample && name === 'thumbnail.jpg' ? sampleFile(thumbnailSample) : pathOf(world, asset.upload);
  return sendFile(exchange, path, {
    'Content-Type': ContentTypes[extname(name)] ?? 'application/octet-stream',
    'X-Content-Type-Options': 'nosniff',
    'Cache-Control': 'private, max-age=3600',
  });
}

export const previewRoute: Route = {
  name: 'chatFile',
  method: 'GET',
  path: /^\/chat-files\/(?<channelId>[\w-]+)\/(?<id>[\w-]+)\/(?<signature>[\w-]+)\/(?<name>[\w.]+)$/,
  handle: sendPreview,
};

/** Pictures and a film that belong to no channel, for the catalogue's stories. */
export const sampleRoute: Route = {
  name: 'chatSample',
  method: 'GET',
  path: /^\/chat-samples\/(?<name>cover\.jpg|teaser\.(?:jpg|mp4)|(?:bars|pulse)-giphy\.gif)$/,
  handle(exchange) {
    const { name = '' } = exchange.params;
    return sendFile(exchange, sampleFile(name), {
      'Content-Type': ContentTypes[extname(name)] ?? 'image/gif',
    });
  },
};
