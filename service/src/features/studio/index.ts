import type { Feature } from '../../kit/feature';
import { Alex } from '../identity/accounts';
import { addItem } from '../library/changes';
import {
  cancelJob,
  createJob,
  forgetJobs,
  jobPlans,
  ownJob,
  scheduleJob,
  studioJobs,
  type JobPlan,
} from './jobs';
import {
  deleteProject,
  listProjects,
  ownProject,
  presentContent,
  presentProject,
  updateProject,
} from './projects';
import { dropReferences, openReference, referenceRoute } from './references';

type NewProject = {
  userId?: string;
  id?: string;
  parentId?: string;
  name: string;
  seconds?: number;
  session?: string;
};

export const studio = {
  resolvers: {
    Query: {
      studioProject: (_, { id }, asker) => presentProject(ownProject(asker, id)),
      studioProjects: (_, { paging }, asker) => listProjects(asker, paging),
      studioJob: (_, { id }, asker) => ownJob(asker, id),
    },
    Mutation: {
      updateStudioProject: (_, { id, input }, asker) => updateProject(asker, id, input),
      deleteStudioProject: (_, { id }, asker) => deleteProject(asker, id),
      requestStudioJobReferenceUploadInfo: (_, { filename }, asker) => openReference(asker, filename),
      createStudioJob: (_, { input }, asker) => createJob(asker, input),
      cancelStudioJob: (_, { id }, asker) => cancelJob(ownJob(asker, id)),
    },
    StudioProject: {
      content: ({ id }, _, asker) => presentContent(asker.world, ownProject(asker, id)),
    },
  },
  routes: [referenceRoute],
  controls: {
    planStudioJob: (world, plan: JobPlan) => void jobPlans(world).push(plan),
    addStudioProject(world, { userId: ownerId = Alex, seconds = 8, session, ...item }: NewProject) {
      const content = { song: { tune: 3, seconds }, session };
      return addItem(world, { ...item, ownerId, type: 'StudioAI', studio: content }).id;
    },
  },
  resume(world) {
    for (const job of studioJobs(world)) if (job.state === 'Processing') scheduleJob(world, job);
  },
  forgetUser(world, userId) {
    forgetJobs(world, userId);
    dropReferences(world, ({ ownerId }) => ownerId === userId);
  },
} satisfies Feature;
