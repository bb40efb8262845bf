import type { Account } from '../identity/accounts';

export const confirmDeletionLetter = ({ email, firstname }: Account, url: string) => ({
  to: email,
  subject: 'Confirm the deletion of your TAVRO account',
  paragraphs: [
    `Hi ${firstname},`,
    'You asked us to delete your account, with all its tracks, masters, releases and messages. Open this link where you are logged in to TAVRO. It works once, within 24 hours.',
    'If you have changed your mind, ignore this e-mail: nothing will be deleted.',
  ],
  link: { label: 'Delete my account', url },
});

export const farewellLetter = ({ email, firstname }: Account) => ({
  to: email,
  subject: 'Your TAVRO account has been deleted',
  paragraphs: [
    `Hi ${firstname},`,
    'Your account and all that it held are gone. Thank you for making music with us.',
  ],
});
