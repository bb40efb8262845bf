import { useChannelState } from '../connection/channelHooks';
import { useOwnChannel } from './ownChannel';

/** Where the connection request between the members of the channel stands. */
export const useNetworkChannelData = () =>
  useChannelState(useOwnChannel().channel, ({ data }) => ({
    areUsersConnectedInNetwork: data.usersConnectedInNetwork,
    channelConnectionState: data.usersNetworkConnectionState,
  }));

/** A channel that says nothing of a connection counts as connected. */
export function useDisableInputConnectionRequest() {
  const { isUserType } = useOwnChannel();
  return useNetworkChannelData().areUsersConnectedInNetwork === false && isUserType;
}
