/*
 * Sorts a picked file into a kind of chat asset by its extension alone; the content isn't looked
 * at.
 */
import {
  AllowedAudioFormats,
  AllowedImageFormats,
  AllowedRawFormats,
  AllowedTextFormats,
  AllowedVideoFormats,
} from '#/identity';
import type { ChatAssetType } from '#/identity/schema.generated';

const RefusedImageFormats = ['gif', 'ico', 'svg'];

/** A video message is recorded, never picked. */
type PickedKind = Exclude<ChatAssetType, 'VideoMessage'>;

const Formats: Record<PickedKind, readonly string[]> = {
  Image: AllowedImageFormats.filter((format) => !RefusedImageFormats.includes(format)),
  Audio: AllowedAudioFormats,
  Video: AllowedVideoFormats,
  Text: AllowedTextFormats,
  Raw: AllowedRawFormats,
};
/**
 * Kinds are tried in the order of Formats, so a format listed under two goes to the earlier.
 */
const Kinds = Object.keys(Formats) as PickedKind[];

/**
 * The first part is greedy, so the last dot counts: 'Mix.v2.WAV' gives 'wav'. A name without a dot
 * gives null.
 */
export const getFileExtensionMatch = (name: string) => /.*\.(.*)/s.exec(name.toLowerCase());

/** Nothing for a file that a chat doesn't take. */
export function getChatAssetType(name: string) {
  const extension = getFileExtensionMatch(name)?.[1] ?? '';
  return Kinds.find((kind) => Formats[kind].includes(extension));
}
