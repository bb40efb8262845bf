import { useNetworkChannelData, useOwnChannel } from '../openChannel';
import { useConnectionState } from './useConnectionState';

export enum InputDisabledReason {
  NoResponse,
  DeclinedConnectionRequest,
  /** The signed-in member has a request to answer. */
  NotConnected,
}

const Reasons = {
  Unconnected: InputDisabledReason.DeclinedConnectionRequest,
  Pending: InputDisabledReason.NotConnected,
  Requested: InputDisabledReason.NoResponse,
  // Just accepted: the channel's own news is on its way, and brings the composer.
  Connected: undefined,
};

/** Absent until the service has answered. */
export function useDisableInputReason({ isDisabled }: { isDisabled: boolean }) {
  const userId = useOwnChannel().otherMembers[0]?.user_id ?? '';
  const { connectionState } = useConnectionState({ userId, skipQuery: !isDisabled });
  const { channelConnectionState } = useNetworkChannelData();
  // Somebody was picked in a "To:" line and never written to. Nobody has declined anything.
  if (connectionState === 'Unconnected' && !channelConnectionState) return undefined;
  return connectionState && Reasons[connectionState];
}
