/*
 * Holds the opening and the closing step of a multipart chat upload, each a GraphQL mutation run
 * through requireReply with its own error text and the file's id. The caller carries the ids from
 * the first step to the second, together with the parts uploaded in between.
 */
import type { ApolloClient } from '@apollo/client';
import { requireReply, type UploadCompletion } from '#/core/upload';
import type { ChatUploadInput } from '#/identity/schema.generated';
import {
  CompleteChatMultipartUploadMutation,
  CreateChatMultipartUploadMutation,
} from './chatUploads.generated';

export const createChatMultipartUpload = (client: ApolloClient, fileId: string, input: ChatUploadInput) =>
  requireReply('Error while creating multipart upload', fileId, async () => {
    const { data } = await client.mutate({
      mutation: CreateChatMultipartUploadMutation,
      variables: { input },
    });
    const upload = data?.createChatMultipartUpload;
    // Without a ticket id the later steps could not name the upload, so a partial reply is handed
    // to requireReply as no reply.
    if (!upload?.uploadTicketId) return undefined;
    return { assetId: upload.chatAssetId, uploadId: upload.uploadTicketId, key: upload.key };
  });

type Completion = UploadCompletion & { chatAssetId: string; channelId: string };

export const completeChatMultipartUpload = (client: ApolloClient, { fileId, parts, ...ids }: Completion) =>
  requireReply('Error while completing upload', fileId, async () => {
    // Whatever Completion holds besides fileId and parts goes to the server, so a field added to
    // that type is sent too.
    const input = { ...ids, parts: parts.map((part) => ({ partNumber: part.PartNumber, eTag: part.ETag })) };
    return (await client.mutate({ mutation: CompleteChatMultipartUploadMutation, variables: { input } }))
      .data;
  });
