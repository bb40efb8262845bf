import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { GenericErrorView, Loading } from '#/designsystem';
import type { ScreenName, ScreenProps } from '#/foundation/navigation';
import { HeaderRightButtons } from '../channelMenu/HeaderRightButtons';
import { ChatLoadingAndErrorView } from '../connection';
import { useCloseBottomSheetOnUnmount } from '../model';
import { HeaderTitle } from './HeaderTitle';
import { MessagesChannelContent } from './MessagesChannelContent';
import { useMessagesChannelScreen } from './useMessagesChannelScreen';
import { useOwnChannel } from './useOwnChannel';

export function MessagesChannelScreen({ route }: ScreenProps<typeof ScreenName.MessagesChannel>) {
  const { isOpen, isClosed, isOnItsWayOut, hasFailed, retry } = useMessagesChannelScreen(route.params);
  if (isClosed && isOnItsWayOut) return null;
  if (isClosed)
    return (
      <GenericErrorView isWarning title="Channel not found" subtitle="You’re not a member of this channel." />
    );
  if (hasFailed) return <GenericErrorView onPressRetry={retry} />;
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <ChatLoadingAndErrorView>{isOpen ? <MessagesChannelDetail /> : <Loading />}</ChatLoadingAndErrorView>
    </SafeAreaView>
  );
}

const headerOptions: NativeStackNavigationOptions = {
  headerTitleAlign: 'left',
  headerTitle: () => <HeaderTitle />,
  headerBackVisible: false,
};

function MessagesChannelDetail() {
  const navigation = useNavigation();
  useCloseBottomSheetOnUnmount();
  const channel = useOwnChannel();
  useLayoutEffect(
    () =>
      navigation.setOptions({
        ...headerOptions,
        headerRight: () => channel && <HeaderRightButtons channel={channel} />,
      }),
    [navigation, channel],
  );
  return <MessagesChannelContent />;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
