/*
 * Keeps the projects of a world and works out what a user may do in them. A project that has a
 * channel stores no members of its own: the user's role is read from the channel's members, and
 * the permissions follow from that role. Creating or joining a project therefore writes to the
 * channel as well, and the bot then tells the channel about it.
 */
import { randomUUID } from 'node:crypto';
import { defineState, type World } from '../../kit/world';
import type { MemberRole, ProjectPermissions, ProjectState } from '../../schema.generated';
import {
  addMember,
  channels,
  createChannel,
  findChannel,
  membershipOf,
  postBotMessage,
  type Role,
} from '../chat';
import { TavroBot } from '../members';

export type ProjectRole = Exclude<MemberRole, 'Anonymous'>;

export type ProjectRecord = {
  id: string;
  name: string;
  description?: string;
  state: ProjectState;
  ownerId: string;
  creationDate: string;
  /** The project's own id, for a project that has a channel. The channel's members are the project's. */
  chatChannelId?: string;
  isCommunity?: boolean;
};

/**
 * Used when somebody joins. It has to stay the exact reverse of the table below: a Collaborator is
 * stored as a member, and that member must read back as a Collaborator.
 */
const ChatRoles: Record<ProjectRole, Role> = { Owner: 'owner', Collaborator: 'member', Viewer: 'viewer' };
const ProjectRoles: Record<Role, ProjectRole> = { owner: 'Owner', member: 'Collaborator', viewer: 'Viewer' };

/**
 * A channel belongs to a project when its data carries a projectId. The record takes the channel's
 * own id for both id and chatChannelId, and its ownerId stays empty when no member is an owner.
 */
export const projectRecords = defineState('projects', (world): ProjectRecord[] =>
  channels(world)
    .filter(({ data }) => data.projectId)
    .map(({ id, data, members, isCommunity }) => ({
      id,
      name: data.name ?? '',
      description: data.description,
      state: 'Open',
      ownerId: members.find(({ role }) => role === 'owner')?.userId ?? '',
      creationDate: data.created_at,
      chatChannelId: id,
      isCommunity,
    })),
);

export const findProject = (world: World, projectId: string) =>
  projectRecords(world).find(({ id }) => id === projectId);

export const channelOfProject = (world: World, { chatChannelId }: ProjectRecord) =>
  chatChannelId ? findChannel(world, chatChannelId) : undefined;

/**
 * Where there is a channel, its membership alone decides and ownerId isn't looked at. Without one,
 * the owner is the only user with a role. Undefined means that the user has no part in the
 * project.
 */
export function roleInProject(world: World, project: ProjectRecord, userId: string): ProjectRole | undefined {
  const channel = channelOfProject(world, project);
  if (!channel) return project.ownerId === userId ? 'Owner' : undefined;
  const member = membershipOf(channel, userId);
  return member && ProjectRoles[member.role];
}

export function permissionsInProject(
  world: World,
  project: ProjectRecord,
  userId: string,
): ProjectPermissions {
  const role = roleInProject(world, project, userId);
  const contributes = role === 'Owner' || role === 'Collaborator';
  // An Owner gets everything except canLeave, a Viewer gets canLeave alone, and somebody without a
  // role gets nothing.
  return {
    canUpload: contributes,
    canDownload: contributes,
    canAddSession: contributes,
    canAddComment: contributes,
    canEdit: role === 'Owner',
    canInviteCollaborator: contributes,
    canLeave: !!role && role !== 'Owner',
  };
}

export function createProject(world: World, input: Pick<ProjectRecord, 'name' | 'description' | 'ownerId'>) {
  // The same id goes to the project, its channel and the channel's projectId. channelOfProject
  // depends on this, as it looks the channel up by chatChannelId.
  const [id, { name, description, ownerId }] = [randomUUID(), input];
  const project: ProjectRecord = {
    ...input,
    id,
    state: 'Open',
    creationDate: new Date().toISOString(),
    chatChannelId: id,
  };
  projectRecords(world).push(project);
  const channel = createChannel(world, {
    id,
    type: 'project',
    data: { name, description, projectId: id, image: `/pictures/channels/${id}.svg` },
    members: { [ownerId]: 'owner', [TavroBot]: 'member' },
  });
  postBotMessage(world, channel, 'ProjectCreated', { actorId: ownerId });
  return project;
}

/** Somebody who is a member already keeps the role that they have. */
export function joinProject(world: World, project: ProjectRecord, userId: string, role: ProjectRole) {
  const channel = channelOfProject(world, project);
  // Returning here also keeps a repeated join from posting a second message.
  if (!channel || membershipOf(channel, userId)) return;
  addMember(world, channel, userId, ChatRoles[role]);
  postBotMessage(world, channel, 'UserJoinedProject', { actorId: userId, tavroUserRole: role });
}
