/*
 * Turns the route's parameters into a watched channel, or tells why there is none. While the
 * screen is focused and has neither a channel nor a failure, an effect looks the channel up,
 * starts watching it and stores it. Clearing the failure or the channel sets that effect going
 * again, which is how retry, a recovered connection and being added back all work.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { navigate, ScreenName } from '#/foundation/navigation';
import { isFinalRefusal } from '../client/transport';
import type { Channel, ChatClient } from '../client/types';
import { useChannelEvent, useChatClient, useChatEvent } from '../connection';
import { findGetStreamChannel } from '../openChannel';
import type { MessagesChannelParams } from '../params';

async function find(client: ChatClient, params: MessagesChannelParams) {
  const { channelId, channelType, isUserJoiningCommunityChannel } = params;
  // A type in the schema's spelling gives an object that the service has never told of.
  const local =
    channelType && !isUserJoiningCommunityChannel ? client.channel(channelType, channelId) : undefined;
  // A local object is used only if its state is known. Otherwise, and always when joining, the
  // search goes by the id.
  return local?.state.isKnown ? local : findGetStreamChannel(client, channelId);
}

const logFailure = (error: unknown) =>
  log.warn('Failed to load a channel', EventIds.LoadGetStreamChannelError, error);

function leaveForMessenger() {
  showFailure('Channel not found');
  navigate(ScreenName.Home, { screen: ScreenName.Messages });
}

/** Finds and watches the route's channel while the screen is in front. */
export function useRouteChannel({
  channelId,
  channelType,
  isUserJoiningCommunityChannel,
}: MessagesChannelParams) {
  const { chatClient } = useChatClient();
  const [channel, setChannel] = useState<Channel>();
  const [hasFailed, setHasFailed] = useState(false);
  /** The member has been removed, or has left. */
  const [isClosed, setIsClosed] = useState(false);
  const shouldLoad = useIsFocused() && !channel && !hasFailed;

  useEffect(() => {
    if (!shouldLoad || !chatClient || !channelId) return;
    // Cleared when focus, client or parameters change, so that an answer to an outdated search is
    // dropped.
    let isWanted = true;
    find(chatClient, { channelId, channelType, isUserJoiningCommunityChannel }).then(
      (found) => {
        if (!isWanted) return;
        // Neither a channel nor a failure is stored here, so coming back to the screen searches
        // again.
        if (!found) return leaveForMessenger();
        // The channel is stored below without waiting for the watch. Storing it ends this effect
        // and clears isWanted, so the catch must not ask for isWanted, or it would miss a refusal
        // that comes later.
        found.watch({ isJoining: isUserJoiningCommunityChannel }).catch((error: unknown) => {
          logFailure(error);
          // After any other failure the client goes on trying.
          if (isFinalRefusal(error)) setIsClosed(true);
        });
        setChannel(found);
      },
      (error: unknown) => {
        logFailure(error);
        if (isWanted) setHasFailed(true);
      },
    );
    return () => void (isWanted = false);
  }, [shouldLoad, chatClient, channelId, channelType, isUserJoiningCommunityChannel]);

  const retry = () => setHasFailed(false);
  useChatEvent('connection.recovered', retry);
  useChannelEvent(channel, 'notification.removed_from_channel', () => setIsClosed(true));
  useChannelEvent(channel, 'notification.added_to_channel', () => {
    if (!isClosed) return;
    setIsClosed(false);
    // Without a channel the effect runs again, so the member who is back gets one that is found
    // and watched anew.
    setChannel(undefined);
  });
  return { channel, isClosed, hasFailed, retry };
}
