import { useLayoutEffect, useState } from 'react';
import { MessagesChannelContent } from '../channel/MessagesChannelContent';
import { chatStore, useChatStore } from '../model';
import type { Line } from './conversation';
import { aChatChannel, aChatChannelState, aChatMessage, aLocalMessageBase } from './mocks';

function aChannelWith(lines: Line[]) {
  const messages = lines.map((line, index) => {
    const id = `message-${index + 1}`;
    return aChatMessage(aLocalMessageBase({ id, cid: `channel:${id}`, position: index + 1, ...line }));
  });
  return aChatChannel({ state: aChatChannelState({ messages }) });
}

export function ChannelScene({ lines }: { lines: Line[] }) {
  const [channel] = useState(() => aChannelWith(lines));
  useLayoutEffect(() => chatStore.set('story', { channel }), [channel]);
  // Until then the store may hold a real channel, which a story must never touch.
  const isOpen = useChatStore((open) => open.channel === channel);
  return isOpen && <MessagesChannelContent shouldHidePlayer messages={channel.state.messages} />;
}
