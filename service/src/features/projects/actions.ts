/*
 * Carries out what members do to projects: create, edit, leave and share tracks. Actions on an
 * existing project go through projectWith, which checks membership and the right in question and
 * hands back the project with its chat. Texts go through fitting, so that only trimmed text within
 * its limit is stored or posted.
 */
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import type { MutationShareInProjectArgs, MutationUpdateProjectArgs } from '../../schema.generated';
import { findChannel, membershipOf, postBotMessage, postMessage, removeMember, updateChannel } from '../chat';
import { MaxTextLength } from '../chat/records';
import { ownAudio } from '../library/shelf';
import {
  channelOfProject,
  createProject,
  findProject,
  permissionsInProject,
  roleInProject,
} from './projects';

const MaxLengths = { name: 255, description: 1000, message: MaxTextLength };

/**
 * The length counts after trimming. Only a name must not be blank; an empty description or message
 * passes as ''.
 */
function fitting(field: keyof typeof MaxLengths, text: string) {
  const trimmed = text.trim();
  if (trimmed.length > MaxLengths[field] || (field === 'name' && !trimmed))
    throw problem('InvalidInput', { field });
  return trimmed;
}

function projectWith(
  right: keyof ReturnType<typeof permissionsInProject>,
  { world, userId }: Asker,
  id: string,
) {
  const project = findProject(world, id);
  // An outsider gets the same answer as for a project that doesn't exist, and so doesn't learn of
  // it. 'Forbidden' is left for members who lack the right.
  if (!project || !roleInProject(world, project, userId)) throw problem('ProjectNotFound');
  if (!permissionsInProject(world, project, userId)[right]) throw problem('Forbidden');
  return { project, channel: channelOfProject(world, project) };
}

export const createOwnProject = ({ world, userId }: Asker, name: string, description?: string | null) =>
  createProject(world, {
    ownerId: userId,
    name: fitting('name', name),
    description: fitting('description', description ?? '') || undefined,
  });

export function updateProject(asker: Asker, { projectId, name, description }: MutationUpdateProjectArgs) {
  const { project, channel } = projectWith('canEdit', asker, projectId);
  // A field left out or null keeps its present value, while a blank description removes the old
  // one. Both texts are checked before the chat or the project changes, so a bad one changes
  // neither.
  const texts = {
    name: fitting('name', name ?? project.name),
    description: fitting('description', description ?? project.description ?? '') || undefined,
  };
  if (channel) updateChannel(asker.world, channel, texts);
  // Writes into the stored record itself; this is what saves the change.
  return Object.assign(project, texts);
}

export function leaveProject(asker: Asker, projectId: string, memberId: string) {
  const { world, userId } = asker;
  const { channel } = projectWith('canLeave', asker, projectId);
  // Members can take only themselves out, so the id has to be the asker's own.
  if (!channel || memberId !== userId) throw problem('Forbidden');
  removeMember(world, channel, userId);
  // Posted after the removal, so the one who left is no longer a member when the message arrives.
  postBotMessage(world, channel, 'UserLeftProject', { actorId: userId });
  return true;
}

export function leaveChannel(asker: Asker, channelId: string) {
  const { world, userId } = asker;
  const channel = findChannel(world, channelId);
  if (!channel || !membershipOf(channel, userId)) throw problem('Forbidden');
  // A project's chat cannot be left around the project's rules: canLeave is checked and the others
  // are told. Any other chat is left without a message.
  if (channel.data.projectId) return leaveProject(asker, channel.data.projectId, userId);
  removeMember(world, channel, userId);
  return true;
}

export function shareInProject(asker: Asker, { projectId, assetIds, message }: MutationShareInProjectArgs) {
  const { channel } = projectWith('canUpload', asker, projectId);
  if (!channel) throw problem('ProjectNotFound');
  if (assetIds.length === 0) throw problem('AssetNotFound');
  // The tracks are looked up and the text is checked before postMessage runs, so a refusal posts
  // nothing.
  const attachments = assetIds
    .map((assetId) => ownAudio(asker, assetId))
    .map(({ id, name }) => ({
      type: 'TavroAudio',
      assetId: id,
      assetName: name,
      source: 'Library',
      projectId,
    }));
  return postMessage(asker.world, channel, {
    userId: asker.userId,
    text: fitting('message', message ?? ''),
    attachments,
  }).id;
}
