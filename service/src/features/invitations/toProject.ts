/*
 * Issues invitations to a project and lets people in by them. Inviting checks the project, the
 * role and the sender's permission, then reduces the named people to those not yet in, and gives
 * each a new token by mail where an address is known and by push notification. Only the token's
 * digest is stored, so accepting hashes the token it is given and looks for a match of the same
 * project, kind and invitee. A private acceptance uses up that person's invitations, while a
 * public link stays open.
 */
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { removeFrom } from '../../kit/removeFrom';
import { createToken, digestOf } from '../../kit/signing';
import { defineState, type World } from '../../kit/world';
import type { InviteMemberInput, InviteMembersInput } from '../../schema.generated';
import { findAccount } from '../identity/accounts';
import { sendMail } from '../mailbox';
import { requireFittingText, requireMember } from '../network';
import { findProject, joinProject, permissionsInProject, roleInProject, type ProjectRole } from '../projects';
import { sendPush } from '../push';
import { accountByEmail, readAddress } from './byEmail';

/** Without an invitee it is the project's public link. `invitee` is a member's id, or else an address. */
type Invitation = { projectId: string; digest: string; role: ProjectRole; invitee?: string };

export const projectInvitations = defineState('projectInvitations', (): Invitation[] => []);

function issue(world: World, invitation: Omit<Invitation, 'digest'>) {
  // The token itself leaves only through the return value. It can't be read back from the state,
  // so sending again takes a new one.
  const token = createToken();
  projectInvitations(world).push({ ...invitation, digest: digestOf(token) });
  const parameter = invitation.invitee ? 'privateToken' : 'publicToken';
  return { token, url: `${world.origin}/projects/${invitation.projectId}?${parameter}=${token}` };
}

export const createPublicLink = (world: World, { projectId }: { projectId: string }) =>
  issue(world, { projectId, role: 'Viewer' });

/**
 * `invitee` is the key that invitations are stored and compared by, `named` is what the sender
 * wrote and gets back in the result, and `address` is where mail goes. A member without an account
 * has no address and gets only the notification.
 */
function identify(world: World, { userId, email }: InviteMemberInput) {
  if (userId) {
    const account = findAccount(world, userId);
    return { invitee: requireMember(world, userId).id, named: userId, address: account?.email };
  }
  // A member given with neither id nor email ends up as an empty address, which readAddress
  // refuses as InvalidEmail.
  const address = readAddress(email ?? '');
  // An address that belongs to an account is turned into its user id, because accepting compares
  // the invitee with the user id of whoever is signed in.
  return { invitee: accountByEmail(world, address)?.userId ?? address, named: address, address };
}

export function inviteProjectMembers(
  { world, userId }: Asker,
  { projectId, role, members, message }: InviteMembersInput,
) {
  const project = findProject(world, projectId);
  // A stranger gets the same answer as for a project that doesn't exist, so the answer doesn't
  // give the project away.
  if (!project || !roleInProject(world, project, userId)) throw problem('ProjectNotFound');
  // Other roles, such as Owner, can't be given by invitation, whoever asks.
  const mayGive = role === 'Collaborator' || role === 'Viewer';
  if (!mayGive || !permissionsInProject(world, project, userId).canInviteCollaborator)
    throw problem('RequiredPermissionMissing');
  if (project.state === 'Archived') throw problem('MemberInvitedToArchivedProject');
  requireFittingText(message ?? '');
  // Keeps the first mention of each invitee and drops those who already have a role. The dropped
  // ones appear in neither list of the result.
  const people = members
    .map((member) => identify(world, member))
    .filter(({ invitee }, index, all) => all.findIndex((each) => each.invitee === invitee) === index)
    .filter(({ invitee }) => !roleInProject(world, project, invitee));

  const subject = `${requireMember(world, userId).name} invited you to ${project.name}`;
  const body = message?.trim() || 'Join the channel to hear what they are working on.';
  const result = { invitationsSent: [] as string[], invitationsReSent: [] as string[] };
  for (const { invitee, named, address } of people) {
    // Has to be asked before issuing, since the new invitation would itself match and make
    // everyone count as invited again.
    const isAgain = projectInvitations(world).some(
      (each) => each.projectId === projectId && each.invitee === invitee,
    );
    const { token, url } = issue(world, { projectId, role, invitee });
    if (address)
      sendMail(world, { to: address, subject, paragraphs: [body], link: { label: 'Join the channel', url } });
    sendPush(world, {
      userId: invitee,
      kind: 'ProjectMemberInvited',
      payload: { projectId, privateToken: token },
      title: subject,
      body,
    });
    result[isAgain ? 'invitationsReSent' : 'invitationsSent'].push(named);
  }
  return result;
}

/** To who isn't in yet, a wrong token, a used one and somebody else's all get the same answer. */
export function acceptProjectInvitation(
  { world, userId }: Asker,
  { projectId, token }: { projectId: string; token: string },
  kind: 'public' | 'private',
) {
  // For a public link the invitee must be undefined, for a private one it must be the asker.
  // Somebody else's token therefore fails even when it is genuine.
  const isOfKind = (each: Invitation) =>
    each.projectId === projectId && each.invitee === (kind === 'private' ? userId : undefined);
  const invitation = projectInvitations(world).find(
    (each) => isOfKind(each) && each.digest === digestOf(token),
  );
  const project = findProject(world, projectId);
  // The mail and the notification share a token, and whoever has followed one may follow the other.
  if (!project || !(invitation || roleInProject(world, project, userId)))
    throw problem('ShareableLinkNotFound');

  // Removes all the asker's invitations to this project, not just the matching one, so tokens from
  // repeated invitations are used up together. It follows the check above, so a stranger's wrong
  // token removes nothing.
  if (kind === 'private') removeFrom(projectInvitations(world), isOfKind);
  // Without a matching invitation the asker is already in the project, so there is nothing to join
  // and the call still succeeds.
  if (invitation) joinProject(world, project, userId, invitation.role);
  return true;
}
