/*
 * Exposes projects to the API and decides which of them a user gets to see. A user's standing
 * comes from roleInProject: without a role only community projects are visible, as a single
 * project or as a recommendation. Changes are left to the actions, and their results go out
 * through presentProject, so that queries and mutations answer in the same shape.
 */
import type { Feature } from '../../kit/feature';
import type { World } from '../../kit/world';
import { addMember } from '../chat';
import { TavroBot } from '../members';
import { createOwnProject, leaveChannel, leaveProject, shareInProject, updateProject } from './actions';
import {
  channelOfProject,
  findProject,
  permissionsInProject,
  projectRecords,
  roleInProject,
  type ProjectRecord,
} from './projects';

export * from './projects';

/**
 * The permissions are those of the given user, so the result must not be handed to another one.
 * Missing optional values become null.
 */
export const presentProject = (world: World, project: ProjectRecord, userId: string) => ({
  id: project.id,
  name: project.name,
  description: project.description ?? null,
  state: project.state,
  creationDate: project.creationDate,
  owner: { id: project.ownerId },
  thumbnailUrl: `${world.origin}/pictures/channels/${project.id}.svg`,
  chatChannelId: project.chatChannelId ?? null,
  permissions: permissionsInProject(world, project, userId),
});

/** A project goes to its longest-standing member, or with its owner when there is none. */
function forgetUser(world: World, userId: string) {
  const records = projectRecords(world);
  // The filter makes a copy, which keeps the loop in step while projects are spliced out of the
  // live records.
  for (const project of records.filter(({ ownerId }) => ownerId === userId)) {
    const channel = channelOfProject(world, project);
    // The bot is passed over, since a project left with nobody but the bot has no one to own it.
    const heir = channel?.members.find((member) => ![userId, TavroBot].includes(member.userId));
    if (channel && heir) {
      project.ownerId = heir.userId;
      // The owner is recorded twice, in the project and as a role in the chat, and both have to
      // change together.
      addMember(world, channel, heir.userId, 'owner');
    } else records.splice(records.indexOf(project), 1);
  }
}

export const projects = {
  resolvers: {
    Query: {
      projectById(_, { projectId }, { world, userId }) {
        const project = findProject(world, projectId);
        // Unknown and invisible projects both end as null, so the caller can't tell one from the
        // other.
        const isVisible = project && (project.isCommunity || roleInProject(world, project, userId));
        return isVisible ? presentProject(world, project, userId) : null;
      },
      botUsersIds: (_, { projectId }, { world, userId }) => {
        const project = findProject(world, projectId);
        return project && roleInProject(world, project, userId) ? [TavroBot] : [];
      },
      // Lists the projects in which the user has a role, by name. Missing or empty states mean any
      // state, and excludeViewerRole leaves out those the user can only view.
      projects(_, { limit, offset, excludeViewerRole, states }, { world, userId }) {
        const own = projectRecords(world)
          .filter((project) => {
            const role = roleInProject(world, project, userId);
            return role && !(excludeViewerRole && role === 'Viewer');
          })
          .filter(({ state }) => !states?.length || states.includes(state))
          .sort((a, b) => a.name.localeCompare(b.name));
        // The offset is cut off first and the limit counts from there: of 25 projects, offset 20
        // and limit 10 give the last 5. totalRecords still says 25, because it counts before
        // paging.
        const page = own.slice(offset ?? 0).slice(0, limit ?? undefined);
        return {
          pageInfo: { totalRecords: own.length },
          data: page.map((project) => presentProject(world, project, userId)),
        };
      },
      recommendations: (_, { first }, { world, userId }) => ({
        items: projectRecords(world)
          .filter((project) => project.isCommunity && !roleInProject(world, project, userId))
          .slice(0, first)
          .map((project) => presentProject(world, project, userId)),
      }),
    },
    Mutation: {
      createNewProject: (_, { projectName, projectDescription }, asker) =>
        presentProject(asker.world, createOwnProject(asker, projectName, projectDescription), asker.userId),
      updateProject: (_, changes, asker) =>
        presentProject(asker.world, updateProject(asker, changes), asker.userId),
      leaveProject: (_, { projectId, memberId }, asker) => leaveProject(asker, projectId, memberId),
      // For a project's chat this has the same effect as leaveProject.
      leaveChannel: (_, { channelId }, asker) => leaveChannel(asker, channelId),
      shareInProject: (_, share, asker) => shareInProject(asker, share),
    },
  },
  forgetUser,
} satisfies Feature;
