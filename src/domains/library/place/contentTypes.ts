/*
 * Names the places a library list can show and tells which asset types it supports.
 */
import { AssetType } from '#/identity/schema.generated';

export const LibraryListContentType = { Root: 'Root', Folder: 'Folder', Album: 'Album' } as const;
export type LibraryListContentType = keyof typeof LibraryListContentType;

/**
 * Typed as strings so that unknown type names can be tested without a cast.
 */
const SupportedTypes = new Set<string>([
  AssetType.Album,
  AssetType.Audio,
  AssetType.Folder,
  AssetType.StudioAi,
]);

export const isAssetTypeSupported = (type: string) => SupportedTypes.has(type);
