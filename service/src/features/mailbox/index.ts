/*
 * Wires the mailbox into the service: a page to read it, a control to query it, and the removal of
 * a user's mail.
 */
import type { Feature } from '../../kit/feature';
import { removeFrom } from '../../kit/removeFrom';
import { findAccount } from '../identity/accounts';
import { sendMailboxPage } from './mailboxPage';
import { mails } from './mails';

export { sendMail } from './mails';

export const mailbox = {
  routes: [{ name: 'mailbox', method: 'GET', path: '/mailbox', handle: sendMailboxPage }],
  controls: {
    mails: (world, { to }: { to?: string }) => mails(world).filter((mail) => !to || mail.to === to),
  },
  forgetUser(world, userId) {
    // The address comes from the account, so this must run while the account still exists.
    const address = findAccount(world, userId)?.email;
    removeFrom(mails(world), (mail) => mail.to === address);
  },
} satisfies Feature;
