import type { Feature } from '../../kit/feature';
import type { World } from '../../kit/world';
import { addMember } from '../chat';
import { TavroBot } from '../members';
import {
  channelOfProject,
  findProject,
  permissionsInProject,
  projectRecords,
  roleInProject,
  type ProjectRecord,
} from './projects';

export * from './projects';

export const presentProject = (world: World, project: ProjectRecord, userId: string) => ({
  id: project.id,
  name: project.name,
  description: project.description ?? null,
  state: project.state,
  chatChannelId: project.chatChannelId ?? null,
  permissions: permissionsInProject(world, project, userId),
});

/** A project goes to its longest-standing member, or with its owner when there is none. */
function forgetUser(world: World, userId: string) {
  const records = projectRecords(world);
  for (const project of records.filter(({ ownerId }) => ownerId === userId)) {
    const channel = channelOfProject(world, project);
    const heir = channel?.members.find((member) => ![userId, TavroBot].includes(member.userId));
    if (channel && heir) {
      project.ownerId = heir.userId;
      addMember(world, channel, heir.userId, 'owner');
    } else records.splice(records.indexOf(project), 1);
  }
}

export const projects = {
  resolvers: {
    Query: {
      projectById(_, { projectId }, { world, userId }) {
        const project = findProject(world, projectId);
        const isVisible = project && (project.isCommunity || roleInProject(world, project, userId));
        return isVisible ? presentProject(world, project, userId) : null;
      },
      botUsersIds: (_, { projectId }, { world, userId }) => {
        const project = findProject(world, projectId);
        return project && roleInProject(world, project, userId) ? [TavroBot] : [];
      },
    },
  },
  forgetUser,
} satisfies Feature;
