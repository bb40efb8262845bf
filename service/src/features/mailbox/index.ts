import type { Feature } from '../../kit/feature';
import { removeFrom } from '../../kit/removeFrom';
import { accounts } from '../identity/accounts';
import { sendMailboxPage } from './mailboxPage';
import { mails } from './mails';

export { sendMail } from './mails';

export const mailbox = {
  routes: [{ name: 'mailbox', method: 'GET', path: '/mailbox', handle: sendMailboxPage }],
  controls: {
    mails: (world, { to }: { to?: string }) => mails(world).filter((mail) => !to || mail.to === to),
  },
  forgetUser(world, userId) {
    const address = accounts(world).find((account) => account.userId === userId)?.email;
    removeFrom(mails(world), (mail) => mail.to === address);
  },
} satisfies Feature;
