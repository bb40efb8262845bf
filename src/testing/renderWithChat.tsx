/*
 * Extends the local service's test wrapper with a connected chat client, and optionally an open
 * channel. `connectToChat` prepares everything without rendering, and `renderWithChat` renders an
 * element inside the result. Each client is remembered so that it can be disconnected after the
 * test.
 */
import { renderAsync } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import type { ChatClient } from '#/domains/messages/client/types';
import { ChatClientContext } from '#/domains/messages/connection';
import { findGetStreamChannel } from '#/domains/messages/openChannel';
import type { BoundControls } from '../../service/src/controls';
import { Alex } from '../../service/src/features/identity/accounts';
import { connectChatClient } from './chatTransport';
import { connectToService } from './renderWithService';

const clients: ChatClient[] = [];
// `splice(0)` empties the list as it hands the clients over, so no client is disconnected twice.
afterEach(() => Promise.all(clients.splice(0).map((client) => client.disconnectUser())));

type Options = {
  userId?: string;
  /** Found, and watched. */
  channelId?: string;
  arrange?: (control: BoundControls) => unknown;
};

/** `connectToService`, with the member connected to that service's chat. */
export async function connectToChat({ userId = Alex, channelId, arrange }: Options = {}) {
  const { wrapper: WithService, ...service } = connectToService(userId);
  // Runs before the chat connects and the channel is sought, so a channel made here can be found.
  await arrange?.(service.control);
  const chatClient = await connectChatClient(service.world, userId);
  clients.push(chatClient);

  const channel = channelId ? await findGetStreamChannel(chatClient, channelId) : undefined;
  await channel?.watch();

  // The member is connected already, hence a `connectUser` that does nothing.
  const connection = { chatClient, connectUser: async () => {}, disconnectUser: chatClient.disconnectUser };
  const wrapper = ({ children }: PropsWithChildren) => (
    <WithService>
      <ChatClientContext value={connection}>{children}</ChatClientContext>
    </WithService>
  );
  return { ...service, wrapper, chatClient, channel };
}

export async function renderWithChat(element: ReactElement, options?: Options) {
  const chat = await connectToChat(options);
  await renderAsync(element, { wrapper: chat.wrapper });
  return chat;
}
