/*
 * Carries one file into a chat: it adds an entry to the uploads store, creates the multipart
 * upload, sends the file natively, lists the parts and completes. The entry shows the progress and
 * also keeps the upload alive, because removing it cancels the running task and stops the steps at
 * their next check. Errors from the steps end in outcomeOf, which turns them into a final state
 * for the entry.
 */
import type { ApolloClient } from '@apollo/client';
import { fetchListUploadParts, prepareUploadPart, UploadFileState } from '#/core/upload';
import { InteractionSource } from '#/foundation/analytics';
import {
  isUploadCancelledError,
  nativeUpload,
  UploadCanceledError,
  type UploadTask,
} from '#/foundation/files';
import { EventIds, log } from '#/foundation/logging';
import { ChatAssetType } from '#/identity/schema.generated';
import { randomUUID } from '#/platform/crypto';
import type { PickedFile } from '#/platform/documentPicker/types';
import { chatUploadsStore as uploads, findUploadFile } from './chatUploadsStore';
import { getChatAssetType } from './getChatAssetType';
import { completeChatMultipartUpload, createChatMultipartUpload } from './multipartSteps';

type Upload = { channelId: string; file: PickedFile };

/** Once its entry is gone the file can be attached to nothing, so no more of it goes over the member's network. */
function requireWanted(fileId: string) {
  // Throwing leaves runSteps at once, whichever step it has reached, and outcomeOf picks the
  // state.
  if (!findUploadFile(fileId)) throw new UploadCanceledError();
}

/**
 * Returns the function that ends the subscription. The task is read from the state before the
 * change, as the new state no longer has the entry. Later changes find the entry in neither state,
 * so the task is canceled once.
 */
function cancelWhenDropped(fileId: string) {
  return uploads.subscribe(({ uploadFiles }, before) => {
    if (uploadFiles.has(fileId)) return;
    before.uploadFiles
      .get(fileId)
      ?.task?.cancel()
      .catch((error: unknown) => log.warn('Unable to cancel upload', EventIds.LibraryUploadWarn, error));
  });
}

const transferCallbacks = {
  setUploadTask(fileId: string, task: UploadTask) {
    // If the entry went before the task existed, cancelWhenDropped had nothing to cancel, so this
    // check has to catch it.
    requireWanted(fileId);
    uploads.updateUploadFileTask(fileId, task);
  },
  onUploadProgress: uploads.updateUploadFileProgress,
  onUploadProgressDone: uploads.setUploadFileProgressDone,
};

async function runSteps(client: ApolloClient, fileId: string, { channelId, file }: Upload) {
  const { assetId, uploadId } = await createChatMultipartUpload(client, fileId, {
    fileName: file.name,
    channelId,
    chatAssetType: getChatAssetType(file.name) ?? ChatAssetType.Raw,
    interactionSource: InteractionSource.CommentAction,
  });
  // Stored before the transfer, so the entry knows its asset while the file is still on its way.
  uploads.updateUploadFileAssetId(fileId, assetId);
  // The user may have removed the file while the server answered; stopping here spares the whole
  // transfer.
  requireWanted(fileId);
  const { uploadUrl, headers } = await prepareUploadPart(client, { fileId, uploadId });
  await nativeUpload({ fileId, fileUri: file.uri, uploadUrl, rawHeaders: headers }, transferCallbacks);
  // Asked for only after the transfer, because completing needs the number and ETag of each
  // uploaded part.
  const parts = await fetchListUploadParts(client, { fileId, uploadId });
  // This is the last point where removing the entry stops the upload; after it the completion is
  // sent regardless.
  requireWanted(fileId);
  return completeChatMultipartUpload(client, { fileId, chatAssetId: assetId, uploadId, channelId, parts });
}

async function outcomeOf(client: ApolloClient, fileId: string, upload: Upload) {
  try {
    const reply = await runSteps(client, fileId, upload);
    // A reply without an asset id throws nothing, yet it is logged and falls through to Failed
    // below.
    if (reply.completeChatMultipartUpload?.chatAssetId) {
      log.info('Chat Upload > Upload complete!', EventIds.LibraryUploadTraces, { fileId });
      return UploadFileState.Completed;
    }
    const message = 'Chat Upload > Upload failed!. No "chatAssetId"';
    log.error(message, EventIds.LibraryUploadFailed, undefined, { fileId });
  } catch (error) {
    // A cancellation is the user's choice, so it is logged as a warning and gets a state of its
    // own.
    if (isUploadCancelledError(error)) {
      log.warn('Chat Upload > Upload canceled', EventIds.LibraryUploadWarn, error, { fileId });
      return UploadFileState.Canceled;
    }
    log.error('Chat Upload > Upload failed', EventIds.LibraryUploadFailed, error, { fileId });
  }
  return UploadFileState.Failed;
}

/** Never rejects: how it went is the state of its entry. */
export async function uploadFileToChat(client: ApolloClient, { channelId, file }: Upload) {
  const fileId = randomUUID();
  log.info('Chat Upload > Start with file', EventIds.LibraryUploadStart, { fileId, file });
  // The entry must exist before the steps run, since requireWanted takes a missing entry for a
  // removed file.
  uploads.addUploadFile(fileId, file, channelId);
  const stopWatching = cancelWhenDropped(fileId);
  const outcome = await outcomeOf(client, fileId, { channelId, file });
  // Without this every finished upload would leave a listener on the store.
  stopWatching();
  uploads.updateUploadFileState(fileId, outcome);
}
