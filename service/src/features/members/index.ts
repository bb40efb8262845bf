/*
 * Serves the pictures and profile pages of members, and drops a member's profile when the user is
 * forgotten. Pictures are drawn on request from the seed in the address, without looking up
 * whether such a member exists. The module also passes on the people and profile functions that
 * other features use.
 */
import type { Exchange, Feature } from '../../kit/feature';
import { HttpError } from '../../kit/http';
import { escapeHtml, sendPage } from '../../kit/page';
import { drawCover, drawEmblem, drawPortrait } from './pictures';
import { findProfile, occupationOf, profiles } from './profiles';

export { AlexConnections, Ann, Ben, Cleo, Dan } from './people';
export { findProfile, occupationOf, presentUser, profiles, TavroBot, type Profile } from './profiles';

/**
 * The keys are the kinds that the memberPicture path admits; a new kind has to be added in both
 * places.
 */
const Painters = { members: drawPortrait, channels: drawEmblem, covers: drawCover };

/**
 * The userPicture path has no kind and so gets a portrait. A day of caching suits pictures that
 * depend on nothing but their address.
 */
function sendPicture({ response, params: { kind = 'members', seed = '' } }: Exchange) {
  response
    .writeHead(200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' })
    .end(Painters[kind as keyof typeof Painters](seed));
}

function sendProfile({ world, response, params: { id = '' } }: Exchange) {
  const profile = findProfile(world, id);
  if (!profile) throw new HttpError(404, 'No such member.');
  const about = `${occupationOf(profile)} in ${profile.city}, ${profile.country}`;
  // The image comes from the memberPicture route below, with the profile's id as its seed.
  sendPage(
    response,
    profile.name,
    `<img src="/pictures/members/${profile.id}.svg" alt="" width="120" style="border-radius:50%"><p>${escapeHtml(about)}</p>`,
  );
}

export const members = {
  routes: [
    {
      name: 'memberPicture',
      method: 'GET',
      path: /^\/pictures\/(?<kind>members|channels|covers)\/(?<seed>[\w-]+)\.svg$/,
      handle: sendPicture,
    },
    {
      name: 'userPicture',
      method: 'GET',
      path: /^\/user\/api\/v1\/users\/(?<seed>[\w-]+)\/picture$/,
      handle: sendPicture,
    },
    { name: 'memberProfile', method: 'GET', path: /^\/members\/(?<id>[\w-]+)$/, handle: sendProfile },
  ],
  forgetUser(world, userId) {
    const index = profiles(world).findIndex(({ id }) => id === userId);
    // Without this check a missing profile would give -1, and splice would remove the last profile
    // in the list instead.
    if (index >= 0) profiles(world).splice(index, 1);
  },
} satisfies Feature;
