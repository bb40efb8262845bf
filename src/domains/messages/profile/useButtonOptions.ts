import {
  BottomSheetKeys,
  dismissBottomSheet,
  MailOutlined,
  UserPlusOutlined,
  VideoChatOutlined,
  type IconComponent,
} from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { getUserSignal } from '#/foundation/store';
import { DefaultInviteMessage } from '../connectionRequest/DefaultInviteMessage';
import { useRequestConnection } from '../connectionRequest/useRequestConnection';
import { profileChannelStore, useChannelPermissionsStore, useProfileChannelStore } from '../model';
import { useSessionLinkUrl } from '../sessions/useSessionLinkUrl';
import { useSessionRoomUrl } from '../sessions/useSessionRoomUrl';

export type Relation = {
  userId: string;
  messageThreadId?: string | null;
  canConnect?: boolean;
  canSendMessage?: boolean;
};
type MainAction = {
  title: string;
  variant: 'primary' | 'secondary';
  Icon: IconComponent;
  onPress: () => Promise<unknown>;
};

async function afterSheetsHaveGone(then: () => unknown) {
  const member = getUserSignal();
  await Promise.all([
    dismissBottomSheet(BottomSheetKeys.PROFILE),
    dismissBottomSheet(BottomSheetKeys.PROFILES),
  ]);
  if (!member.aborted) await then();
}

const redirectToUserChannel = (channelId: string) =>
  afterSheetsHaveGone(() => navigate(ScreenName.MessagesChannel, { channelType: 'User', channelId }));

/** The failure has been told and logged where it happened. The sheet stays for a second try. */
const stayOpen = () => {};

/** The one action that fits how the signed-in member stands with this one, if any does. */
export function useButtonOptions({
  userId,
  messageThreadId,
  canConnect,
  canSendMessage,
}: Relation): MainAction | undefined {
  const isOneToOneChat = useProfileChannelStore((state) => state.isOneToOneChat);
  const canStartSession = useChannelPermissionsStore(({ permissions }) => permissions?.canStartSession);
  const { requestConnection } = useRequestConnection();
  const { startMessagesSession } = useSessionRoomUrl();
  const { openSessionLink } = useSessionLinkUrl();

  async function startSessionWithCurrentUser() {
    const { channelId } = profileChannelStore.getState();
    if (!channelId)
      return log.error('[startSessionWithCurrentUser] No channelId provided', EventIds.InputPropsError);
    return startMessagesSession(channelId).then(
      (url) => afterSheetsHaveGone(() => openSessionLink(url)),
      stayOpen,
    );
  }

  const doConnect = () =>
    requestConnection({ userId, message: DefaultInviteMessage }).then(
      ({ channelId }) => redirectToUserChannel(channelId),
      stayOpen,
    );

  if (isOneToOneChat && canStartSession)
    return {
      title: 'Start a session',
      variant: 'secondary',
      Icon: VideoChatOutlined,
      onPress: startSessionWithCurrentUser,
    };
  if (canConnect && !messageThreadId)
    return { title: 'Connect', variant: 'primary', Icon: UserPlusOutlined, onPress: doConnect };
  if (messageThreadId && canSendMessage)
    return {
      title: 'Message',
      variant: 'secondary',
      Icon: MailOutlined,
      onPress: () => redirectToUserChannel(messageThreadId),
    };
  return undefined;
}
