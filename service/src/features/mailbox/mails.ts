import { randomUUID } from 'node:crypto';
import { defineState, type World } from '../../kit/world';

/** Plain text throughout: the mailbox escapes it. */
export type Letter = {
  /** An e-mail address, a member's or anyone's. */
  to: string;
  subject: string;
  paragraphs: string[];
  /** The mail's button. */
  link?: { label: string; url: string };
};

export type Mail = Letter & { id: string; sentAt: string };

const MaxMails = 200;

/** Newest first. */
export const mails = defineState('mails', (): Mail[] => []);

export function sendMail(world: World, letter: Letter) {
  mails(world).unshift({ ...letter, id: randomUUID(), sentAt: new Date().toISOString() });
  mails(world).splice(MaxMails);
}
