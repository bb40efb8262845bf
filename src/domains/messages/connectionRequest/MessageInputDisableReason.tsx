/*
 * Turns the reason for a blocked composer into a sentence and shows it in an InputNotice. The
 * reason comes from useDisableInputReason, the name and ownership from the channel.
 */
import { useOwnChannel } from '../openChannel';
import { InputNotice } from './InputNotice';
import { InputDisabledReason, useDisableInputReason } from './useDisableInputReason';

/** The channel's owner is the one who sent the request. */
function explain(reason: InputDisabledReason, name: string, isOwner: boolean) {
  switch (reason) {
    case InputDisabledReason.NoResponse:
      return `${name} has not responded to your connection request yet`;
    case InputDisabledReason.NotConnected:
      return 'You have received a connection request. Once accepted, you can continue messaging.';
    case InputDisabledReason.DeclinedConnectionRequest:
      // The same reason reaches both sides, so ownership decides which of them is told that they
      // declined.
      return isOwner
        ? `${name} has declined your connection request`
        : `You have declined ${name}'s connection request. You will need to invite this person again to write to them.`;
  }
}

/** Stands in place of the composer while the two members aren't connected. */
export function MessageInputDisableReason({ isDisabled }: { isDisabled: boolean }) {
  const { firstMemberName = '', isOwner } = useOwnChannel();
  const reason = useDisableInputReason({ isDisabled });
  // Compared with undefined because NoResponse is 0, which a plain truth test would take for no
  // reason.
  if (reason === undefined) return null;
  return <InputNotice text={explain(reason, firstMemberName, isOwner)} />;
}
