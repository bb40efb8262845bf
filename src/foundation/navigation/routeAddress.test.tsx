/*
 * Checks the addresses, areas and query texts derived from navigation, using a real container with
 * nested stacks. The first test is one walk through the application: its steps build on each
 * other, since every opened screen stays in the root stack and lengthens the next address.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { getApplicationNameFromRoute, getHrefFromRoute, getUrlEncodedParams, navigationRef } from '.';

const { Navigator, Screen } = createNativeStackNavigator();
const Empty = () => null;
/**
 * Makes a screen component that holds a navigator of its own, so the focused screen lies one level
 * below the root stack.
 */
const holding = (name: string) => () => (
  <Navigator>
    <Screen name={name} component={Empty} />
  </Navigator>
);

const where = () => `${getHrefFromRoute().href} ${getApplicationNameFromRoute()}`;
/**
 * Waits inside `act`, so the new navigation state is in place before the next expectation.
 */
const open = (name: string, params?: object) => act(async () => navigationRef.navigate(name, params));

test('the address names the root stack and the focused screen, and the area follows the screen', async () => {
  // Has to come before `render`: the container isn't attached yet, so the fallback values apply.
  expect(where()).toBe('tavro://initializing Account');
  render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name="Home" component={holding('Library')} />
        <Screen name="MessagesChannel" component={Empty} />
        <Screen name="SettingsStack" component={holding('Settings')} />
        <Screen name="Stray" component={Empty} />
      </Navigator>
    </NavigationContainer>,
  );
  expect(where()).toBe('tavro://home/library Mastering');

  await open('MessagesChannel', { channelType: 'messaging', channelId: 'a b' });
  // This screen is both the last root route and the focused one, so it appears once.
  expect(where()).toBe('tavro://home/messages-channel?channelType=messaging&channelId=a%20b Messages');

  await open('SettingsStack', { screen: 'Settings', params: { token: 'S3' } });
  // The query comes from the nested screen's parameters, with the token masked.
  expect(where()).toBe('tavro://home/messages-channel/settings-stack/settings?token=*** Account');

  await open('Stray');
  // `Stray` has no area assigned, which must be an error and not a silent default.
  expect(getApplicationNameFromRoute).toThrow('Missing analytics route name case: Stray');
});

// Three code units of two emojis leave one whole and half of the other, which is written as the
// replacement character `%EF%BF%BD`. Functions, objects and missing values are left out together
// with their keys.
test.each([
  [{ n: 0, yes: false, list: ['a', 1], é: "!'()" }, "n=0&yes=false&list=a%2C1&%C3%A9=!'()"],
  [{ onDone() {}, item: {}, none: null, absent: undefined }, ''],
  [{ title: '😀😀'.slice(0, 3) }, 'title=%F0%9F%98%80%EF%BF%BD'],
  [{ privateToken: 'S3', uri: 'h/a?signature=S3' }, 'privateToken=***&uri=h%2Fa%3F***'],
  [{ name: 'juno@example.com', email: 'juno@example.com' }, 'name=***&email=***'],
])('the parameters %j are written as %j', (params, query) => expect(getUrlEncodedParams(params)).toBe(query));
