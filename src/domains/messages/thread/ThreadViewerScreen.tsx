import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderWithSubtitle } from '#/core/navigators/HeaderWithSubtitle';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import type { Channel, ChatMessage } from '../client/types';
import { ComposerProvider } from '../composer/ComposerProvider';
import { CustomMessageInput } from '../composer/CustomMessageInput';
import { ChatLoadingAndErrorView, useReadChannel, useTimeline } from '../connection';
import { useMessageHandlers } from '../message/useMessageHandlers';
import { MessageList } from '../messageList/MessageList';
import { CustomThreadFooter } from './CustomThreadFooter';
import { useThreadViewerScreen } from './useThreadViewerScreen';

export function ThreadViewerScreen({ navigation }: ScreenProps<typeof ScreenName.Thread>) {
  const { channel, parent, subtitle, canWrite } = useThreadViewerScreen();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HeaderWithSubtitle title="Thread" subtitle={subtitle} />,
      headerTitleAlign: 'center',
      headerBackVisible: false,
    });
  }, [navigation, subtitle]);

  if (!channel || !parent) return null;
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <ComposerProvider channel={channel} parentId={parent.id}>
        <ChatLoadingAndErrorView>
          <Replies channel={channel} parent={parent} canWrite={canWrite} />
          {canWrite && <CustomMessageInput additionalTextInputProps={{ placeholder: 'Add reply' }} />}
        </ChatLoadingAndErrorView>
      </ComposerProvider>
    </SafeAreaView>
  );
}

type RepliesProps = { channel: Channel; parent: ChatMessage; canWrite: boolean };

function Replies({ channel, parent, canWrite }: RepliesProps) {
  const { messages, isLoaded, hasOlder } = useTimeline(channel, parent.id);
  const handlers = useMessageHandlers(channel, { isInThread: true, canWrite });
  useReadChannel(channel);
  return (
    <MessageList
      channel={channel}
      parentId={parent.id}
      messages={messages}
      hasOlder={isLoaded && hasOlder}
      handlers={handlers}
      beginning={<CustomThreadFooter parent={parent} handlers={handlers} />}
    />
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
