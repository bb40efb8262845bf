/*
 * Renders, tracks and presents the sample masters of an original. Usually a pending job renders
 * them, stores them on the item and then sets the state; an item that is completed without samples
 * gets them when it is first viewed. Asking again for a preview joins the running job or answers
 * at once if it is completed. For viewing, the stored samples get signed addresses and a mark for
 * recipes that the library already holds.
 */
import type { Asker } from '../../kit/feature';
import { problem } from '../../kit/problems';
import { defineSharedWork } from '../../kit/sharedWork';
import type { World } from '../../kit/world';
import type { AssetStandardMasteringPreview, PendingLibraryItem } from '../../schema.generated';
import { setPreviewState } from '../library/changes';
import { isAtLeastCdQuality, type AudioItem, type Item, type Sample, type Samples } from '../library/items';
import { groupOf, ownAudio } from '../library/shelf';
import type { Job } from '../pending/jobs';
import { defineStep } from '../pending/steps';
import { signedUrl } from '../storage/addresses';
import { EngineVersion, isSameRecipe, isTooLoud } from './engine';
import { createJobOn, presentJob, sourceOf } from './jobsOnItems';
import { renderSamples } from './samples';

const previewing = defineStep<null, Samples>('Preview', {
  work: {
    // Longer than the application's poll, which must see the step to open the comparison by itself.
    seconds: 12,
    prepare: (world, job, checkpoint) => renderSamples({ world, checkpoint }, sourceOf(world, job)),
    finish(world, job, samples) {
      const item = sourceOf(world, job);
      // The samples go in before the state changes: samplesOf renders anew for a completed preview
      // that has none.
      item.preview!.samples = samples;
      setPreviewState(world, item, 'Completed');
    },
  },
  // The outcome of the step becomes the state of the preview, such as Canceled or Failed, after
  // which createPreview starts a new job.
  undo: (world, job, outcome) => setPreviewState(world, sourceOf(world, job), outcome),
});

/**
 * A caller that already has a job can pass it in; otherwise one is created for the item. The state
 * is set before the step begins, so that it cannot overwrite the step's outcome.
 */
export function beginPreview(world: World, item: Item, job: Job = createJobOn(world, item)) {
  job.name = item.name;
  setPreviewState(world, item, 'Processing');
  return previewing.begin(world, job, null);
}

/**
 * Other kinds of audio, such as stems, are refused as if there were no original.
 */
export function ownOriginal(asker: Asker, assetId: string) {
  const item = ownAudio(asker, assetId);
  if (item.assetKind !== 'Original') throw problem('OriginalNotFound');
  return item;
}

export function createPreview(asker: Asker, assetId: string): PendingLibraryItem {
  const item = ownOriginal(asker, assetId);
  const { id, name, preview } = item;
  if (preview?.state === 'Completed') {
    // Whoever asks has missed the event, and would wait for ever without it.
    setPreviewState(asker.world, item, 'Completed');
    // Shaped like a pending item although no job exists: the asset's own id stands in for the
    // job's, and no time is left to wait.
    const done = {
      id,
      name,
      originalAssetId: id,
      creationDate: preview.creationTime,
      estimatedTimeToCompletionInMS: 0,
    };
    return { ...done, assetType: 'Audio', isMaster: false, creationState: 'PreviewCompleted' };
  }
  // A canceled or failed preview has no running job, so it falls through to a new one.
  const running = previewing.running(asker.world).find((job) => job.originalAssetId === id);
  return presentJob(running ?? beginPreview(asker.world, item), 'PreviewInProgress');
}

const renderOnce = defineSharedWork<Samples>();

/** A preview that is ready from the start is rendered when it is first asked for. */
async function samplesOf(world: World, item: AudioItem) {
  const { id, preview } = item;
  if (preview?.state !== 'Completed') return undefined;
  // Two viewers can both find no samples while the rendering takes its time, so the work is shared
  // under the item's id. The checkpoint does nothing because no job stands behind this rendering.
  return (preview.samples ??= await renderOnce(world, id, () =>
    renderSamples({ world, checkpoint() {} }, item),
  ));
}

export async function presentPreview(
  asker: Asker,
  assetId: string,
): Promise<AssetStandardMasteringPreview | null> {
  const { world } = asker;
  const item = ownOriginal(asker, assetId);
  if (!item.preview) return null;
  // Undefined until the preview is completed. The answer then still carries the facts about the
  // original, only without samples.
  const samples = await samplesOf(world, item);
  const masters = groupOf(world, item).flatMap(({ master }) => master ?? []);
  const presentSample = ({ key, waveform }: Sample) => ({
    mp3Url: signedUrl(world, key),
    waveform: { data: waveform },
  });
  return {
    id: item.id,
    creationTime: item.preview.creationTime,
    engineVersion: EngineVersion,
    isLowQuality: !isAtLeastCdQuality(item.audio),
    isTooLoud: isTooLoud(item.audio),
    originalSample: samples && { ...presentSample(samples.original), trackNames: [item.name] },
    masterSamples: samples?.masters.map((sample) => ({
      ...sample,
      ...presentSample(sample),
      versionWithRecipeSettingsExists: masters.some((master) => isSameRecipe(master, sample)),
    })),
  };
}
