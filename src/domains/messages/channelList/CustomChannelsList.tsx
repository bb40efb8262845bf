import { StyleSheet, View } from 'react-native';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';
import type { ChatClient } from '../client/types';
import { useChatClient } from '../connection';
import { AnimatedChannelsList } from './AnimatedChannelsList';
import type { ListKind } from './channelFilter';
import { useChannelList } from './useChannelList';
import { useSteadyRows } from './useSteadyRows';

type Props = { show: ListKind; onScroll?: ScrollHandlerProcessed };

export function CustomChannelsList(props: Props) {
  const { chatClient } = useChatClient();
  return chatClient ? <ConnectedList key={props.show} client={chatClient} {...props} /> : null;
}

function ConnectedList({ client, show, onScroll }: Props & { client: ChatClient }) {
  const state = useChannelList(client, show);
  const [channels, touchProps] = useSteadyRows(state.channels, state.answeredText);
  return (
    <View {...touchProps} style={styles.list}>
      <AnimatedChannelsList {...state} channels={channels} onScroll={onScroll} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
