import { useEffect } from 'react';
import { getAnalytics } from '#/foundation/analytics';
import { Config } from '#/foundation/config';
import { EventIds, log } from '#/foundation/logging';
import { WebView } from '#/platform/webView';
import type { WebViewLoadError, WebViewMessageEvent, WebViewProps } from '#/platform/webView/types';
import { isOnWebappOrigin } from './addresses';
import { getTavroMobileEventRequest, type WebViewRef } from './bridge';
import { pageFlagsScript, restoreConsoleScript, webviewConsoleLogDebugScript } from './pageScripts';

type Props = Pick<WebViewProps, 'onMessage' | 'onError'> &
  Partial<Pick<WebViewProps, 'onShouldStartLoadWithRequest'>> & {
    ref: WebViewRef;
    pathname: string;
    debug?: boolean;
  };

const trace = (event: string, details: unknown) =>
  log.info(`[TavroAppWebview] ${event}`, EventIds.TavroAppWebviewDebug, details);

function traceConsoleLine(data: unknown) {
  const { type, log: items } = (data ?? {}) as { type?: unknown; log?: unknown };
  const level = String(type).toUpperCase();
  log.info(`[TavroAppWebview] [CONSOLE] [${level}]`, EventIds.TavroAppWebviewConsoleDebug, items);
}

/** One page of the web application, which learns here that it runs inside this one. */
export function TavroAppWebview({ ref, pathname, debug = false, ...handlers }: Props) {
  useEffect(() => {
    if (debug) trace('loading webview with debug', { pathname });
    else ref.current?.injectJavaScript(restoreConsoleScript);
  }, [debug, pathname, ref]);

  function onMessage(event: WebViewMessageEvent) {
    // Inner frames can post too, and a request may be one for the user's token.
    if (!isOnWebappOrigin(event.nativeEvent.url)) return;
    const record = debug ? getTavroMobileEventRequest(event.nativeEvent.data) : null;
    if (record?.type === 'Console') return traceConsoleLine(record.data);
    if (record) trace('onMessage', record);
    handlers.onMessage(event);
  }

  const passError = (name: string) => (event: WebViewLoadError) => {
    if (debug) trace(name, { event });
    handlers.onError(event);
  };

  return (
    <WebView
      ref={ref}
      uri={`${Config.webappUrl}${pathname}?ajs_aid=${getAnalytics().getUserAnonymousId()}`}
      userAgent="TAVROWebView/1.0"
      scriptBeforeContent={`${pageFlagsScript}${debug ? webviewConsoleLogDebugScript : ''} true;`}
      isDebuggable={debug}
      onMessage={onMessage}
      onError={passError('onError')}
      onHttpError={passError('onHttpError')}
      onShouldStartLoadWithRequest={(request) => {
        if (debug) trace('onShouldStartLoadWithRequest', request);
        return handlers.onShouldStartLoadWithRequest?.(request) ?? true;
      }}
    />
  );
}
