/*
 * Decides what a channel's route shows: nothing, an error, a loading sign or the conversation.
 * useMessagesChannelScreen finds the channel, and OwnChannelProvider passes it down to
 * MessagesChannelDetail, which fills the navigator's header and draws the content.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { GenericErrorView, Loading } from '#/designsystem';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { HeaderRightButtons } from '../channelMenu/HeaderRightButtons';
import { ChatLoadingAndErrorView } from '../connection';
import {
  OwnChannelContext,
  OwnChannelProvider,
  type OwnChannel,
  useCloseBottomSheetOnUnmount,
  useOwnChannel,
} from '../openChannel';
import { HeaderTitle } from './HeaderTitle';
import { MessagesChannelContent } from './MessagesChannelContent';
import { useMessagesChannelScreen } from './useMessagesChannelScreen';

export function MessagesChannelScreen(props: ScreenProps<typeof ScreenName.MessagesChannel>) {
  const { channel, isClosed, isOnItsWayOut, hasFailed, retry } = useMessagesChannelScreen(props);
  // Has to come before the next check, or somebody who leaves by choice would see "Channel not
  // found" while the screen goes away.
  if (isClosed && isOnItsWayOut) return null;
  if (isClosed)
    return (
      <GenericErrorView isWarning title="Channel not found" subtitle="You’re not a member of this channel." />
    );
  if (hasFailed) return <GenericErrorView onPressRetry={retry} />;
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <ChatLoadingAndErrorView>
        {channel ? (
          <OwnChannelProvider channel={channel}>
            <MessagesChannelDetail />
          </OwnChannelProvider>
        ) : (
          <Loading />
        )}
      </ChatLoadingAndErrorView>
    </SafeAreaView>
  );
}

function headerOptionsOf(own: OwnChannel): NativeStackNavigationOptions {
  // The navigator draws the header outside this screen's tree, where the provider's value doesn't
  // reach, so each piece is given the context again.
  const inChannel = (piece: ReactElement) => <OwnChannelContext value={own}>{piece}</OwnChannelContext>;
  return {
    headerTitleAlign: 'left',
    headerTitle: () => inChannel(<HeaderTitle />),
    headerRight: () => inChannel(<HeaderRightButtons />),
    headerBackVisible: false,
  };
}

function MessagesChannelDetail() {
  const navigation = useNavigation();
  useCloseBottomSheetOnUnmount();
  const own = useOwnChannel();
  // The header's functions keep the value they were made with, so they are set again whenever it
  // changes. A layout effect does this before the screen is painted.
  useLayoutEffect(() => navigation.setOptions(headerOptionsOf(own)), [navigation, own]);
  return <MessagesChannelContent />;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
