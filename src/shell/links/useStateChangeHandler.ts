import type { NavigationState, PartialState } from '@react-navigation/native';
import { useRef } from 'react';
import { ignoreSecondTap } from '#/designsystem';
import { getAnalytics } from '#/foundation/analytics';
import { EventIds, log } from '#/foundation/logging';
import { getHrefFromRoute, getTitleFromRoute, navigationRef } from '#/foundation/navigation';

/** No longer than a double tap takes: a finger may begin to scroll a new screen where it has opened it. */
const DoubleTapMs = 300;

function updateAnalyticsPage(name = '') {
  const { pathname: path, search, href: url } = getHrefFromRoute();
  getAnalytics().updatePageProperties({
    language: 'en',
    name,
    path,
    referrer: '',
    search,
    title: getTitleFromRoute(),
    url,
  });
}

/** How many screens lie beneath the one in front. */
function depthOf(state?: NavigationState | PartialState<NavigationState>): number {
  if (!state) return 0;
  const { type, index = 0, routes } = state;
  return (type === 'stack' ? index : 0) + depthOf(routes[index]?.state);
}

export function useStateChangeHandler() {
  const lastName = useRef<string>(undefined);
  const lastDepth = useRef(0);

  function setRouteName() {
    lastDepth.current = depthOf(navigationRef.getRootState());
    lastName.current = navigationRef.getCurrentRoute()?.name;
    updateAnalyticsPage(lastName.current);
  }

  function onStateChange() {
    // The second half of a double tap on a row would press whatever the screen that it opened has in that place.
    if (depthOf(navigationRef.getRootState()) > lastDepth.current) ignoreSecondTap(DoubleTapMs);
    const route = navigationRef.getCurrentRoute();
    if (route?.name !== lastName.current) {
      log.debug(
        `Router - Route updated from ${lastName.current} to ${route?.name}`,
        EventIds.RouteUpdated,
        route?.params,
      );
    }
    setRouteName();
  }

  return { setRouteName, onStateChange };
}
