/*
 * Wraps a story in what chat components expect around them: safe area, mocked chat connection,
 * mocked GraphQL and the sheet provider. The story and the sheets are siblings inside these, so a
 * sheet opened from a message finds the same context.
 */
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BottomActionSheet, BottomSheetModalProvider, ConfirmBottomSheet } from '#/designsystem';
import { currentUserId, MockedGraphQLProvider, type Decorator } from '#/devtools/storyKit';
import { ChatClientContext } from '../connection';
import { MessageMenu } from '../message/menu/MessageMenu';
import { ProfileBottomSheet } from '../profile/ProfileBottomSheet';
import { aChatChannel, aChatClient, aChatClientContextData } from './mocks';

/**
 * Created once when the module loads and shared by the stories, so a change made to it in one is
 * still there in the next.
 */
const channel = aChatChannel();

const connection = aChatClientContextData({
  chatClient: aChatClient({
    activeChannels: { [channel.cid]: channel },
    userID: currentUserId,
    userId: currentUserId,
  }),
});

/** The sheets that a message opens lie inside the mocks too, so that none of them can reach a service. */
export const ChatDecorator: Decorator<unknown> = (Story) => (
  <SafeAreaProvider>
    <ChatClientContext value={connection}>
      <MockedGraphQLProvider>
        <BottomSheetModalProvider>
          <Story />
          <MessageMenu />
          <ProfileBottomSheet />
          <BottomActionSheet />
          <ConfirmBottomSheet />
        </BottomSheetModalProvider>
      </MockedGraphQLProvider>
    </ChatClientContext>
  </SafeAreaProvider>
);
