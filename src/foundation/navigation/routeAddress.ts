/*
 * Derives an address, a title and an application area from the current navigation state, for use
 * in logs and analytics. Everything is read from `navigationRef` at the moment of the call and
 * nothing is stored. Before the container is ready each function gives a fallback, so callers may
 * ask at any time.
 */
import { AnalyticsApplication } from '#/foundation/analytics/vocabulary';
import { toKebabCase } from '#/foundation/text';
import { getUrlEncodedParams } from './getUrlEncodedParams';
import { navigationRef } from './navigationRef';
import { ScreenAreas } from './screenAreas';
import type { AnyScreenName } from './screenNames';

type RouteAddress = { pathname: string; search: string; href: string };

const focusedRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** Compared before and after a wait, it tells whether the user is still on the same screen. */
export const currentRouteKey = () => focusedRoute()?.key;

/** The root stack's routes and the focused one. The navigators between them don't appear. */
export function getPathnameFromRoute() {
  if (!navigationRef.isReady()) return '';
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
  const focused = focusedRoute()?.name;
  // With `Home` as the only root route and `Library` focused inside it, the names become
  // `home/library`. A focused route that is itself the last root route isn't added twice.
  if (focused && focused !== names.at(-1)) names.push(focused);
  return names.map(toKebabCase).join('/');
}

export function getHrefFromRoute(): RouteAddress {
  if (!navigationRef.isReady()) return { pathname: '', search: '', href: 'tavro://initializing' };
  const pathname = getPathnameFromRoute();
  // Only the focused route's parameters are used; those of the routes beneath it don't appear.
  const query = getUrlEncodedParams(focusedRoute()?.params ?? {});
  const search = query ? `?${query}` : '';
  return { pathname, search, href: `tavro://${pathname}${search}` };
}

export function getTitleFromRoute() {
  if (!navigationRef.isReady()) return '';
  return (navigationRef.getCurrentOptions() as { title?: string } | undefined)?.title ?? '';
}

export function getApplicationNameFromRoute(): AnalyticsApplication {
  const name = focusedRoute()?.name;
  // Covers the time before navigation is ready, when no route has a name.
  if (!name) return AnalyticsApplication.Account;
  // A screen missing from `ScreenAreas` throws, so each one that can be focused needs an entry
  // there. Inherited names such as `constructor` don't count as entries.
  if (!Object.hasOwn(ScreenAreas, name)) throw new Error(`Missing analytics route name case: ${name}`);
  return ScreenAreas[name as AnyScreenName];
}
