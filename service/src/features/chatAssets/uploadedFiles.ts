import { resolve } from 'node:path';
import { statSync } from 'node:fs';
import { defineState, type World } from '../../kit/world';
import type { ChatAssetType } from '../../schema.generated';
import { Alex } from '../identity/accounts';
import type { Audio } from '../library/items';
import { Ann } from '../members';
import { objectFile, removeObjectsOf } from '../storage/objects';
import { closeUpload } from '../uploads/multipart';
import { uploadKey } from '../uploads/processing';

export type Picture = { format: 'png' | 'jpg' | 'bmp'; width: number; height: number };

export type UploadedFile = {
  id: string;
  channelId: string;
  ownerId: string;
  name: string;
  type: ChatAssetType;
  state: 'Uploading' | 'Processing' | 'Available';
  createdAt: number;
  bytes: number;
  uploadId?: string;
  /** What processing has found the file to be. A format that the service can't read has neither. */
  audio?: Audio;
  picture?: Picture;
  /** Files of the demonstration, which lie in the repository. */
  sample?: string;
  thumbnailSample?: string;
};

/** From the repository's root, where every command runs: the service is loaded as either kind of module. */
export const sampleFile = (name: string) => resolve('service/src/features/chatAssets/samples', name);

function demonstrationFiles(): UploadedFile[] {
  const file = (id: string, type: ChatAssetType, name: string, sample: string) =>
    ({
      id,
      type,
      name,
      sample,
      channelId: 'demo-band',
      ownerId: Ann,
      createdAt: Date.now(),
      state: 'Available',
      bytes: statSync(sampleFile(sample)).size,
    }) as const;
  return [
    {
      ...file('demo-picture', 'Image', 'Cover draft.jpg', 'cover.jpg'),
      picture: { format: 'jpg', width: 900, height: 900 },
    },
    {
      ...file('demo-video', 'Video', 'Stage visuals.mp4', 'teaser.mp4'),
      ownerId: Alex,
      thumbnailSample: 'teaser.jpg',
    },
    file('demo-lyrics', 'Text', 'Morning lyrics.txt', 'lyrics.txt'),
  ];
}

export const uploadedFiles = defineState('chatFiles', demonstrationFiles);

export const findUploadedFile = (world: World, channelId: string, id: string | undefined) =>
  uploadedFiles(world).find((file) => file.id === id && file.channelId === channelId);

export const pathOf = (world: World, { id, sample }: UploadedFile) =>
  sample ? sampleFile(sample) : objectFile(world, uploadKey(id));

export function removeUploadedFiles(world: World, isGone: (file: UploadedFile) => boolean) {
  const gone = uploadedFiles(world).filter(isGone);
  if (gone.length === 0) return;
  for (const file of gone) {
    uploadedFiles(world).splice(uploadedFiles(world).indexOf(file), 1);
    if (file.uploadId) closeUpload(world, file.uploadId);
  }
  removeObjectsOf(
    world,
    gone.map(({ id }) => id),
  );
}
