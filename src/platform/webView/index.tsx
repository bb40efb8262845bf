import Constants from 'expo-constants';
import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './types';

export const getWebViewUserAgent = () => Constants.getWebViewUserAgentAsync();

// Android's private mode forgets cookies and the cache, but not this. The session storage is the view's own.
// An old web view may run this late, when the page's scripts have begun to store.
const startWithEmptyStorage = `try {
  if (!sessionStorage.getItem('tavro.view') && !document.scripts.length) localStorage.clear();
  sessionStorage.setItem('tavro.view', 'started');
} catch (error) { /* An error page has no storage. */ }`;

export function WebView({
  ref,
  uri,
  scriptBeforeContent,
  isDebuggable,
  onError,
  onHttpError,
  onShouldStartLoadWithRequest,
  ...rest
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
    reload: () => view.current?.reload(),
  }));

  return (
    <NativeWebView
      {...rest}
      ref={view}
      source={{ uri }}
      incognito
      hideKeyboardAccessoryView
      injectedJavaScriptBeforeContentLoaded={`${startWithEmptyStorage}\n${scriptBeforeContent}`}
      webviewDebuggingEnabled={isDebuggable}
      // Otherwise the library hands other schemes and new windows to the system without asking the caller.
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      // Whatever its types say, Android sends no `isTopFrame`. It never asks about an inner frame's web pages.
      onShouldStartLoadWithRequest={({ url }) => onShouldStartLoadWithRequest({ url, isTopFrame: true })}
      // The hosting screen shows the error; the library would draw its own on white.
      renderError={() => <></>}
      onError={({ nativeEvent }) => onError(nativeEvent)}
      onHttpError={({ nativeEvent }) => onHttpError(nativeEvent)}
      style={{ backgroundColor: 'transparent' }}
    />
  );
}
