import { setSendMessageIsInProgress } from '#/core/pickedAssets';
import { ScreenName } from '#/foundation/navigation';
import { getUserSignal } from '#/foundation/store';
import type { HandleSendMessage } from '../composer/ComposerProvider';
import { changeDraft, draftKeyOf } from '../composer/drafts';
import { useRequestConnection } from '../connectionRequest/useRequestConnection';
import { useLeaveScreen } from './useLeaveScreen';

/** The first message to a stranger is a connection request. Once it is out, the screen gives way to the chat. */
export function useSendConnectionRequest(userId: string | undefined): HandleSendMessage {
  const { requestConnection } = useRequestConnection();
  const leave = useLeaveScreen();

  return async (cid, { text = '' }) => {
    if (!userId) throw new Error('Missing user to request invitation');
    const member = getUserSignal();
    await requestConnection({ userId, message: text, withAttachments: true }).then(
      ({ channelId }) => leave((navigation) => navigation.popTo(ScreenName.MessagesChannel, { channelId })),
      // The failure has been told. A second try must be a request again, so the words return to the composer.
      () => member.aborted || changeDraft(draftKeyOf(cid), { text }),
    );
    setSendMessageIsInProgress(false);
    // Without a message, which takes the unsent one off the screen.
    return {};
  };
}
