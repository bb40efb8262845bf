import type { Feature, Route } from '../../kit/feature';
import { sendPage } from '../../kit/page';

const page = (path: string, title: string, ...paragraphs: string[]): Route => ({
  name: 'sitePage',
  method: 'GET',
  path,
  handle: ({ response }) => sendPage(response, title, paragraphs.map((text) => `<p>${text}</p>`).join('')),
});

/** The pages that the settings open outside the application. */
export const sitePages = {
  routes: [
    page(
      '/en/privacy/',
      'Privacy Policy',
      'In the online service, this is where you read what TAVRO keeps about you, and why.',
      'Here, everything stays in the data folder of this machine. “Delete account” in the settings removes your part of it.',
    ),
    page(
      '/en/terms-of-service',
      'Terms of service',
      'In the online service, this is where you read the terms under which TAVRO masters, stores and releases your music.',
    ),
  ],
  webappRoutes: [
    page(
      '/account',
      'Account settings',
      'In the online service, this is where you change your name, picture, e-mail address and password.',
      '<a href="/account/plans">Your plans</a>',
    ),
    page(
      '/account/plans',
      'Your plans',
      'In the online service, this is where you change, pause or cancel a plan.',
      '<a href="/account">Account settings</a>',
    ),
  ],
} satisfies Feature;
