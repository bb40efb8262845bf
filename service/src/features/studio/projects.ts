import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { defineSharedWork } from '../../kit/sharedWork';
import type { World } from '../../kit/world';
import type { CursorPageInput, StudioProject, UpdateStudioProjectInput } from '../../schema.generated';
import { changeItem, removeItems, requireName } from '../library/changes';
import type { Item, StudioContent } from '../library/items';
import { NewestFirst, pageOf } from '../library/paging';
import { findItem, itemsOf, ownItem } from '../library/shelf';
import { signedUrl } from '../storage/addresses';
import { removeObjectsOf } from '../storage/objects';
import { mixKey, recordSong } from './recording';

const MaxSessionLength = 100_000;

/** A project is an item of the library, under the same id, so it has one name and is deleted once. */
type Project = Item & { studio: StudioContent };

export const ownProject = (asker: Asker, id: string) => ownItem(asker, id, 'StudioAI') as Project;

/** Its `content` has a resolver of its own, since that may have to be recorded first. */
export const presentProject = ({ id, name }: Item) => ({ id, name }) as StudioProject;

export function listProjects({ world, userId }: Asker, paging: CursorPageInput) {
  const projects = itemsOf(world, userId).filter(({ type }) => type === 'StudioAI');
  const { items, pageInfo } = pageOf(projects, paging, NewestFirst);
  return { items: items.map(presentProject), pageInfo };
}

export function updateProject(asker: Asker, id: string, { name, content }: UpdateStudioProjectInput) {
  const project = ownProject(asker, id);
  const changes = typeof name === 'string' ? { name: requireName(name) } : {};
  if ((content?.session?.length ?? 0) > MaxSessionLength) throw problem('SessionTooLarge');
  if (content?.session !== undefined) project.studio.session = content.session ?? undefined;
  return presentProject(changeItem(asker.world, project, changes));
}

export function deleteProject(asker: Asker, id: string) {
  removeItems(asker.world, [ownProject(asker, id)]);
  return true;
}

const recordOnce = defineSharedWork<void>();

async function record(world: World, { id, studio }: Project) {
  try {
    studio.stems = await recordSong(world, id, studio.song);
    world.save();
  } finally {
    if (!findItem(world, id)) removeObjectsOf(world, [id]);
  }
}

/** A seeded project is recorded when it is first opened. */
async function stemsOf(world: World, project: Project) {
  if (!project.studio.stems) await recordOnce(world, project.id, () => record(world, project));
  return project.studio.stems ?? [];
}

export async function presentContent(world: World, project: Project) {
  const stems = await stemsOf(world, project);
  const { id, studio } = project;
  return {
    id: `${id}-content`,
    assets: stems.map(({ type, key, bytes, waveform }) => ({
      id: `${id}-${type.toLowerCase()}`,
      type,
      audioUrl: signedUrl(world, key),
      fileSizeBytes: bytes,
      waveformData: waveform,
    })),
    originalAsset: { id: `${id}-mix`, streamUrl: signedUrl(world, mixKey(id)) },
    session: studio.session,
    lyrics: studio.lyrics,
  };
}
