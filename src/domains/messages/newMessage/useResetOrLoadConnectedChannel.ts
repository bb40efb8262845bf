/*
 * Finds the chat that belongs to the picked recipients and reports whether it is loading, there or
 * failed. A new list of recipients starts a request through the BFF for a channel id, which is
 * then looked up in the chat client. The result goes into `answer`, from which the three states
 * are derived instead of being stored. `chatStore` is emptied for each new list and when the
 * screen is removed.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useNavigation, type NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { EventIds, log } from '#/foundation/logging';
import type { Channel, ChatClient } from '../client/types';
import { useChatClient, useChatEvent } from '../connection';
import type { Contact } from '../contacts/Contact';
import { chatStore, findGetStreamChannel } from '../openChannel';
import { resetChatUploads } from '../uploads/chatUploadsStore';
import { CreateUsersChatChannelMutation } from './userChannel.generated';
import { hasSelectedUserNotInConnectedState } from './useSelectedUsers';

async function findOrCreateUserChannel(
  client: ApolloClient,
  userIds: string[],
  usersConnectedInNetwork?: boolean,
) {
  const variables = { channelType: 'User' as const, userIds, usersConnectedInNetwork };
  const { data } = await client.mutate({ mutation: CreateUsersChatChannelMutation, variables });
  // An empty answer becomes an error, so that the caller logs it and shows it like any other
  // failure.
  if (!data?.createUsersChatChannel) throw new Error('No chat channel ID returned by BFF call');
  return data.createUsersChatChannel;
}

/** Gives nothing when it fails. */
async function loadConnectedChannel(
  client: ApolloClient,
  chatClient: ChatClient,
  recipients: readonly Contact[],
) {
  const userIds = recipients.map(({ userId }) => userId);
  const logFailure = (error: unknown) =>
    log.error('Failed to load channel', EventIds.ChannelFailedToLoad, error, { userIds });
  try {
    // `false` is sent only if the first recipient is not connected; otherwise the field is left
    // undefined.
    const id = await findOrCreateUserChannel(
      client,
      userIds,
      hasSelectedUserNotInConnectedState(recipients) ? false : undefined,
    );
    const channel = await findGetStreamChannel(chatClient, id);
    // Not awaited: the channel is handed back before watching has begun, and a failure to watch is
    // only logged.
    channel?.watch().catch(logFailure);
    return channel;
  } catch (error) {
    logFailure(error);
    return undefined;
  }
}

const isOpenBeneath = (state: NavigationState | undefined, { id }: Channel) =>
  state?.routes.some(({ params }) => params && 'channelId' in params && params.channelId === id);

/**
 * The chat of exactly these recipients. An answer is kept together with the list that it was asked for, and counts
 * only beside that very list: no chat is ever drawn under the names of other people, not even for a frame.
 */
export function useResetOrLoadConnectedChannel(recipients: readonly Contact[], isInvitingToProject: boolean) {
  const [client, { chatClient }, navigation] = [useApolloClient(), useChatClient(), useNavigation()];
  const [answer, setAnswer] = useState<{ recipients: readonly Contact[]; channel?: Channel }>();
  // Compared by reference. Adding Ben to `[Ann]` makes a new array, so Ann's chat stops counting
  // in that very render, while a rejected pick returns the same array and keeps its answer.
  const isAnswered = answer?.recipients === recipients;
  const channel = isAnswered ? answer.channel : undefined;
  const isLoading = !isInvitingToProject && recipients.length > 0 && !isAnswered;

  useEffect(() => {
    if (isInvitingToProject) return;
    chatStore.reset();
    return navigation.addListener('beforeRemove', chatStore.reset);
  }, [isInvitingToProject, recipients, navigation]);

  useEffect(() => {
    if (!isLoading || !chatClient) return;
    // Cleared once the recipients change or the screen unmounts, so a late answer cannot replace a
    // newer one.
    let isWanted = true;
    void loadConnectedChannel(client, chatClient, recipients).then(
      (found) => isWanted && setAnswer({ recipients, channel: found }),
    );
    return () => void (isWanted = false);
  }, [isLoading, client, chatClient, recipients]);

  // The listeners stay: what was attached for earlier recipients leaves with the screen too.
  useEffect(() => {
    if (!channel) return;
    navigation.addListener('beforeRemove', () => {
      // The uploads are kept if another route still shows this channel, as they are then that
      // screen's too.
      if (!isOpenBeneath(navigation.getState(), channel)) resetChatUploads(channel.id);
    });
  }, [channel, navigation]);

  // A failed or empty answer is dropped once the connection is back, which starts the load again;
  // a channel that was found stays.
  useChatEvent('connection.recovered', () => {
    if (!channel) setAnswer(undefined);
  });
  return {
    channel,
    isLoadingChannel: isLoading,
    hasChannelFailed: isAnswered && !channel,
    // Without an answer `isLoading` turns true again, and that reruns the loading effect.
    retryChannel: () => setAnswer(undefined),
  };
}
