import type { RefObject } from 'react';
import type { WebViewHandle } from '#/platform/webView/types';
import { WebappOrigin } from './addresses';
import {
  PageEventName,
  responseType,
  type Answer,
  type Envelope,
  type TavroMobileEventType,
} from './protocol';

export type WebViewRef = RefObject<WebViewHandle | null>;

export function getTavroMobileEventRequest(text: string) {
  try {
    return JSON.parse(text) as Envelope | null;
  } catch {
    return null;
  }
}

function answer(kind: string, data: Answer, webViewRef: WebViewRef) {
  const detail = JSON.stringify({ type: responseType(kind), data });
  const dispatch = `window.dispatchEvent(new CustomEvent("${PageEventName}", { detail: ${detail} }))`;
  // By the time a token has been renewed, the view may show another page than the one that asked.
  webViewRef.current?.injectJavaScript(
    `if (location.origin === ${JSON.stringify(WebappOrigin)}) ${dispatch}; true;`,
  );
}

export const sendMobileResponseEventToWebView = (
  kind: TavroMobileEventType,
  value: unknown,
  webViewRef: WebViewRef,
) => answer(kind, { resolve: value }, webViewRef);

export const sendMobileResponseErrorEventToWebView = (
  kind: TavroMobileEventType,
  message: string,
  webViewRef: WebViewRef,
) => answer(kind, { reject: message }, webViewRef);

/** Takes the request's whole `type`, not its kind. */
export const sendEmptyResponseEventToWebView = (type: string, webViewRef: WebViewRef) =>
  answer(type.replace('request:', ''), {}, webViewRef);
