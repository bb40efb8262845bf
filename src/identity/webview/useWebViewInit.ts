import { useEffect, useRef, useState } from 'react';
import { EventIds, log } from '#/foundation/logging';
import type { WebViewLoadError } from '#/platform/webView/types';
import { useAuth } from '../auth/AuthContext';
import { getOnShouldStartLoadWithRequestHandler } from './addresses';
import {
  getTavroMobileEventRequest,
  sendEmptyResponseEventToWebView,
  sendMobileResponseErrorEventToWebView,
  sendMobileResponseEventToWebView,
  type WebViewRef,
} from './bridge';
import { requestType } from './protocol';

/** `error` is an error of ours, or whatever the page sent with its failure report. */
type PageState = { isLoading: boolean; error: unknown; debug: boolean };

const LoadTimeoutMs = 20_000;
const NotAuthenticated = 'getAccessToken called but user is not authenticated';

const failed = (error: unknown) => (state: PageState) => ({ ...state, isLoading: false, error });

/** The state of a screen that hosts a page, and the answers that every page needs. */
export function useWebViewInit({ name, webViewRef }: { name: string; webViewRef: WebViewRef }) {
  const { userProfile, getAccessToken } = useAuth();
  const [state, setState] = useState<PageState>({ isLoading: true, error: undefined, debug: false });
  const givenToken = useRef<string>(undefined);
  /** A page that failed doesn't say whether its token was refused, as after the account is deleted elsewhere. */
  const doubtedToken = useRef<string>(undefined);

  useEffect(() => {
    if (!state.isLoading) return undefined;
    const timer = setTimeout(() => {
      log.warn(`[${name}] Loading timed out`, EventIds.WebviewLoadTimeoutError);
      setState(failed(new Error('Loading timed out')));
    }, LoadTimeoutMs);
    return () => clearTimeout(timer);
  }, [state.isLoading, name]);

  function onError(error: WebViewLoadError) {
    const { statusCode, description } = error;
    log.error(`[${name}] onError`, EventIds.WebviewLoadError, error, { statusCode, description });
    setState(failed(new Error(description)));
  }

  function reload() {
    if (!webViewRef.current)
      return log.error(
        `[${name}] reload was called but webview ref is not set`,
        EventIds.WebviewMessageHandlerTrace,
      );
    doubtedToken.current = givenToken.current;
    setState({ isLoading: true, error: undefined, debug: true });
    webViewRef.current.reload();
  }

  function refuseToken(error: Error) {
    log.error(`[${name}] ${error.message}`, EventIds.WebViewAuthGetAccessTokenFailed, error);
    setState(failed(error));
    sendMobileResponseErrorEventToWebView('AuthGetAccessToken', error.message, webViewRef);
  }

  function answerToken(token: string | null) {
    if (!token) return refuseToken(new Error(NotAuthenticated));
    givenToken.current = token;
    sendMobileResponseEventToWebView('AuthGetAccessToken', token, webViewRef);
  }

  /** False when the message is none of the common kinds, and so the screen's own business. */
  async function handleInitAndErrorEvents(text: string) {
    const { type = '', data } = getTavroMobileEventRequest(text) ?? {};
    if (state.debug) log.info(`[${name}] onMessage`, EventIds.WebviewMessageHandlerTrace, { type });

    switch (type) {
      case requestType('AuthGetAccessToken'):
        await getAccessToken(doubtedToken.current).then(answerToken, refuseToken);
        return true;
      case requestType('AuthIsAuthenticated'):
        sendMobileResponseEventToWebView('AuthIsAuthenticated', Boolean(userProfile), webViewRef);
        return true;
      case requestType('InitFailed'):
      case requestType('PageDataLoadFailed'):
        log.error(`[${name}] onMessage`, EventIds.WebviewLoadError, undefined, { detail: data });
        setState(failed(data || new Error(type)));
        break;
      case requestType('PageDataLoaded'):
        setState((current) => ({ ...current, isLoading: false, debug: false }));
        break;
      case requestType('AuthInit'):
      case requestType('InitCompleted'):
        break;
      default:
        return false;
    }
    sendEmptyResponseEventToWebView(type, webViewRef);
    return true;
  }

  return {
    state,
    actions: { onError, reload, handleInitAndErrorEvents, getOnShouldStartLoadWithRequestHandler },
  };
}
