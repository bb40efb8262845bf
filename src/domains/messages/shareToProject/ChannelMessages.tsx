/*
 * Previews a project's channel without an input, so that the member sees where the assets will go.
 * Once the chat client is there, the effect looks the channel up and keeps the answer in state,
 * and the provider hands it to the message content.
 */
import { useEffect, useState } from 'react';
import { Loading, showFailure } from '#/designsystem';
import { EventIds, log } from '#/foundation/logging';
import { MessagesChannelContent } from '../channel/MessagesChannelContent';
import type { Channel, ChatClient } from '../client/types';
import { ChatLoadingAndErrorView, useChatClient } from '../connection';
import { findGetStreamChannel, OwnChannelProvider } from '../openChannel';

const logFailure = (error: unknown) =>
  log.warn('Failed to load a channel', EventIds.LoadGetStreamChannelError, error);

/** Gives nothing when it fails. */
async function loadChannel(client: ChatClient, channelId: string) {
  try {
    const channel = await findGetStreamChannel(client, channelId);
    if (!channel) {
      showFailure('Channel not found');
      log.error('[Share asset to channel] Selected channel not found', EventIds.InputPropsError, undefined, {
        channelId,
      });
    }
    // Not awaited: the channel is returned at once, and a failure to watch it is only logged.
    channel?.watch().catch(logFailure);
    return channel;
  } catch (error) {
    logFailure(error);
    return undefined;
  }
}

/** Key it by `channelId`: a late answer for a project picked earlier then reaches nobody. */
export function ChannelMessages({ channelId }: { channelId: string }) {
  return (
    <ChatLoadingAndErrorView>
      <Preview channelId={channelId} />
    </ChatLoadingAndErrorView>
  );
}

function Preview({ channelId }: { channelId: string }) {
  const { chatClient } = useChatClient();
  // The wrapper object tells "no answer yet" from "answered without a channel": undefined shows
  // the loader, while { channel: undefined } shows nothing.
  const [answer, setAnswer] = useState<{ channel?: Channel }>();
  const channel = answer?.channel;

  useEffect(() => {
    // Needs no catch, since loadChannel turns its failures into undefined.
    if (chatClient) void loadChannel(chatClient, channelId).then((found) => setAnswer({ channel: found }));
  }, [chatClient, channelId]);

  if (!channel) return answer ? null : <Loading />;
  return (
    <OwnChannelProvider channel={channel}>
      <MessagesChannelContent shouldHideInput />
    </OwnChannelProvider>
  );
}
