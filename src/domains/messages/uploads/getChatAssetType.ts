import {
  AllowedAudioFormats,
  AllowedImageFormats,
  AllowedRawFormats,
  AllowedTextFormats,
  AllowedVideoFormats,
} from '#/identity';
import { ChatAssetType } from '#/identity/schema.generated';

const RefusedImageFormats = ['gif', 'ico', 'svg'];

const FormatsByKind = [
  [ChatAssetType.Image, AllowedImageFormats.filter((format) => !RefusedImageFormats.includes(format))],
  [ChatAssetType.Audio, AllowedAudioFormats],
  [ChatAssetType.Video, AllowedVideoFormats],
  [ChatAssetType.Text, AllowedTextFormats],
  [ChatAssetType.Raw, AllowedRawFormats],
] as const;

export const getFileExtensionMatch = (name: string) => /.*\.(.*)/s.exec(name.toLowerCase());

/** Nothing for a file that a chat doesn't take. */
export function getChatAssetType(name: string) {
  const extension = getFileExtensionMatch(name)?.[1] ?? '';
  return FormatsByKind.find(([, formats]) => formats.includes(extension))?.[0];
}
