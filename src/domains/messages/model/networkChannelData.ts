import { useChannelState } from '../connection/channelHooks';
import { useChatStore } from './chatStore';

/** Where the connection request between the members of the open channel stands. */
export const useNetworkChannelData = () =>
  useChannelState(
    useChatStore(({ channel }) => channel),
    ({ data }) => ({
      areUsersConnectedInNetwork: data.usersConnectedInNetwork,
      channelConnectionState: data.usersNetworkConnectionState,
    }),
  );

/** A channel that says nothing of a connection counts as connected. */
export function useDisableInputConnectionRequest() {
  const isUserType = useChatStore((state) => state.isUserType);
  return useNetworkChannelData().areUsersConnectedInNetwork === false && isUserType;
}
