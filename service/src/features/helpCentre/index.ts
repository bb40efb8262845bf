import type { Exchange, Feature } from '../../kit/feature';
import { sendPage } from '../../kit/page';

const Home = '/hc/en-us';

const Pages: Record<string, { title: string; text: string } | undefined> = {
  '/requests/new': {
    title: 'Contact us',
    text: 'In the online service, this is where you write to the support team.',
  },
  '/sections/royalty-payments-and-tax-information': {
    title: 'Royalty payments and tax information',
    text: 'Stores report what your releases earned. Once your tax details are complete, you can ask for a payout.',
  },
  '/articles/when-do-i-get-my-money': {
    title: 'When do I get my money?',
    text: 'Stores report a month of plays about two months later. Your balance grows as their reports arrive.',
  },
};

export function titleOfHelpPage(path: string) {
  if (path === Home || path === `${Home}/`) return 'Help centre';
  return path.startsWith(`${Home}/`) ? Pages[path.slice(Home.length)]?.title : undefined;
}

function showPage({ response, params: { path = '/' } }: Exchange) {
  const page = Pages[path];
  if (page) return sendPage(response, page.title, `<p>${page.text}</p><a href="${Home}/">Help centre</a>`);
  const links = Object.entries(Pages).map(([to, each]) => `<p><a href="${Home}${to}">${each?.title}</a></p>`);
  sendPage(
    response,
    'Help centre',
    `<p>What can we help you with?</p>${links.join('')}`,
    path === '/' ? 200 : 404,
  );
}

export const helpCentre = {
  routes: [{ name: 'helpCentre', method: 'GET', path: /^\/hc\/[\w-]+(?<path>\/.*)?$/, handle: showPage }],
} satisfies Feature;
