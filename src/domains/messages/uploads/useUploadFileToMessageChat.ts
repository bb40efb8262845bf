import { useApolloClient } from '@apollo/client/react';
import { BottomSheetKeys, dismissBottomSheet } from '#/designsystem';
import { getUserSignal } from '#/foundation/store';
import { pickFile } from './pickFile';
import { uploadFileToChat } from './uploadFileToChat';

export function useUploadFileToMessageChat(channelId: string) {
  const client = useApolloClient();

  /** Resolves when the upload has begun: the menu must be free for the next file. */
  async function pickFileAndUploadToChat() {
    const member = getUserSignal();
    const file = await pickFile();
    void dismissBottomSheet(BottomSheetKeys.ACTIONS);
    if (file && !member.aborted) void uploadFileToChat(client, { channelId, file });
  }
  return { pickFileAndUploadToChat };
}
