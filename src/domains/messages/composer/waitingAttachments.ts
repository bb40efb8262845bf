import { importAssetStore, resetImportAssets, type ImportedAsset } from '#/core/pickedAssets';
import { UploadFileState } from '#/core/upload';
import { annotationStore } from '../annotations/annotationStore';
import type { Attachment, Channel } from '../client/types';
import { AttachmentTypes } from '../constants';
import { resetChatUploads, uploadsOf, type ChatUploadFile } from '../uploads/chatUploadsStore';
import { getChatAssetType } from '../uploads/getChatAssetType';

const AttachmentTypeOfKind = {
  Raw: AttachmentTypes.Raw,
  Image: AttachmentTypes.TavroImage,
  Audio: AttachmentTypes.TavroAudio,
  Video: AttachmentTypes.TavroVideo,
  Text: AttachmentTypes.Text,
};

export function getAttachmentType(name: string) {
  const kind = getChatAssetType(name);
  return kind && AttachmentTypeOfKind[kind];
}

const ofLibraryTrack = ({ id, name }: ImportedAsset): Attachment => ({
  type: AttachmentTypes.TavroAudio,
  annotationId: id,
  assetId: id,
  timestamp: 0,
  source: 'Library',
  assetName: name,
});

const ofUpload = ({ file, assetId }: ChatUploadFile): Attachment => ({
  type: getAttachmentType(file.name),
  title: file.name,
  assetId,
});

const projectIdOf = (channel: Channel) => channel.data.projectId ?? '';

/** Empties the composer's list of waiting items. */
export function takeWaitingAttachments(channel: Channel) {
  const attachments = [
    ...importAssetStore.getState().importedAssets.map(ofLibraryTrack),
    ...uploadsOf(channel.id)
      .filter(({ state }) => state === UploadFileState.Completed)
      .map(ofUpload),
  ];
  resetImportAssets();
  resetChatUploads(channel.id);
  return attachments.map((attachment) => ({ ...attachment, projectId: projectIdOf(channel) }));
}

/** It has no id until the send request has registered it; with it the comment shows its time at once. */
export const annotationOf = (channel: Channel, assetId: string): Attachment => ({
  type: AttachmentTypes.TavroAnnotation,
  assetId,
  timestamp: Math.floor((annotationStore.getState().annotationTimestamp ?? 0) * 1000),
  projectId: projectIdOf(channel),
});
