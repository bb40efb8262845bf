/*
 * Lets a member share a track by a link that works without signing in. `createShareLink` stores
 * the share under a random secret, and the route finds it again by that secret alone. The track
 * itself is looked up at each visit, so a deleted one ends in the 404 page although its share is
 * still stored.
 */
import { randomBytes } from 'node:crypto';
import type { Asker, Exchange, Route } from '../../kit/feature';
import { escapeHtml, sendPage } from '../../kit/page';
import { defineState } from '../../kit/world';
import type { MutationCreateSharingProjectLinkArgs as Share } from '../../schema.generated';
import { downloadUrl, signedUrl } from '../storage/addresses';
import { hasAudio } from './items';
import { fileNameOf } from './present';
import { findItem, ownAudio } from './shelf';

export const shares = defineState('shares', (): (Share & { secret: string })[] => []);

export function createShareLink(asker: Asker, share: Share) {
  // Called for its refusal: it throws unless the asker owns the item and it has audio.
  ownAudio(asker, share.assetId);
  // 16 bytes become 22 characters of base64url, an alphabet that the route's pattern accepts
  // whole.
  const secret = randomBytes(16).toString('base64url');
  shares(asker.world).push({ ...share, secret });
  return `${asker.world.origin}/shared/${secret}`;
}

function showSharedTrack({ world, response, params }: Exchange) {
  const share = shares(world).find(({ secret }) => secret === params.secret);
  const item = findItem(world, share?.assetId);
  if (!share || !item || !hasAudio(item))
    return sendPage(response, 'This track is no longer shared', '', 404);
  // The player falls back to the main file where there is no separate stream; the download link
  // uses the main file.
  const { key, streamKey = key } = item.audio;
  const player = `<p><audio controls style="width: 100%" src="${escapeHtml(signedUrl(world, streamKey))}"></audio></p>`;
  const download = `<a href="${escapeHtml(downloadUrl(world, key, fileNameOf(item)))}">Download</a>`;
  sendPage(
    response,
    share.assetName,
    `<p>Shared with you on TAVRO.</p>${player}${share.canDownload ? download : ''}`,
  );
}

export const sharedTrackRoute: Route = {
  name: 'sharedTrack',
  method: 'GET',
  path: /^\/shared\/(?<secret>[\w-]+)$/,
  handle: showSharedTrack,
};
