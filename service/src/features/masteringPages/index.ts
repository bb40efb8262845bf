/*
 * Gathers the web pages around mastering: the form for revising a master, and a fixed page about
 * the artist of the demonstration.
 */
import type { Feature, Route } from '../../kit/feature';
import { sendPage } from '../../kit/page';
import { revisionPage } from './revisionPage';

/** Where the empty library's demonstration leads. */
const demoArtistPage: Route = {
  name: 'demoArtistPage',
  method: 'GET',
  path: '/users/tavro-house-band',
  // Reads nothing from the request, so everybody gets the same page.
  handle: ({ response }) =>
    sendPage(
      response,
      'TAVRO House Band',
      '<p>Keys, bass and drums. “Low Tide” was made to show what mastering does.</p>',
    ),
};

export const masteringPages = { webappRoutes: [revisionPage, demoArtistPage] } satisfies Feature;
