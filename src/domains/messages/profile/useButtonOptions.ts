/*
 * Picks the main button of a profile from the relation and two stores. The cases are tried in
 * order and the first that fits wins: a session in a one-to-one chat, then Connect, then Message.
 * The handlers come from profileActions and run only when the button is pressed.
 */
import { MailOutlined, UserPlusOutlined, VideoChatOutlined, type IconComponent } from '#/designsystem';
import { useChannelPermissionsStore } from '../openChannel';
import { useProfileChannelStore } from '../openChannel/profileSheetStores';
import {
  redirectToUserChannel,
  useConnectFromProfile,
  useCreateSessionFromProfileViewOptions,
} from './profileActions';

export type Relation = {
  userId: string;
  /**
   * Message opens this as a channel id. Null, undefined and an empty string all count as having no
   * thread.
   */
  messageThreadId?: string | null;
  canConnect?: boolean;
  canSendMessage?: boolean;
};
type MainAction = {
  title: string;
  variant: 'primary' | 'secondary';
  Icon: IconComponent;
  /**
   * Gives back a promise, so that the caller can tell when the action is over.
   */
  onPress: () => Promise<unknown>;
};

/** The one action that fits how the signed-in member stands with this one, if any does. */
export function useButtonOptions({
  userId,
  messageThreadId,
  canConnect,
  canSendMessage,
}: Relation): MainAction | undefined {
  // The hooks for every case run before the first return, whichever button is chosen, to keep
  // their order the same at each render.
  const isOneToOneChat = useProfileChannelStore((state) => state.isOneToOneChat);
  const canStartSession = useChannelPermissionsStore(({ permissions }) => permissions?.canStartSession);
  const { startSessionWithCurrentUser } = useCreateSessionFromProfileViewOptions();
  const { doConnect } = useConnectFromProfile(userId);

  if (isOneToOneChat && canStartSession)
    return {
      title: 'Start a session',
      variant: 'secondary',
      Icon: VideoChatOutlined,
      onPress: startSessionWithCurrentUser,
    };
  // An existing thread rules out Connect even where canConnect is true.
  if (canConnect && !messageThreadId)
    return { title: 'Connect', variant: 'primary', Icon: UserPlusOutlined, onPress: doConnect };
  if (messageThreadId && canSendMessage)
    return {
      title: 'Message',
      variant: 'secondary',
      Icon: MailOutlined,
      onPress: () => redirectToUserChannel(messageThreadId),
    };
  // For example, a thread without the right to send, or no thread and no right to connect.
  return undefined;
}
