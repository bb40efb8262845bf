/*
 * Brings two sources, assets picked from the library and files being uploaded to a chat, into the
 * single shape ItemToUpload, so that a list can show them side by side. An asset is mapped by its
 * own type, while an upload gets its type from its state and file name and its subtitle from
 * state, file and progress. Nothing is kept here, so a new state or progress value shows only when
 * the caller maps again.
 */
import { ImportAssetLibraryItemType, type ImportedAsset } from '#/core/pickedAssets';
import { UploadFileState } from '#/core/upload';
import type { UploadProgress } from '#/foundation/files';
import type { PickedFile } from '#/platform/documentPicker/types';
import type { ChatUploadFile } from './chatUploadsStore';
import { getChatAssetType, getFileExtensionMatch } from './getChatAssetType';

/**
 * The keys Audio, Image, Video and Text must match the kinds getChatAssetType returns, since
 * getUploadPreviewType looks them up by that name. The value of Error is 'Failed', not its key.
 */
export const ItemToUploadType = {
  LibraryAsset: 'LibraryAsset',
  MasteredLibraryAsset: 'MasteredLibraryAsset',
  Audio: 'Audio',
  Image: 'Image',
  Video: 'Video',
  Text: 'Text',
  Generic: 'Generic',
  Error: 'Failed',
  Processing: 'Processing',
} as const;
export type ItemToUploadType = (typeof ItemToUploadType)[keyof typeof ItemToUploadType];

export type ItemToUpload = {
  id: string;
  name: string;
  type: ItemToUploadType;
  subtitle?: string;
  uri?: string;
};

const Kilobyte = 1024;
const Megabyte = 1024 * Kilobyte;

export function getUploadPreviewType({ state, file }: ChatUploadFile): ItemToUploadType {
  if (state === UploadFileState.InProgress) return ItemToUploadType.Processing;
  if (state === UploadFileState.Failed) return ItemToUploadType.Error;
  // A canceled upload makes this false without looking at the name, so a canceled a.wav shows as
  // Generic. So does a completed a.zip, whose kind is Raw.
  const kind = state === UploadFileState.Completed && getChatAssetType(file.name);
  return kind && kind !== 'Raw' ? ItemToUploadType[kind] : ItemToUploadType.Generic;
}

function describeFile({ name, size }: PickedFile) {
  // With no extension match the whole name, in capitals, stands in for the format.
  const format = (getFileExtensionMatch(name)?.[1] ?? name).toUpperCase();
  // An unknown size and a size of 0 both leave the format alone, as in "ZIP".
  if (!size) return format;
  // The limit is checked before rounding: 1,048,575 bytes give "1024 KB", one byte more gives "1.0
  // MB".
  if (size < Megabyte) return `${format} ${(size / Kilobyte).toFixed(0)} KB`;
  return `${format} ${(size / Megabyte).toFixed(1)} MB`;
}

export function getSubtitle({ state, file }: ChatUploadFile, progress?: UploadProgress) {
  if (state === UploadFileState.Failed) return 'Upload failed';
  if (state === UploadFileState.Canceled) return 'Upload canceled';
  if (state === UploadFileState.Completed) return describeFile(file);
  // Zero bytes written counts as no progress yet. Both numbers are printed as megabytes without
  // conversion, so 2.5 of 5 reads "2.5/5.0 MB".
  if (!progress?.written || !progress.total) return 'Uploading...';
  return `${progress.written.toFixed(1)}/${progress.total.toFixed(1)} MB`;
}

export const pickedItem = ({ id, name, subtitle, type }: ImportedAsset): ItemToUpload => ({
  id,
  name,
  subtitle,
  type:
    type === ImportAssetLibraryItemType.LibraryAsset
      ? ItemToUploadType.LibraryAsset
      : ItemToUploadType.MasteredLibraryAsset,
});

export const uploadItem = (upload: ChatUploadFile, progress?: UploadProgress): ItemToUpload => ({
  id: upload.id,
  name: upload.file.name,
  uri: upload.file.uri,
  type: getUploadPreviewType(upload),
  subtitle: getSubtitle(upload, progress),
});
