/*
 * Gathers the pages for testing the web view, with the bridge page listed apart from the outside
 * one.
 */
import type { Feature, Route } from '../../kit/feature';
import { sendPage } from '../../kit/page';
import { bridgeTestPage } from './bridgeTestPage';

export { sendWebappPage } from './sendWebappPage';

const outsidePage: Route = {
  name: 'outsidePage',
  method: 'GET',
  path: '/outside',
  // Uses plain `sendPage`, so this page has no `tavro` global.
  handle: ({ response }) =>
    sendPage(response, 'Outside', '<p>This page is no part of the web application.</p>'),
};

export const webapp = { routes: [outsidePage], webappRoutes: [bridgeTestPage] } satisfies Feature;
