/*
 * Finds channels to recommend in two steps: a GraphQL query names them, then the chat client reads
 * their details. The list is kept together with the items it was read for, which shows whether it
 * is current. Joined channels are filtered out at render from the live chat state, so a join
 * removes a row without a new query.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { settled } from '#/foundation/async';
import { EventIds, log } from '#/foundation/logging';
import { logErrorOrWarnIfNetworkIssue } from '#/identity';
import { registerRefetch } from '../channelSheets/join/joinChannelBottomSheetStore';
import type { Channel, ChatClient } from '../client/types';
import { useChatClient, useChatState } from '../connection';
import { getChannelInformation } from '../openChannel';
import type { RecommendationsQuery } from './recommendations.generated';
import { recommendationsQuery } from './recommendationsQuery';

type Items = RecommendationsQuery['recommendations']['items'];
export type Recommendation = ReturnType<typeof toRecommendation>;

/**
 * The cid is kept beside the id because the chat state looks channels up by it.
 */
function toRecommendation(channel: Channel, userId: string | undefined) {
  const { channelTitle, channelDescription, firstMember, channelImage } = getChannelInformation(
    channel,
    userId,
  );
  return {
    id: channel.id,
    cid: channel.cid,
    title: channelTitle,
    description: channelDescription,
    owner: { name: firstMember?.name, avatarUrl: firstMember?.avatarUrl },
    coverUrl: channelImage,
    type: 'Project' as const,
  };
}

/** Gives nothing when there is nothing to ask, or when it fails. */
async function loadRecommendations(client: ChatClient, items: Items) {
  // An item without a channel id is logged and dropped, as flatMap flattens its empty array away:
  // ids 'a', none and 'b' become ['a', 'b'].
  const ids = items.flatMap((item) => {
    if (!item.chatChannelId)
      log.error(
        '[ChannelRecommendations] "chatChannelId" is not defined',
        EventIds.RecommendationsFetchError,
        undefined,
        { item },
      );
    return item.chatChannelId || [];
  });
  // An empty $in could match nothing, so the request is spared.
  if (ids.length === 0) return undefined;
  try {
    const channels = await client.queryChannels({ id: { $in: ids } });
    return channels.map((channel) => toRecommendation(channel, client.userId));
  } catch (error) {
    logErrorOrWarnIfNetworkIssue(
      '[ChannelRecommendations] "queryChannels" failed',
      EventIds.RecommendationsFetchError,
      error,
    );
    // Unlike an empty list, undefined tells the caller to keep the rows it has.
    return undefined;
  }
}

export function useChannelRecommendations() {
  const { chatClient } = useChatClient();
  const { data, loading, refetch } = useQuery(recommendationsQuery.query, {
    variables: recommendationsQuery.variables,
  });
  const items = data?.recommendations.items;
  // items names the answer that the list was read for. It starts undefined, like the query's own
  // items before any data.
  const [known, setKnown] = useState<{ items?: Items; list: Recommendation[] }>({ list: [] });

  useEffect(
    // A failure comes back as the query's error.
    () => registerRefetch({ refetchChannelRecommendations: () => settled(refetch()) }),
    [refetch],
  );

  // Also after a refetch that names the same channels: their first reading may have failed.
  useEffect(() => {
    // Waits for the chat client and for the query to finish. As loading is a dependency, the end
    // of a load runs this again even when the items are the same.
    if (!chatClient || !items || loading) return;
    // Cleared by the cleanup, so that a slow answer for earlier items cannot replace a newer list.
    let isWanted = true;
    // A failed reading keeps the earlier rows but still records the items, or isLoading would stay
    // true.
    void loadRecommendations(chatClient, items).then(
      (list) => isWanted && setKnown((before) => ({ items, list: list ?? before.list })),
    );
    return () => void (isWanted = false);
  }, [chatClient, items, loading]);

  // A channel that has been joined, on whichever device, stands among the rows above.
  const recommendations = useChatState(({ channels, user }) =>
    known.list.filter(({ cid }) => !(user && channels[cid]?.members[user.id])),
  );
  // Without a chat client only the query counts as loading. With one, loading lasts until the list
  // belongs to the current items, which closes the gap between the query's answer and the
  // channels' details.
  return {
    recommendations,
    isLoading: loading || (!!chatClient && known.items !== items),
    userHasNoRecommendationLeftToJoin: !loading && recommendations.length === 0,
  };
}
