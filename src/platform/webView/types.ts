import type { Ref } from 'react';

export type WebViewHandle = { injectJavaScript(script: string): void; reload(): void };

/** `url` is the address, or at least the origin, of the frame that sent the message. */
export type WebViewMessageEvent = { nativeEvent: { data: string; url: string } };
export type WebViewLoadError = { description: string; statusCode?: number };
export type WebViewNavigationRequest = { url: string; isTopFrame: boolean };

/** A page that fills its container. Nothing that it stores is there when the next one opens. */
export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  uri: string;
  userAgent: string;
  scriptBeforeContent: string;
  isDebuggable: boolean;
  onMessage: (event: WebViewMessageEvent) => void;
  onError: (error: WebViewLoadError) => void;
  onHttpError: (error: WebViewLoadError) => void;
  onShouldStartLoadWithRequest: (request: WebViewNavigationRequest) => boolean;
};
