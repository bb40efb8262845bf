/*
 * Serves the public page behind a promo link, found by UPC across the releases of all members. The
 * same state check decides in present.ts whether a link is offered, so a link that was shared
 * earlier answers 404 once its release is paused.
 */
import type { Route } from '../../kit/feature';
import { escapeHtml, sendPage } from '../../kit/page';
import { discography } from './discography';
import { coverUrlOf } from './present';
import { isScheduled } from './release';

export const promoPage: Route = {
  name: 'promoPage',
  method: 'GET',
  path: /^\/promo\/(?<upc>\d+)$/,
  handle({ world, response, params }) {
    const release = discography(world).releases.find(
      ({ upc, state }) => upc === params.upc && state === 'Released',
    );
    if (!release)
      return sendPage(response, 'Not in the stores', '<p>This release is not available.</p>', 404);
    const cover = `<img src="${coverUrlOf(world, release) ?? ''}" alt="" style="width: 100%; border-radius: 12px">`;
    const tracks = release.tracks.map(({ name }) => `<li>${escapeHtml(name)}</li>`).join('');
    // An approved release has the state 'Released' even before its date, so the page can also
    // announce one that is yet to come.
    const news = isScheduled(release) ? 'Out soon' : 'Out now';
    sendPage(
      response,
      release.title,
      `<p>${escapeHtml(release.artist)} · ${news}</p>${cover}<ol>${tracks}</ol>`,
    );
  },
};
