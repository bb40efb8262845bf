import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { settled } from '#/foundation/async';
import { useChatEvent } from '../connection';
import { isProjectChannel, useChannelBotUserIds, useNetworkChannelData, useOwnChannel } from '../openChannel';
import { NetworkConnectionStateQuery } from './connectionRequest.generated';

/** A project's channel has bots among its members, and nobody is connected with a bot. */
function useIsPerson(userId: string) {
  const { channel, projectId } = useOwnChannel();
  const { channelBotUserIds: bots } = useChannelBotUserIds(projectId);
  if (!userId) return false;
  return (
    !isProjectChannel(channel.type) || (channel.id === projectId && !!bots?.length && !bots.includes(userId))
  );
}

/** The channel says "Pending" to both. Its owner is the one who asked. */
function useStateByChannel() {
  const { isOwner } = useOwnChannel();
  const { channelConnectionState } = useNetworkChannelData();
  return channelConnectionState === 'Pending' && isOwner ? 'Requested' : channelConnectionState;
}

/** How the signed-in member stands with another member of the channel. Asked anew when the channel reports a change. */
export function useConnectionState({ userId, skipQuery = false }: { userId: string; skipQuery?: boolean }) {
  const skip = !useIsPerson(userId) || skipQuery;
  const stateByChannel = useStateByChannel();
  const { data, error, loading, refetch } = useQuery(NetworkConnectionStateQuery, {
    variables: { userId },
    fetchPolicy: 'network-only',
    skip,
  });

  // A failure comes back as the query's error.
  async function retrieveConnectionState() {
    if (skip) return;
    // The same question only joins one that is on its way, whose answer may be older than the change.
    if (loading) await settled(refetch());
    await settled(refetch());
  }
  const onChange = useEffectEvent(retrieveConnectionState);
  const askedAt = useRef(stateByChannel);
  useEffect(() => {
    if (askedAt.current !== stateByChannel) void onChange();
    askedAt.current = stateByChannel;
  }, [stateByChannel]);
  useChatEvent('connection.recovered', () => void retrieveConnectionState());

  // Without an answer a request could be neither accepted nor declined.
  const connectionState = error ? stateByChannel : data?.networkConnectionState;
  return { loading, connectionState: skip ? undefined : connectionState };
}
