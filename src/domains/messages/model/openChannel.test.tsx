/*
 * Checks the shared stores of the open channel against a chat connection made for tests. `control`
 * changes channels or posts messages, and the tests then read `chatStore`,
 * `channelPermissionsStore`, `assetStore` and `profileChannelStore` directly. Timing is the point
 * of several tests: an answer that comes too late, an event that must not touch the store, and a
 * closing screen whose cleanup runs around the return of the one beneath.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { useResetStoresStateOnBackButtonPress } from '#/core/navigators';
import { resetUserStores } from '#/foundation/store';
import { connectToChat, renderWithChat } from '#/testing/renderWithChat';
import { Alex } from '../../../../service/src/features/identity/accounts';
import { Ann, Ben } from '../../../../service/src/features/members';
import { useChatClient } from '../connection';
import {
  assetStore,
  ChannelPermissionsProvider,
  channelPermissionsStore,
  chatStore,
  findGetStreamChannel,
  profileChannelStore,
  setStoreChannel,
  usePublishWhileFocused,
  useSetProfileBottomSheetData,
} from '.';

const openId = () => chatStore.getState().channel?.id;

test.each([
  ['the screen is left', () => chatStore.reset(), undefined],
  ['the member signs out', resetUserStores, undefined],
  ['another channel is opened', undefined, 'alex-ann'],
])('a channel whose membership is still being asked stays out once %s', async (_, leave, expected) => {
  const { chatClient } = await connectToChat();
  const [community, chat] = await Promise.all(
    ['beat-makers', 'alex-ann'].map((id) => findGetStreamChannel(chatClient, id)),
  );
  // It is deliberately not awaited here: leaving, or opening the second channel, has to happen
  // while this call is still pending.
  const late = setStoreChannel({ channel: community!, currentUserId: Alex });
  if (leave) leave();
  else void setStoreChannel({ channel: chat!, currentUserId: Alex });
  // Only the first opening is awaited, so in the last case the second channel must be in the store
  // by the time the overtaken one ends.
  await late;
  expect(openId()).toBe(expected);
});

test('the open channel follows a rename, and a message changes nothing in the store', async () => {
  const { control, channel } = await connectToChat({ channelId: 'demo-band' });
  control.changeChannel({ channelId: 'demo-band', name: 'The Rivers' });
  await waitFor(() => expect(chatStore.getState().displayedTitle.result).toBe('The Rivers'));
  // Kept to be compared by identity: `toBe` below fails even if the store is given a new object
  // with equal contents.
  const before = chatStore.getState();
  control.postMessage({ channelId: 'demo-band', text: 'Nice name' });
  // The message has to reach the channel first. Otherwise the comparison would pass merely because
  // nothing had arrived yet.
  await waitFor(() => expect(channel!.state.latestMessage?.text).toBe('Nice name'));
  expect(chatStore.getState()).toBe(before);
});

/**
 * Reduces the granted permissions to the first word after `can`, sorted and joined, so a key that
 * starts with `canAdd` reads "Add". Refused ones become empty arrays, which `flatMap` drops, and
 * absent permissions give an empty text. A granted key of another shape would throw here.
 */
const allowed = () =>
  Object.entries(channelPermissionsStore.getState().permissions ?? {})
    .flatMap(([name, isAllowed]) => (isAllowed ? /^can([A-Z][a-z]+)/.exec(name)![1]! : []))
    .sort()
    .join(' ');

test.each([
  [Alex, 'demo-band', 'Add Download Edit Invite See Start Upload'],
  [Ann, 'demo-band', 'Add Download Invite Leave See Start Upload'],
  [Ben, 'demo-band', 'Leave See'],
  [Alex, 'alex-ann', 'Add Download Start Upload'],
])('%s in %s may: %s', async (userId, channelId, rights) => {
  await renderWithChat(<ChannelPermissionsProvider />, { userId, channelId });
  await waitFor(() => expect(allowed()).toBe(rights));
});

// The two are not connected at first, which leaves "Add Download"; the changed channel data alone
// adds "Start" and "Upload", without a new render from the test.
test('uploads and sessions are allowed from the moment a request is accepted', async () => {
  const { control } = await renderWithChat(<ChannelPermissionsProvider />, { channelId: 'alex-dan' });
  expect(allowed()).toBe('Add Download');
  await act(async () => control.changeChannel({ channelId: 'alex-dan', usersConnectedInNetwork: true }));
  expect(allowed()).toBe('Add Download Start Upload');
});

test('a screen that is closed leaves the one beneath its channel, asset and profile data', async () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<{ Above: undefined }>();
  const asset = { id: 'morning' };
  const screenOf = (id: string, own: { asset?: typeof asset }) =>
    function Screen() {
      // Each screen publishes a channel of its own, and only the one beneath has an asset.
      usePublishWhileFocused({ channel: useChatClient().chatClient?.channel('user', id), ...own });
      useSetProfileBottomSheetData();
      useResetStoresStateOnBackButtonPress();
      return null;
    };
  await renderWithChat(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Beneath" component={screenOf('alex-ann', { asset })} />
        <Stack.Screen name="Above" component={screenOf('rehearsal-group', {})} />
      </Stack.Navigator>
    </NavigationContainer>,
    { channelId: 'alex-ann' },
  );
  const published = () => [openId(), assetStore.getState().asset, profileChannelStore.getState()];

  await act(async () => navigation.navigate('Above'));
  // The screen above passes no asset, so coming to the front empties `assetStore`.
  expect(published().slice(0, 2)).toEqual(['rehearsal-group', undefined]);
  // Going back both focuses the screen beneath and unmounts the one above, whose cleanup must not
  // wipe what was just put in.
  await act(async () => navigation.goBack());
  expect(published()).toEqual(['alex-ann', asset, { channelId: 'alex-ann', isOneToOneChat: true }]);
});
