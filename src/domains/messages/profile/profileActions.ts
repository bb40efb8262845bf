/*
 * Carries out what the main button of a profile offers: opening a chat, asking to connect or
 * starting a session. The last two send a request first and go on only if it succeeds and the
 * member is still there. Whatever leads to another screen then closes both profile sheets before
 * it moves on.
 */
import { BottomSheetKeys, dismissBottomSheet, watchPlace } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { getUserSignal } from '#/foundation/store';
import { DefaultInviteMessage } from '../connectionRequest/DefaultInviteMessage';
import { useRequestConnection } from '../connectionRequest/useRequestConnection';
import { profileChannelStore } from '../openChannel/profileSheetStores';
import { useSessionLinkUrl } from '../sessions/useSessionLinkUrl';
import { useSessionRoomUrl } from '../sessions/useSessionRoomUrl';

async function afterSheetsHaveGone(then: () => unknown) {
  // Taken before the wait, so that it belongs to the member who pressed. If it has been aborted by
  // the time the sheets are gone, nothing follows.
  const member = getUserSignal();
  await Promise.all([
    dismissBottomSheet(BottomSheetKeys.PROFILE),
    dismissBottomSheet(BottomSheetKeys.PROFILES),
  ]);
  if (!member.aborted) await then();
}

/**
 * A member who has closed this profile meanwhile is led nowhere. A failure has been told and logged where it
 * happened, and the sheet stays for a second try.
 */
async function followIfStillOpen<Answer>(
  request: Promise<Answer>,
  follow: (answer: Answer) => Promise<void>,
) {
  // Called before the request is awaited, since the later check is about the place where the
  // member was then.
  const isStillHere = watchPlace();
  // allSettled does not reject, so a failed request ends here without throwing into the button's
  // handler.
  const [outcome] = await Promise.allSettled([request]);
  if (outcome.status === 'fulfilled' && isStillHere()) await follow(outcome.value);
}

/**
 * The Message button calls this directly, as it has no request to wait for.
 */
export const redirectToUserChannel = (channelId: string) =>
  afterSheetsHaveGone(() => navigate(ScreenName.MessagesChannel, { channelType: 'User', channelId }));

/**
 * The channel to open comes from the answer to the request, so no thread has to exist beforehand.
 */
export function useConnectFromProfile(userId: string) {
  const { requestConnection } = useRequestConnection();
  const doConnect = () =>
    followIfStillOpen(requestConnection({ userId, message: DefaultInviteMessage }), ({ channelId }) =>
      redirectToUserChannel(channelId),
    );
  return { doConnect };
}

export function useCreateSessionFromProfileViewOptions() {
  const { startMessagesSession } = useSessionRoomUrl();
  const { openSessionLink } = useSessionLinkUrl();

  async function startSessionWithCurrentUser() {
    // Read at the press with getState, so it is the channel of that moment and not of the last
    // render.
    const { channelId } = profileChannelStore.getState();
    if (!channelId)
      return log.error('[startSessionWithCurrentUser] No channelId provided', EventIds.InputPropsError);
    return followIfStillOpen(startMessagesSession(channelId), (url) =>
      afterSheetsHaveGone(() => openSessionLink(url)),
    );
  }
  return { startSessionWithCurrentUser };
}
