/*
 * Exposes invitations by email, shared assets and project invitations as mutations. Those that
 * send something hand over their captcha token first and then pass the asker on to the functions
 * that do the work. Accepting needs no captcha, only the token from the link. Forgetting a member
 * clears what was sent by or to them.
 */
import type { Exchange, Feature } from '../../kit/feature';
import { sendPage } from '../../kit/page';
import { removeFrom } from '../../kit/removeFrom';
import type { World } from '../../kit/world';
import { spendCaptchaToken } from '../captcha';
import { findAccount } from '../identity/accounts';
import { DownloadPath, inviteByEmails, sentMails, shareAssetByEmail } from './byEmail';
import {
  acceptProjectInvitation,
  createPublicLink,
  inviteProjectMembers,
  projectInvitations,
} from './toProject';

/**
 * Mails to people without an account lead here. Their link is built on the web application's
 * origin, which is why the page is listed under webappRoutes.
 */
const showDownloadPage = ({ world, response }: Exchange) =>
  sendPage(
    response,
    'TAVRO for your phone',
    `<p>In the online service, this page leads to the application stores.</p><p><a href="${world.origin}/">Open TAVRO in this browser</a></p>`,
  );

function forgetUser(world: World, userId: string) {
  // Has to be read while the account still exists, which holds because features are forgotten last
  // first and identity comes before this one. Without an account the address is undefined and only
  // mails they sent are matched.
  const address = findAccount(world, userId)?.email;
  removeFrom(sentMails(world), ({ senderId, email }) => senderId === userId || email === address);
  // A public link has no invitee, so it outlives any member who is forgotten.
  removeFrom(projectInvitations(world), ({ invitee }) => invitee === userId);
}

export const invitations = {
  resolvers: {
    Mutation: {
      inviteByEmails(_, { emails, message, gRecaptchaResponse }, { world, userId }) {
        spendCaptchaToken(world, gRecaptchaResponse);
        inviteByEmails({ world, userId }, emails, message);
        return true;
      },
      shareAssetByEmail(_, { shareInput }, { world, userId }) {
        spendCaptchaToken(world, shareInput.googleRecaptchaResponse);
        return shareAssetByEmail({ world, userId }, shareInput);
      },
      inviteProjectMembers(_, { invite }, { world, userId }) {
        spendCaptchaToken(world, invite.googleRecaptchaResponse);
        return inviteProjectMembers({ world, userId }, invite);
      },
      // The mutation fixes the kind, so a token from a personal invitation isn't accepted as a
      // public link, nor the other way round.
      acceptProjectLinkInvitation: (_, args, asker) => acceptProjectInvitation(asker, args, 'public'),
      acceptProjectEmailInvitation: (_, args, asker) => acceptProjectInvitation(asker, args, 'private'),
    },
  },
  webappRoutes: [{ name: 'downloadPage', method: 'GET', path: DownloadPath, handle: showDownloadPage }],
  controls: { projectLink: createPublicLink },
  forgetUser,
} satisfies Feature;
