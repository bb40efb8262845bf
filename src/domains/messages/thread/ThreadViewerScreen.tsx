/*
 * Shows one thread: its parent message, the replies and a composer for adding another. The screen
 * gets channel, thread and parent from useThreadViewerScreen and puts the channel into a provider;
 * ThreadViewer then sets the header and the composer, and Replies reads the timeline for the
 * parent's id. That id ties the parts together, as the composer, the timeline and the list all
 * receive it.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderWithSubtitle } from '#/core/navigators/HeaderWithSubtitle';
import type { ChatMessage } from '../client/types';
import { ComposerProvider } from '../composer/ComposerProvider';
import { CustomMessageInput } from '../composer/CustomMessageInput';
import { ChatLoadingAndErrorView, useReadChannel, useTimeline } from '../connection';
import { useMessageHandlers } from '../message/useMessageHandlers';
import { MessageList } from '../messageList/MessageList';
import { ChannelPermissionsProvider, OwnChannelProvider, useOwnChannel } from '../openChannel';
import { CustomThreadFooter } from './CustomThreadFooter';
import { useThreadViewerScreen } from './useThreadViewerScreen';

export function ThreadViewerScreen() {
  const { channel, thread, parent } = useThreadViewerScreen();
  // Nothing is mounted without both, so the components below can rely on a channel and a parent.
  if (!channel || !parent) return null;
  return (
    <OwnChannelProvider channel={channel} thread={thread}>
      <ThreadViewer parent={parent} />
    </OwnChannelProvider>
  );
}

/**
 * Separate from the screen because useOwnChannel has to run beneath the OwnChannelProvider that
 * the screen renders.
 */
function ThreadViewer({ parent }: { parent: ChatMessage }) {
  const navigation = useNavigation();
  const { displayedTitle, canWrite } = useOwnChannel();
  const subtitle = displayedTitle.result;

  // A layout effect sets the header before the screen is painted, and runs again once the title
  // resolves to another text.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HeaderWithSubtitle title="Thread" subtitle={subtitle} />,
      headerTitleAlign: 'center',
      headerBackVisible: false,
    });
  }, [navigation, subtitle]);

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <ComposerProvider parentId={parent.id}>
        <ChannelPermissionsProvider />
        <ChatLoadingAndErrorView>
          <Replies parent={parent} />
          {canWrite && <CustomMessageInput additionalTextInputProps={{ placeholder: 'Add reply' }} />}
        </ChatLoadingAndErrorView>
      </ComposerProvider>
    </SafeAreaView>
  );
}

function Replies({ parent }: { parent: ChatMessage }) {
  const { channel } = useOwnChannel();
  const { messages, isLoaded, hasOlder } = useTimeline(channel, parent.id);
  const handlers = useMessageHandlers({ isInThread: true });
  useReadChannel(channel);
  // hasOlder counts only after the timeline has loaded; until then the list is told that there is
  // nothing older.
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
