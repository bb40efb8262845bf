import {
  findFocusedRoute,
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';
import { Config } from '#/foundation/config';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { DevScreenName, ScreenName } from '#/foundation/navigation';
import { getLaunchURL } from '#/platform/links';
import { getHeldPath, holdMailedLink } from './heldLink';

const StoreRedirectPath = '/open-mobile-app-or-redirect-to-store';

type Route = { name: string; path?: string; state?: { routes: Route[] } };

const ReleasesPages = new Map<string | null, string>([
  ['earnings', ScreenName.ReleasesEarnings],
  ['trends', ScreenName.ReleasesTrends],
  ['my-releases', ScreenName.MyReleases],
]);

const Tabs = new Map<string | null, string>([
  ['messages', ScreenName.Messages],
  ['sessions', ScreenName.Sessions],
  ['releases', ScreenName.Releases],
]);

function tabRoute(tab: string | null, screen: string | null = null): Route {
  const name = Tabs.get(tab);
  if (!name) return { name: ScreenName.Library, path: '/library' };
  const page = name === ScreenName.Releases && ReleasesPages.get(screen);
  return {
    name,
    path: `/${tab}`,
    ...(page ? { state: { routes: [{ name: page, path: `/${screen}` }] } } : {}),
  };
}

const homeOn = (tab: Route) => ({ routes: [{ name: ScreenName.Home, state: { routes: [tab] } }] });

/** What a browser shows for the screens that no link of the service leads to as they are. */
const SettingsPath = '/account/settings';
const ReleasesPath = '/releases';

/** Left to itself the navigator appends a top tab's name, and under "messages/" that reads as a channel's id. */
const TopTabs = [
  { path: '/messages', tab: ScreenName.Messages, name: ScreenName.MessengerMessagesTab, isFirst: true },
  { path: '/channels', tab: ScreenName.Messages, name: ScreenName.MessengerChannelsTab },
  { path: ReleasesPath, tab: ScreenName.Releases, name: ScreenName.MyReleases, isFirst: true },
  { path: '/releases/trends', tab: ScreenName.Releases, name: ScreenName.ReleasesTrends },
  { path: '/releases/earnings', tab: ScreenName.Releases, name: ScreenName.ReleasesEarnings },
];

const config = {
  // Puts the home tabs under a screen that a link started the application on.
  initialRouteName: ScreenName.Home,
  screens: {
    [ScreenName.Home]: {
      screens: {
        [ScreenName.Library]: 'library',
        [ScreenName.Messages]: 'messages',
        [ScreenName.Sessions]: 'sessions',
      },
    },
    [ScreenName.SettingsStack]: {
      initialRouteName: ScreenName.Settings,
      screens: {
        [ScreenName.Settings]: { path: 'account/settings', alias: ['account/settings/delete-account'] },
        [ScreenName.SettingsSubscriptions]: 'account/settings/plans',
        [ScreenName.SettingsHelp]: 'account/settings/help',
        ...(Config.isDevBuild
          ? {
              [DevScreenName.FeatureFlags]: 'feature-flags',
              [DevScreenName.ChangeEnv]: 'change-env',
              [DevScreenName.LocalStorage]: 'local-storage',
              [DevScreenName.WhoAmI]: 'who-am-i',
              [DevScreenName.Bugsnag]: 'bugsnag',
              [DevScreenName.AssetManager]: 'asset-manager',
            }
          : {}),
      },
    },
    [ScreenName.UserAcceptInvitation]: 'messages/acceptInvitation',
    [ScreenName.ChannelNewMessage]: 'messages/to',
    [ScreenName.MessagesChannel]: 'messages/:channelId',
    [ScreenName.RedirectProjectToChannel]: 'projects/:projectId',
    [ScreenName.LibraryFolder]: 'library/folder/:folderId',
    [ScreenName.LibraryAlbum]: 'library/album/:albumId',
    ...(Config.isDevBuild
      ? { [DevScreenName.CatalogueStack]: { screens: { [DevScreenName.Catalogue]: 'catalogue' } } }
      : {}),
  },
};

/** The other screens live on what the one beneath them holds. They show its address, and a reload returns to it. */
function withAddress<State extends { index?: number; routes: Route[] }>(state: State): State {
  const routes = state.routes.filter(({ name }) => name in config.screens);
  // A back button asks for the address of one route alone.
  return [0, state.routes.length].includes(routes.length)
    ? state
    : { ...state, routes, index: routes.length - 1 };
}

export const linking: LinkingOptions<ParamListBase> = {
  prefixes: ['tavro://', ...Config.appDeepLinkDomains],
  // The container's type knows no nested navigators.
  config: config as LinkingOptions<ParamListBase>['config'],
  // The container's own gives up after 150 ms, which a slow phone spends on its first drawing.
  getInitialURL: getLaunchURL,
  getStateFromPath(path, options) {
    const topTab = TopTabs.find((candidate) => candidate.path === path);
    if (topTab) {
      const { tab, name, isFirst } = topTab;
      return homeOn({ name: tab, ...(isFirst ? {} : { state: { routes: [{ name }] } }) });
    }
    if (path === '/projects') return homeOn(tabRoute('messages'));
    if (path.startsWith(StoreRedirectPath)) {
      const query = new URL(path, Config.appDeepLinkDomains[0]).searchParams;
      return homeOn(tabRoute(query.get('tab'), query.get('screen')));
    }
    const state = getStateFromPath(path, options);
    const route = state && findFocusedRoute(state);
    if (route) holdMailedLink(path, route);
    return state;
  },
  getPathFromState(shown, options) {
    const state = withAddress(shown);
    const { name } = findFocusedRoute(state) ?? {};
    if (name === ScreenName.SettingsStack) return SettingsPath;
    if (name === ScreenName.Releases) return ReleasesPath;
    if (name === ScreenName.SignIn) return getHeldPath() ?? '/';
    return TopTabs.find((topTab) => topTab.name === name)?.path ?? getPathFromState(state, options);
  },
  // A link returns to a screen that is open already, as `navigate` does.
  getActionFromState(state, options) {
    appEvents.emit(TavroInternalEvent.General.OpenedFromOutside);
    const action = getActionFromState(state, options);
    return action?.type === 'NAVIGATE'
      ? ({ ...action, payload: { ...action.payload, pop: true } } as typeof action)
      : action;
  },
};
