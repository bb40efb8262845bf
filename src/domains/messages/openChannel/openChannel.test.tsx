/*
 * Checks that each screen draws its own channel while the global stores follow the screen in
 * front. The tests run against a simulated chat whose `control` changes channels and posts
 * messages as the service would. They cover late answers, needless redraws, the rights for each
 * kind of channel, and two screens stacked on each other.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import { connectToChat, renderWithChat } from '#/testing/renderWithChat';
import { Alex } from '../../../../service/src/features/identity/accounts';
import { Ann, Ben } from '../../../../service/src/features/members';
import type { Channel } from '../client/types';
import { useChatClient } from '../connection';
import {
  assetStore,
  ChannelPermissionsProvider,
  channelPermissionsStore,
  chatStore,
  findGetStreamChannel,
  OwnChannelProvider,
  useOwnChannel,
  useSetProfileBottomSheetData,
  type ViewedAsset,
} from '.';
import { profileChannelStore } from './profileSheetStores';

const openId = () => chatStore.getState().channel?.id;
const Title = () => <Text>{useOwnChannel().displayedTitle.result}</Text>;

/**
 * The provider calls useIsFocused, which needs a navigation container around it. The client has to
 * be connected before this renders, since its channel is taken without a check.
 */
function InFront({ type = 'user', id, children }: PropsWithChildren<{ type?: string; id: string }>) {
  const channel = useChatClient().chatClient!.channel(type, id);
  return (
    <NavigationContainer>
      <OwnChannelProvider channel={channel}>{children}</OwnChannelProvider>
    </NavigationContainer>
  );
}

test('a late answer about the membership in a channel that was left changes nothing', async () => {
  const { chatClient } = await connectToChat();
  const open = (channel: Channel | undefined) =>
    chatStore.setChannel({ channel: channel!, currentUserId: Alex });
  const [community, chat] = await Promise.all(
    ['beat-makers', 'alex-ann'].map((id) => findGetStreamChannel(chatClient, id)),
  );
  // Left pending on purpose, so that the second opening overtakes it. The store already holds this
  // channel on the next line, because setChannel writes before its first await.
  const late = open(community);
  expect(openId()).toBe('beat-makers');
  await open(chat);
  await late;
  // By now both openings have finished, and the first one's answer must not have replaced the
  // second one's channel or flag.
  expect(chatStore.getState()).toMatchObject({ channel: chat, isCurrentUserChannelMember: true });
});

test('a rename reaches the screen and the store, and a message redraws neither', async () => {
  const drawn = jest.fn();
  // The comma expression records the values of each render and then draws the title.
  const Probe = () => (drawn(useOwnChannel()), (<Title />));
  const { control, channel } = await renderWithChat(
    <InFront type="project" id="demo-band">
      <Probe />
    </InFront>,
    { channelId: 'demo-band' },
  );
  await act(async () => control.changeChannel({ channelId: 'demo-band', name: 'The Rivers' }));
  await screen.findByText('The Rivers');
  // Keeps the state object itself: the toBe at the end compares identity, so even a write of equal
  // values into a new object would fail.
  const before = chatStore.getState();
  expect(before.displayedTitle.result).toBe('The Rivers');
  // Forgets the renders caused by mounting and by the rename, leaving just those that the message
  // might cause.
  drawn.mockClear();
  await act(async () => control.postMessage({ channelId: 'demo-band', text: 'Nice name' }));
  // Waits until the message has reached the channel. Without this, the next check could pass
  // merely because nothing had arrived yet.
  await waitFor(() => expect(channel!.state.latestMessage?.text).toBe('Nice name'));
  expect(drawn).not.toHaveBeenCalled();
  expect(chatStore.getState()).toBe(before);
});

/**
 * Shortens each granted right to the first word after "can", so canInviteUsersToChannel becomes
 * Invite. Denied rights map to an empty array, which flatMap drops, and sorting makes the order of
 * the keys irrelevant.
 */
const allowed = () =>
  Object.entries(channelPermissionsStore.getState().permissions ?? {})
    .flatMap(([name, isAllowed]) => (isAllowed ? /^can([A-Z][a-z]+)/.exec(name)![1]! : []))
    .sort()
    .join(' ');

// In the project rows, See comes from the channel type alone, which is why Ben has it with hardly
// any other right. The user channel has neither Leave nor See, since its rights come from a fixed
// set and not from a project.
test.each([
  [Alex, 'project', 'demo-band', 'Add Download Edit Invite See Start Upload'],
  [Ann, 'project', 'demo-band', 'Add Download Invite Leave See Start Upload'],
  [Ben, 'project', 'demo-band', 'Leave See'],
  [Alex, 'user', 'alex-ann', 'Add Download Start Upload'],
])('%s in the %s channel %s may: %s', async (userId, type, channelId, rights) => {
  await renderWithChat(
    <InFront type={type} id={channelId}>
      <ChannelPermissionsProvider />
    </InFront>,
    { userId, channelId },
  );
  await waitFor(() => expect(allowed()).toBe(rights));
});

test('uploads and sessions are allowed from the moment a request is accepted', async () => {
  const { control } = await renderWithChat(
    <InFront id="alex-dan">
      <ChannelPermissionsProvider />
    </InFront>,
    { channelId: 'alex-dan' },
  );
  // Before the request is accepted, the fixed set for an unconnected chat applies, and it lacks
  // uploads and sessions.
  expect(allowed()).toBe('Add Download');
  await act(async () => control.changeChannel({ channelId: 'alex-dan', usersConnectedInNetwork: true }));
  expect(allowed()).toBe('Add Download Start Upload');
});

// The screen beneath stays mounted, so it must keep its own title while the stores move to the one
// above and back again.
test('each of two stacked screens draws its own channel, and the one in front fills the stores', async () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<{ Above: undefined }>();
  const asset = { id: 'morning' };
  function Piece() {
    useSetProfileBottomSheetData();
    return <Title />;
  }
  // Builds a component bound to one channel. It is called once for each screen while the element
  // is created, so the component type stays the same across renders.
  const screenOf = (id: string, viewed?: ViewedAsset) =>
    function Screen() {
      useResetStoresStateOnBackButtonPress();
      return (
        <OwnChannelProvider channel={useChatClient().chatClient!.channel('user', id)} asset={viewed}>
          <Piece />
        </OwnChannelProvider>
      );
    };
  await renderWithChat(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Beneath" component={screenOf('alex-ann', asset)} />
        <Stack.Screen name="Above" component={screenOf('alex-ben')} />
      </Stack.Navigator>
    </NavigationContainer>,
    { channelId: 'alex-ann' },
  );
  // Reads the stores directly, as code outside the screens would.
  const stored = () => [openId(), assetStore.getState().asset, profileChannelStore.getState()];

  await act(async () => navigation.navigate('Above'));
  // The screen above was given no asset, so the one from the screen beneath has to be gone.
  expect(stored()).toEqual(['alex-ben', undefined, { channelId: 'alex-ben', isOneToOneChat: true }]);
  // Queries skip covered screens by default, so hidden elements are included to find the title
  // beneath.
  expect(screen.getByText('Ann Sommer', { includeHiddenElements: true })).toBeOnTheScreen();
  await act(async () => navigation.goBack());
  // Regaining focus fills the stores again, including the asset that the screen above had cleared.
  expect(stored()).toEqual(['alex-ann', asset, { channelId: 'alex-ann', isOneToOneChat: true }]);
});
