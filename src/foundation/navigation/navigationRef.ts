import { CommonActions, createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import type { AnyScreenName } from './screenNames';

/** Features declare their screens' parameters by extending `ReactNavigation.RootParamList`. */
export type ParamsOf<Name> = Name extends keyof ReactNavigation.RootParamList
  ? ReactNavigation.RootParamList[Name]
  : object | undefined;

export const navigationRef = createNavigationContainerRef<ParamListBase>();

const popInside = (params: object | undefined): object | undefined =>
  params && 'screen' in params
    ? { ...params, pop: true, params: popInside((params as { params?: object }).params) }
    : params;

/** Opens a screen. If it is already in its stack, returns to it and closes what lies above. */
export function navigate<Name extends AnyScreenName>(name: Name, params?: ParamsOf<Name>) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(
    CommonActions.navigate(name, popInside(params as object | undefined), { pop: true }),
  );
}
