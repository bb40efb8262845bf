/*
 * Works out the subtitle of a library item: a text and its badges, or undefined when no base text
 * can be made. The base text comes from the type, as a count, a fixed label or the file format.
 * getSubtitle then goes through stems, masters, other non-audio items and plain audio, and the
 * order matters because each return shuts out the cases below it.
 */
import { pluralize } from '#/foundation/text';
import type { LibraryItemFragment } from '#/identity/graphql/libraryItem.generated';
import { AssetKind, AssetType, MasteringStyle } from '#/identity/schema.generated';
import { isPreviewReady } from '../isPreviewReady';
import { getMasterIntensityText, getMasterProductCodeText, getMasterStyleText } from './masterTexts';

type MasterInfo = Partial<NonNullable<LibraryItemFragment['masterInfo']>>;
type Fields = 'type' | 'itemCount' | 'assetKind' | 'previewState' | 'isMaster' | 'alreadyReleased';

export type SubtitleItem = Partial<Pick<LibraryItemFragment, Fields>> & {
  audioInfo?: { format?: string | null } | null;
  masterInfo?: MasterInfo | null;
};

export type BadgeText = 'STEM' | 'PREVIEW READY' | 'ORIGINAL' | 'RELEASED';
type Subtitle = { text: string; badges: BadgeText[] };

function getBaseText({ type, itemCount, audioInfo }: SubtitleItem, isDeleted?: boolean) {
  if (type === AssetType.Folder) return pluralize({ value: itemCount ?? 0, one: 'file', other: 'files' });
  if (type === AssetType.Album) return pluralize({ value: itemCount ?? 0, one: 'track', other: 'tracks' });
  if (type === AssetType.StudioAi) return 'Studio AI project';
  // Folders, albums and projects have returned by now, so isDeleted changes the text of files
  // only.
  return isDeleted ? 'No info available' : audioInfo?.format?.toUpperCase();
}

function getMasterParts(master: MasterInfo) {
  const product = getMasterProductCodeText(master.productCode);
  // PS4 shows the reference track's name instead of style and intensity. Empty entries stay in the
  // list and leave a wider gap, while an empty product is dropped below.
  const sound =
    master.style === MasteringStyle.Ps4
      ? [master.referenceTrackName ?? '']
      : [getMasterStyleText(master.style), getMasterIntensityText(master.intensity)];
  const revision = master.isMasterRevision ? [`Revision V${master.revisionOrdinalNumber ?? ''}`] : [];
  return [...(product ? [product] : []), ...sound, ...revision];
}

export function getSubtitle(item: SubtitleItem, isDeleted?: boolean): Subtitle | undefined {
  const text = getBaseText(item, isDeleted);
  // This also stops a master without a format, before its own parts are looked at.
  if (!text) return undefined;
  // Comes before the master and release checks, so a released, mastered stem reads 'WAV' with the
  // STEM badge alone.
  if (item.assetKind === AssetKind.Stem) return { text, badges: ['STEM'] };

  const released: BadgeText[] = item.alreadyReleased ? ['RELEASED'] : [];
  if (item.isMaster && item.masterInfo) {
    // An album keeps its count in front, as in '12 tracks  WAV  Warm  High'; for a track the
    // product text takes the place of the format.
    const count = item.type === AssetType.Album ? [text] : [];
    return { text: [...count, ...getMasterParts(item.masterInfo)].join('  '), badges: released };
  }
  if (item.type !== AssetType.Audio) return { text, badges: released };
  return { text, badges: [isPreviewReady(item.previewState) ? 'PREVIEW READY' : 'ORIGINAL', ...released] };
}
