/** Each is a request of the page, answered once. Answers carry no id: they are matched by their kind. */
export const TavroMobileEventType = {
  AuthInit: 'AuthInit',
  AuthIsAuthenticated: 'AuthIsAuthenticated',
  AuthGetAccessToken: 'AuthGetAccessToken',
  InitCompleted: 'InitCompleted',
  InitFailed: 'InitFailed',
  PageDataLoaded: 'PageDataLoaded',
  PageDataLoadFailed: 'PageDataLoadFailed',
  NavigateBack: 'NavigateBack',
  NavigateToUrl: 'NavigateToUrl',
  NavigateToMobileScreen: 'NavigateToMobileScreen',
} as const;
export type TavroMobileEventType = keyof typeof TavroMobileEventType;

export const DeviceType = { Browser: 'Browser', MobileAppWebView: 'MobileAppWebView' } as const;
export type DeviceType = keyof typeof DeviceType;

/** The event on the page's window by which the application speaks. */
export const PageEventName = 'react-native-message';

export type Envelope = { type?: string; data?: unknown };
export type Answer = { resolve?: unknown; reject?: string };

export const requestType = (kind: TavroMobileEventType) => `request:${kind}`;
export const responseType = (kind: string) => `response:${kind}`;
