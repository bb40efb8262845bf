/*
 * Lets the user pick people and invite them to a project, with a message if wanted. The picker
 * draws the message field through its render prop, so the selection flows from the picker into the
 * field and on to the mutation. If the chat channel open on arrival belongs to the same project,
 * the picker is wrapped in that channel's provider.
 */
import { useState } from 'react';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { keyboard } from '#/platform/keyboard';
import { RecaptchaV3Provider } from '../captcha/RecaptchaV3Provider';
import { CommentInputField } from '../composer/CommentInputField';
import type { Contact } from '../contacts/Contact';
import { chatStore, OwnChannelProvider, useLeaveWithChannel } from '../openChannel';
import { InternalChannelNewMessage } from '../newMessage/InternalChannelNewMessage';
import { useLeaveScreen } from '../newMessage/useLeaveScreen';
import { useInviteProjectMembers } from './useInviteProjectMembers';

/** Taken once: a screen that opens above this one puts its own into the store. */
function useChannelBeneath(projectId: string) {
  // getState is passed uncalled, so React runs it for the first render only.
  const [open] = useState(chatStore.getState);
  // A channel of another project counts as none, and the screen then works without a provider.
  const channel = open.projectId === projectId ? open.channel : undefined;
  // Called even when there is no channel, since a hook can't be skipped from one render to the
  // next.
  useLeaveWithChannel(channel);
  return channel;
}

export function InviteUserToProjectScreen({ route }: ScreenProps<typeof ScreenName.InviteUsersToProject>) {
  const { projectId } = route.params;
  const channel = useChannelBeneath(projectId);
  const screen = (
    <RecaptchaV3Provider>
      <InternalChannelNewMessage
        isInvitingToProject={!!projectId}
        allowInvitePhoneContacts={false}
        render={({ selectedUsers }) => (
          <InviteUserToProjectChannelInput projectId={projectId} selectedUsers={selectedUsers} />
        )}
      />
    </RecaptchaV3Provider>
  );
  // Its members aren't offered.
  return channel ? <OwnChannelProvider channel={channel}>{screen}</OwnChannelProvider> : screen;
}

type InputProps = { projectId: string; selectedUsers: readonly Contact[] };

function InviteUserToProjectChannelInput({ projectId, selectedUsers }: InputProps) {
  // May stay empty: the send button depends on the selection alone.
  const [message, setMessage] = useState('');
  const { handleInviteToProject, isInProgress } = useInviteProjectMembers();
  const leave = useLeaveScreen();

  // The message is cleared and the screen left only after a success. A false result keeps the text
  // and the selection for another try.
  async function send() {
    keyboard.dismiss();
    if (!(await handleInviteToProject({ projectId, selectedUsers, message }))) return;
    setMessage('');
    leave((navigation) => navigation.goBack());
  }

  return (
    <CommentInputField
      commentPlaceholder="Send a message"
      commentValue={message}
      onChangeText={setMessage}
      onPressSendMessage={send}
      isSendButtonDisabled={selectedUsers.length === 0}
      isLoading={isInProgress}
    />
  );
}
