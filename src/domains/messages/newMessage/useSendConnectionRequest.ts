import { useState } from 'react';
import { setSendMessageIsInProgress } from '#/core/pickedAssets';
import { ScreenName } from '#/foundation/navigation';
import { getUserSignal } from '#/foundation/store';
import type { Channel } from '../client/types';
import type { HandleSendMessage } from '../composer/ComposerProvider';
import { changeDraft, draftKeyOf } from '../composer/drafts';
import { useChannelState } from '../connection';
import { useRequestConnection } from '../connectionRequest/useRequestConnection';
import { useLeaveScreen } from './useLeaveScreen';

/**
 * The first message to a stranger is a connection request. Once it is out, the screen gives way to the chat. Nothing
 * is given for others: the chat tells who is one, since a request may have come or been answered since the pick.
 */
export function useSendConnectionRequest(
  userId: string | undefined,
  channel: Channel | undefined,
): HandleSendMessage | undefined {
  const { requestConnection } = useRequestConnection();
  const leave = useLeaveScreen();
  /** Its request is out, and the tracks that were to follow are not. */
  const [halfDoneFor, setHalfDoneFor] = useState<string>();
  const { isConnected, isRequested } = useChannelState(channel, ({ data }) => ({
    isConnected: data.usersConnectedInNetwork !== false,
    isRequested: data.usersNetworkConnectionState === 'Pending',
  }));
  if (isConnected || (isRequested && halfDoneFor !== userId)) return undefined;

  return async (cid, { text = '' }) => {
    if (!userId) throw new Error('Missing user to request invitation');
    const member = getUserSignal();
    await requestConnection({ userId, message: text, withAttachments: true }).then(
      ({ channelId }) => leave((navigation) => navigation.popTo(ScreenName.MessagesChannel, { channelId })),
      () => {
        if (member.aborted) return;
        // The failure has been told. A second try must be a request again, so the words return to the composer.
        setHalfDoneFor(userId);
        changeDraft(draftKeyOf(cid), { text });
      },
    );
    setSendMessageIsInProgress(false);
    // Without a message, which takes the unsent one off the screen.
    return {};
  };
}
