import type { Feature } from '../../kit/feature';
import { sendMailboxPage } from './mailboxPage';
import { mails } from './mails';

export { sendMail } from './mails';

export const mailbox = {
  routes: [{ name: 'mailbox', method: 'GET', path: '/mailbox', handle: sendMailboxPage }],
  controls: {
    mails: (world, { to }: { to?: string }) => mails(world).filter((mail) => !to || mail.to === to),
  },
} satisfies Feature;
