/*
 * Turns stored library items into the shape that the API answers with. `present` fills the fields
 * common to any item and, where there is audio, spreads in those of `presentAudio`, which also
 * looks up the original so that a master can be compared with it. All of it is derived from the
 * world on each call, so counts, flags and signed addresses reflect the state at that moment.
 */
import { defineTopic, type World } from '../../kit/world';
import type { LibraryItem, LibraryItemUpdate } from '../../schema.generated';
import { songWaveform } from '../../audio/synthesizer';
import { isRunning, jobsOf } from '../pending/jobs';
import { signedUrl } from '../storage/addresses';
import { songOf } from '../storage/tones';
import {
  canBeMastered,
  hasAudio,
  isAtLeastCdQuality,
  isContainer,
  type Audio,
  type AudioItem,
  type Item,
  type Master,
} from './items';
import { childrenOf, findItem } from './shelf';

export const itemUpdates = defineTopic<LibraryItemUpdate>('libraryUpdate');
export const previewUpdates = defineTopic<LibraryItem>('previewUpdate');

/**
 * A stored waveform wins, even an empty one, which `presentWaveform` then turns into null. Only
 * audio without one falls back to its song, so its key must be one that `songOf` knows.
 */
export const waveformOf = ({ key, waveform }: Audio) => waveform ?? songWaveform(songOf(key)!);

export const fileNameOf = ({ name, audio }: AudioItem) => `${name}.${audio.format}`;

/**
 * An item that is no master is its own original. For a master whose original is gone, `original`
 * stays undefined while `mastered` is still given.
 */
function presentWaveform(item: AudioItem, original: Item | undefined) {
  const current = waveformOf(item.audio);
  if (current.length === 0) return null;
  if (!item.master) return { current, original: { data: current } };
  return {
    current,
    original: original?.audio && { data: waveformOf(original.audio) },
    mastered: { data: current },
  };
}

export const presentMaster = ({ style, intensity, productCode, versionId, revision }: Master) => ({
  style,
  intensity,
  productCode,
  versionId,
  isMasterRevision: Boolean(revision),
  revisionOrdinalNumber: revision,
});

function presentAudio(world: World, item: AudioItem) {
  const { format, duration, sampleRate, bitDepth, bytes, streamKey } = item.audio;
  const original = findItem(world, item.originalId);
  // The bit rate is the mean over the file: 1,058,400 bytes in 6 seconds give 8,467,200 / 6 =
  // 1,411,200. The cap is the largest signed 32-bit integer, so a tiny or zero duration can't
  // yield a number that a GraphQL Int refuses.
  return {
    assetKind: item.assetKind,
    isAtLeastCdAudioQuality: isAtLeastCdQuality(item.audio),
    isAudioGroupOriginalDeleted: Boolean(item.originalId) && !original,
    waveform: presentWaveform(item, original),
    previewState: item.preview?.state ?? 'Unavailable',
    audioInfo: {
      format,
      duration,
      sampleRate,
      bitDepth,
      bitRate: Math.min(Math.round((bytes * 8) / duration), 2 ** 31 - 1),
    },
    audioStream: streamKey ? { urlMp3: signedUrl(world, streamKey) } : null,
    masterInfo: item.master && presentMaster(item.master),
    stemInfo: item.stemType && { stemType: item.stemType },
  } satisfies Partial<LibraryItem>;
}

/** An upload counts once it has arrived: the application adds it then, and never asks again for the folder's row. */
function countFiles(world: World, container: Item) {
  const arriving = jobsOf(world, container.ownerId).filter(
    (job) =>
      job.folderId === container.id &&
      isRunning(job) &&
      ['Metadata', 'Transcoding'].includes(job.processingStep),
  );
  // Only direct children count, and subfolders don't.
  return childrenOf(world, container).filter(({ type }) => type !== 'Folder').length + arriving.length;
}

export function present(world: World, item: Item): LibraryItem {
  const { id, type, ownerId, name, creationTime, lastModifiedTime, isReleased = false } = item;
  // Null, not 0, for anything that holds no items: `canRelease` tests for exactly 0, so an empty
  // album is refused while a single track passes.
  const itemCount = isContainer(item) ? countFiles(world, item) : null;
  return {
    id,
    type,
    ownerId,
    name,
    creationTime,
    lastModifiedTime,
    itemCount,
    ...(hasAudio(item) && presentAudio(world, item)),
    studioAiInfo: item.studio && { projectId: id },
    isMaster: Boolean(item.master),
    alreadyReleased: isReleased,
    permissions: {
      // Deleting a released track is offered all the same: the refusal tells the user why it can't be.
      canDelete: true,
      canMaster: canBeMastered(item),
      canRelease: (type === 'Audio' || type === 'Album') && !item.stemType && !isReleased && itemCount !== 0,
    },
  };
}
