/*
 * Sends invitations to connect, and shared assets, to email addresses. Both ways first pass the
 * same address checks, then mail each address and note it in sentMails. Those notes feed back into
 * later calls: they count towards the daily limit, and an earlier invitation keeps the same member
 * from inviting that address again. All refusals come before the first mail, so a refused call
 * sends nothing.
 */
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { DayMs } from '../../kit/time';
import { defineState, type World } from '../../kit/world';
import type { ShareAssetByEmailInput } from '../../schema.generated';
import { accounts } from '../identity/accounts';
import { createShareLink } from '../library/sharing';
import { sendMail } from '../mailbox';
import { connectionState, requestConnection, requireFittingText, requireMember } from '../network';

/**
 * Counts addresses for each sender, with invitations and shares added together.
 */
export const DailyLimit = 20;
export const DownloadPath = '/en/mobile-app/';

export const sentMails = defineState(
  'invitationMails',
  (): { senderId: string; email: string; sentAt: number; isShare: boolean }[] => [],
);

/**
 * Compares exactly, so the address should have gone through readAddress first.
 */
export const accountByEmail = (world: World, email: string) =>
  accounts(world).find((account) => account.email === email);

export function readAddress(text: string) {
  const email = text.trim().toLowerCase();
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw problem('InvalidEmail');
  return email;
}

/** Refuses all of them or none, before any mail is out. */
function checkAddresses({ world, userId }: Asker, texts: readonly string[]) {
  // Duplicates are dropped after the spelling is evened out, so an address written in two ways
  // counts once and gets one mail.
  const emails = [...new Set(texts.map(readAddress))];
  if (emails.some((email) => accountByEmail(world, email)?.userId === userId))
    throw problem('NetworkSelfInvite');
  // The day is counted back from now, not from midnight.
  const today = sentMails(world).filter(
    ({ senderId, sentAt }) => senderId === userId && Date.now() - sentAt < DayMs,
  );
  // With 18 mails sent today, 2 more addresses make 20 and pass, while 3 make 21 and refuse the
  // whole call.
  if (today.length + emails.length > DailyLimit) throw problem('NetworkDailyInvitesLimit');
  return emails;
}

function isInvitedOrConnected({ world, userId }: Asker, email: string) {
  const member = accountByEmail(world, email);
  // For a member the connection alone decides. For anybody else an earlier invitation from this
  // sender does, however old it is; a shared asset doesn't count as one.
  if (member) return connectionState(world, userId, member.userId) !== 'Unconnected';
  return sentMails(world).some((sent) => sent.senderId === userId && sent.email === email && !sent.isShare);
}

/** A member's address gets a connection request, which the mail's link accepts. Anybody else is led to the application. */
export function inviteByEmails(asker: Asker, addresses: readonly string[], message: string) {
  const { world, userId } = asker;
  const emails = checkAddresses(asker, addresses);
  if (emails.some((email) => isInvitedOrConnected(asker, email))) throw problem('NetworkAlreadyConnected');
  requireFittingText(message);

  const subject = `${requireMember(world, userId).name} wants to connect with you on TAVRO`;
  for (const email of emails) {
    const member = accountByEmail(world, email);
    // A blank message would leave the request without text, so the mail's subject stands in for
    // it.
    if (member) requestConnection(asker, member.userId, message.trim() || subject);
    // The member's link carries the sender's id, as that is whose invitation gets accepted.
    const link = member
      ? { label: 'Accept the invitation', url: `${world.origin}/messages/acceptInvitation?userId=${userId}` }
      : { label: 'Get TAVRO', url: `${world.webappOrigin}${DownloadPath}` };
    sendMail(world, { to: email, subject, paragraphs: [message], link });
    sentMails(world).push({ senderId: userId, email, sentAt: Date.now(), isShare: false });
  }
}

export function shareAssetByEmail(
  asker: Asker,
  { assetId, assetName, canDownload, ...input }: ShareAssetByEmailInput,
) {
  const { world, userId } = asker;
  const [emails, message] = [checkAddresses(asker, input.emails), input.message ?? ''];
  requireFittingText(message);
  // Created once the checks have passed, so a refusal leaves no link behind. All recipients get
  // this same link, and the caller gets it back too.
  const url = createShareLink(asker, { assetId, assetName, canDownload });

  const subject = `${requireMember(world, userId).name} shared “${assetName}” with you`;
  for (const email of emails) {
    sendMail(world, { to: email, subject, paragraphs: [message], link: { label: 'Listen', url } });
    sentMails(world).push({ senderId: userId, email, sentAt: Date.now(), isShare: true });
  }
  return url;
}
