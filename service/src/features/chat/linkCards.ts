import type { World } from '../../kit/world';
import { titleOfHelpPage } from '../helpCentre';
import { findProfile } from '../members';
import type { Attachment, StoredMessage } from './records';

const MostCards = 3;
/** Without the sentence's punctuation, or the markup, around it. */
const Address = /https?:\/\/[\w.:-]+\/[\w/-]*/g;

function describe(world: World, path: string) {
  const profile = findProfile(world, /^\/members\/(.+)/.exec(path)?.[1] ?? '');
  if (profile) return { title: profile.name, thumb_url: `/pictures/members/${profile.id}.svg` };
  const title = titleOfHelpPage(path);
  return title && { title, thumb_url: '/pictures/channels/help-centre.svg' };
}

/** For the service's own pages only: it fetches nothing from outside. Made from the text, so they follow an edit. */
export const linkCardsOf = (world: World, { text, attachments }: StoredMessage): Attachment[] =>
  [...new Set(text.match(Address))]
    .filter((address) => !attachments.some(({ title_link }) => title_link === address))
    .flatMap((address) => {
      const page =
        address.startsWith(`${world.origin}/`) && describe(world, address.slice(world.origin.length));
      return page ? [{ type: 'link', ...page, title_link: address, og_scrape_url: address }] : [];
    })
    .slice(0, MostCards);
