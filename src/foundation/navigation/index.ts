export { navigate, navigationRef, type ParamsOf } from './navigationRef';
export { onScreenReplaced } from './onScreenReplaced';
export { renderScreens } from './renderScreens';
export type { ScreenEntry, ScreenProps, TabEntry } from './screenEntry';
export { DevScreenName, ScreenName, type AnyScreenName } from './screenNames';
export { getUrlEncodedParams } from './getUrlEncodedParams';
export * from './routeAddress';
export { useRouteOutsideOfTheRouteProvider } from './useRouteOutsideOfTheRouteProvider';
