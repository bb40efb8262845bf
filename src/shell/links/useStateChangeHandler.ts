import { useRef } from 'react';
import { getAnalytics } from '#/foundation/analytics';
import { EventIds, log } from '#/foundation/logging';
import { getHrefFromRoute, getTitleFromRoute, navigationRef } from '#/foundation/navigation';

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

export function useStateChangeHandler() {
  const lastName = useRef<string>(undefined);

  function setRouteName() {
    lastName.current = navigationRef.getCurrentRoute()?.name;
    updateAnalyticsPage(lastName.current);
  }

  function onStateChange() {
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
