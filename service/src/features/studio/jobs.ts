import { createHash, randomUUID } from 'node:crypto';
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { removeFrom } from '../../kit/removeFrom';
import { pacedMs } from '../../kit/time';
import { defineMemory, defineState, type World } from '../../kit/world';
import type { CreateStudioJobInput, StudioJobState } from '../../schema.generated';
import { addItem } from '../library/changes';
import type { Composition } from '../library/items';
import { removeObjectsOf } from '../storage/objects';
import { naturalSecondsOf } from './music/arrangement';
import { recordSong } from './recording';
import { takeReference } from './references';

const JobSeconds = 4;
const MaxTextLength = 1000;
const MaxTitleWords = 6;

export type JobPlan = { outcome?: 'Failed' | 'Endless' | 'NoProject'; seconds?: number };

type StudioJob = {
  id: string;
  ownerId: string;
  state: StudioJobState;
  projectId?: string;
  name: string;
  lyrics?: string;
  song: Composition;
  outcome?: JobPlan['outcome'];
};

export const studioJobs = defineState('studioJobs', (): StudioJob[] => []);

/** What tests have decided for the next jobs. */
export const jobPlans = defineMemory((): JobPlan[] => []);

export function ownJob({ world, userId }: Asker, id: string) {
  const job = studioJobs(world).find((each) => each.id === id && each.ownerId === userId);
  if (!job) throw problem('StudioJobNotFound');
  return job;
}

/** "a slow song about rain, with piano" becomes "Slow Song About Rain". */
function titleOf(description: string) {
  const [clause = ''] = description.replace(/^\s*(an?|the)\s+/i, '').split(/[,.;:!?\n]/);
  const words = clause.trim().slice(0, 80).split(/\s+/).slice(0, MaxTitleWords).join(' ');
  const whole = words.replace(/(\s+(an?|the|about|with|and|for|of|in|on|to))+$/i, '');
  return whole.replace(/(^|\s)\p{Ll}/gu, (start) => start.toUpperCase()) || 'Untitled Song';
}

async function finish(world: World, job: StudioJob) {
  const { id, ownerId, name, lyrics, song, outcome } = job;
  const isWanted = () => job.state === 'Processing';
  if (!isWanted() || outcome === 'Endless') return;
  if (outcome) return void (job.state = outcome === 'Failed' ? 'Failed' : 'Completed');

  // The same id after a restart, so that the files of a first attempt are written over.
  const projectId = `song-${id}`;
  try {
    const stems = await recordSong(world, projectId, song);
    if (!isWanted()) return;
    addItem(world, { id: projectId, ownerId, name, type: 'StudioAI', studio: { song, lyrics, stems } });
    Object.assign(job, { state: 'Completed', projectId });
  } catch (error) {
    console.error('A song could not be recorded.', error);
    if (isWanted()) job.state = 'Failed';
  } finally {
    if (!job.projectId) removeObjectsOf(world, [projectId]);
  }
}

export const scheduleJob = (world: World, job: StudioJob) =>
  world.after(pacedMs(world, JobSeconds), () => finish(world, job));

export function createJob(asker: Asker, input: CreateStudioJobInput) {
  const { world, userId: ownerId } = asker;
  const { description, lyrics, modelType, audioReferenceUploadId: referenceId } = input;
  if (!description || Math.max(description.length, lyrics?.length ?? 0) > MaxTextLength)
    throw problem('InvalidDescription');
  const referenceBytes = referenceId && takeReference(asker, referenceId);
  // The same wish gives the same song, and any other wish most likely another.
  const wish = JSON.stringify([description, lyrics, modelType, referenceBytes]);
  const tune = createHash('sha1').update(wish).digest().readUInt16BE();
  const { outcome, seconds = naturalSecondsOf(tune) } = jobPlans(world).shift() ?? {};
  const job: StudioJob = {
    id: randomUUID(),
    ownerId,
    state: 'Processing',
    name: titleOf(description),
    lyrics: lyrics || undefined,
    song: { tune, seconds },
    outcome,
  };
  studioJobs(world).push(job);
  scheduleJob(world, job);
  return { jobId: job.id };
}

export function cancelJob(job: StudioJob) {
  if (job.state === 'Processing') job.state = 'Canceled';
  return job;
}

export function forgetJobs(world: World, userId: string) {
  const isTheirs = ({ ownerId }: StudioJob) => ownerId === userId;
  studioJobs(world).filter(isTheirs).forEach(cancelJob);
  removeFrom(studioJobs(world), isTheirs);
}
