import type { UploadEntry } from '#/core/upload';
import { createUploadsStore } from '#/core/upload/createUploadsStore';

export type ChatUploadFile = UploadEntry;

/** The files that wait in a composer, in the order in which they started. */
export const [chatUploadsStore, useChatUploadsStore] = createUploadsStore('useChatUploadsStore');

export const findUploadFile = (id: string) => chatUploadsStore.getState().uploadFiles.get(id);

/** Channels can lie on top of each other, and each sees only its own uploads. */
export const uploadsOf = (channelId: string | undefined, { uploadFiles } = chatUploadsStore.getState()) =>
  [...uploadFiles.values()].filter((entry) => entry.channelId === channelId);

export const resetChatUploads = (channelId: string | undefined) =>
  uploadsOf(channelId).forEach(({ id }) => chatUploadsStore.removeUploadFile(id));

export const useChatUploadFilesFromStore = (channelId: string | undefined) =>
  useChatUploadsStore((state) => uploadsOf(channelId, state));

export const useChatUploadFilesProgressFromStore = () =>
  useChatUploadsStore((state) => state.uploadFilesProgress);
