import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { useChatEvent } from '../connection';
import { isProjectChannel, useChannelBotUserIds, useChatStore, useNetworkChannelData } from '../model';
import { NetworkConnectionStateQuery } from './connectionRequest.generated';

/** A project's channel has bots among its members, and nobody is connected with a bot. */
function useIsPerson(userId: string) {
  const { channel, projectId } = useChatStore(({ channel, projectId }) => ({ channel, projectId }));
  const { channelBotUserIds: bots } = useChannelBotUserIds(projectId);
  if (!channel || !userId) return false;
  return (
    !isProjectChannel(channel.type) || (channel.id === projectId && !!bots?.length && !bots.includes(userId))
  );
}

/** How the signed-in member stands with another member of the open channel. Asked anew when the channel reports a change. */
export function useConnectionState({ userId, skipQuery = false }: { userId: string; skipQuery?: boolean }) {
  const skip = !useIsPerson(userId) || skipQuery;
  const { channelConnectionState } = useNetworkChannelData();
  const { data, loading, refetch } = useQuery(NetworkConnectionStateQuery, {
    variables: { userId },
    fetchPolicy: 'network-only',
    skip,
  });

  // The client logs a failure, and the last answer stands.
  const retrieveConnectionState = () => void (skip || refetch().catch(() => {}));
  const onChannelState = useEffectEvent(retrieveConnectionState);
  useEffect(() => {
    if (channelConnectionState) onChannelState();
  }, [channelConnectionState]);
  useChatEvent('connection.recovered', retrieveConnectionState);

  return { loading, connectionState: skip ? undefined : data?.networkConnectionState };
}
