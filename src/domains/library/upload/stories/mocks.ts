/*
 * Builds sample data for stories: a picked file, and an upload entry in progress that holds this
 * same file by default.
 */
import { UploadFileState, type UploadEntry } from '#/core/upload';
import { mockBuilder } from '#/devtools/storyKit';
import type { PickedFile } from '#/platform/documentPicker/types';

export const anOriginalFile = mockBuilder<PickedFile>({
  uri: 'file:///music/take.wav',
  name: 'File name',
  mimeType: 'mine/type',
  size: 1096,
});

export const anUploadFile = mockBuilder<UploadEntry>({
  file: anOriginalFile(),
  id: 'file-id',
  state: UploadFileState.InProgress,
});
