/*
 * Renders a scripted conversation in the real channel content, without the player, from a mock
 * channel built out of the given lines.
 */
import { useState } from 'react';
import { MessagesChannelContent } from '../channel/MessagesChannelContent';
import { OwnChannelProvider } from '../openChannel';
import type { Line } from './conversation';
import { aChatChannel, aChatChannelState, aChatMessage, aLocalMessageBase } from './mocks';

function aChannelWith(lines: Line[]) {
  const messages = lines.map((line, index) => {
    const id = `message-${index + 1}`;
    // The line is spread last and may override the defaults; the first gets message-1 and position
    // 1.
    return aChatMessage(aLocalMessageBase({ id, cid: `channel:${id}`, position: index + 1, ...line }));
  });
  return aChatChannel({ state: aChatChannelState({ messages }) });
}

export function ChannelScene({ lines }: { lines: Line[] }) {
  // Built once per mount, so later changes to lines have no effect.
  const [channel] = useState(() => aChannelWith(lines));
  return (
    <OwnChannelProvider channel={channel}>
      <MessagesChannelContent shouldHidePlayer messages={channel.state.messages} />
    </OwnChannelProvider>
  );
}
