import {
  BottomSheetKeys,
  dismissBottomSheet,
  MailOutlined,
  UserPlusOutlined,
  type IconComponent,
} from '#/designsystem';
import { navigate, ScreenName } from '#/foundation/navigation';
import { getUserSignal } from '#/foundation/store';
import { DefaultInviteMessage } from '../connectionRequest/DefaultInviteMessage';
import { useRequestConnection } from '../connectionRequest/useRequestConnection';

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
  const { requestConnection } = useRequestConnection();

  const doConnect = () =>
    requestConnection({ userId, message: DefaultInviteMessage }).then(
      ({ channelId }) => redirectToUserChannel(channelId),
      stayOpen,
    );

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
