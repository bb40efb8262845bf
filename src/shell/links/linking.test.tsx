/*
 * Checks the linking object in both directions: which screens an address opens, and which address
 * a screen shows. States are flattened to short strings, so that the tables can compare them at a
 * glance. Further tests hold the Android claims of the app config against the same parser, and run
 * link actions through a real stack router.
 */
import { StackRouter } from '@react-navigation/native';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import appConfig from '../../../app.config';
import { linking } from './linking';

type State = { routes: { name: string; params?: object; state?: State }[] };

/**
 * Square brackets hold a nested state, braces hold params. A route that has both shows its nested
 * state alone.
 */
const describeState = ({ routes }: State): string =>
  routes
    .map(
      ({ name, params, state }) =>
        name + (state ? `[${describeState(state)}]` : params ? JSON.stringify(params) : ''),
    )
    .join(' ');

const Redirect = '/open-mobile-app-or-redirect-to-store';

// Some rows guard a choice between rules: "messages/to" must not be read as a channel's id, and
// "constructor" must not be found as a tab through an inherited property. A page counts under the
// releases tab alone, so sessions with "trends" opens plain Sessions. The last three rows expect
// no state at all, the malformed percent sequence among them.
test.each([
  ['/messages', 'Home[Messages]'],
  ['/projects', 'Home[Messages]'],
  ['/projects/p1?publicToken=a', 'Home RedirectProjectToChannel{"projectId":"p1","publicToken":"a"}'],
  ['/messages/to', 'Home ChannelNewMessage'],
  ['/messages/acceptInvitation?userId=u1', 'Home UserAcceptInvitation{"userId":"u1"}'],
  ['messages/c1', 'Home MessagesChannel{"channelId":"c1"}'],
  ['library/folder/f%201', 'Home LibraryFolder{"folderId":"f 1"}'],
  ['/library/album/a1', 'Home LibraryAlbum{"albumId":"a1"}'],
  ['/account/settings/delete-account?token=t', 'Home SettingsStack[Settings{"token":"t"}]'],
  [Redirect, 'Home[Library]'],
  [`${Redirect}?tab=constructor`, 'Home[Library]'],
  [`${Redirect}?tab=sessions&screen=trends`, 'Home[Sessions]'],
  [`${Redirect}?tab=releases&screen=trends`, 'Home[Releases[ReleasesTrends]]'],
  [`${Redirect}?tab=releases&screen=other`, 'Home[Releases]'],
  ['/nowhere', undefined],
  ['/library/folder/%E0%A4%A', undefined],
  ['auth-callback?code=c', undefined],
])('%s opens %s', (path, expected) => {
  const state = linking.getStateFromPath!(path, linking.config);
  expect(state && describeState(state as State)).toBe(expected);
});

// The first top tab of each home tab comes back without a nested state, since the navigator opens
// it anyway.
test.each([
  ['Messages', 'MessengerMessagesTab', 'Home[Messages]'],
  ['Messages', 'MessengerChannelsTab', 'Home[Messages[MessengerChannelsTab]]'],
  ['Releases', 'MyReleases', 'Home[Releases]'],
  ['Releases', 'ReleasesTrends', 'Home[Releases[ReleasesTrends]]'],
  ['Releases', 'ReleasesEarnings', 'Home[Releases[ReleasesEarnings]]'],
])('the address of %s > %s leads back to it', (tab, name, expected) => {
  const shown = {
    routes: [{ name: 'Home', state: { routes: [{ name: tab, state: { routes: [{ name }] } }] } }],
  };
  const path = linking.getPathFromState!(shown, linking.config);
  expect(describeState(linking.getStateFromPath!(path, linking.config) as State)).toBe(expected);
});

test('every address that Android hands to the application opens a screen', () => {
  // The data of a filter may be one object or an array; flat() makes a list of either.
  const claimed = [appConfig.android?.intentFilters?.[0]?.data ?? []].flat();
  // A prefix stands for many addresses, so one is made up: "/library/folder/" becomes
  // "/library/folder/x".
  const paths = claimed.map(({ path, pathPrefix }) => path ?? `${pathPrefix}x`);
  // Without this, an empty list of claims would let the next check pass.
  expect(paths).toContain('/library/folder/x');
  expect(paths.filter((path) => !linking.getStateFromPath!(path, linking.config))).toEqual([]);
});

test('a link to a folder that is open already returns to it', () => {
  const router = StackRouter({});
  const options = {
    routeNames: ['Home', 'LibraryFolder'],
    routeParamList: {},
    routeGetIdList: { LibraryFolder: ({ params }: { params?: { folderId?: string } }) => params?.folderId },
  };
  // Serves as a reducer that applies one link to the stack. The ids a, b, a go from Home to Home
  // a, then Home a b, and back to Home a. Without the pop that linking adds, b would stay in the
  // stack.
  const follow = (state: ReturnType<typeof router.getInitialState>, folderId: string) => {
    const linked = linking.getStateFromPath!(`/library/folder/${folderId}`, linking.config)!;
    const action = linking.getActionFromState!(linked, linking.config) as never;
    return router.getStateForAction(state, action, options) as typeof state;
  };
  expect(describeState(['a', 'b', 'a'].reduce(follow, router.getInitialState(options)) as State)).toBe(
    'Home LibraryFolder{"folderId":"a"}',
  );
});

test('a link that arrives has the sheets and dialogs make way', () => {
  const makeWay = jest.fn();
  const stop = appEvents.on(TavroInternalEvent.General.OpenedFromOutside, makeWay);
  // The event comes from getActionFromState; parsing the path alone emits nothing.
  linking.getActionFromState!(
    linking.getStateFromPath!('/library/folder/f1', linking.config)!,
    linking.config,
  );
  // Unsubscribes before the expectation, so that a failure leaves no listener behind.
  stop();
  expect(makeWay).toHaveBeenCalledTimes(1);
});
