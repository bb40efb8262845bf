import { linking } from './linking';

type State = { routes: { name: string; params?: object; state?: State }[] };

const describeState = ({ routes }: State): string =>
  routes
    .map(
      ({ name, params, state }) =>
        name + (state ? `[${describeState(state)}]` : params ? JSON.stringify(params) : ''),
    )
    .join(' ');

const Redirect = '/open-mobile-app-or-redirect-to-store';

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
