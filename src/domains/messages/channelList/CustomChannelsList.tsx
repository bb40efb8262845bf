import type { ScrollHandlerProcessed } from 'react-native-reanimated';
import type { ChatClient } from '../client/types';
import { useChatClient } from '../connection';
import { AnimatedChannelsList } from './AnimatedChannelsList';
import type { ListKind } from './channelFilter';
import { useChannelList } from './useChannelList';

type Props = { show: ListKind; onScroll?: ScrollHandlerProcessed };

export function CustomChannelsList(props: Props) {
  const { chatClient } = useChatClient();
  return chatClient ? <ConnectedList key={props.show} client={chatClient} {...props} /> : null;
}

function ConnectedList({ client, show, onScroll }: Props & { client: ChatClient }) {
  return <AnimatedChannelsList {...useChannelList(client, show)} onScroll={onScroll} />;
}
