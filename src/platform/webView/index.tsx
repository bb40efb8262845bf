import { requireNativeModule } from 'expo';
import Constants from 'expo-constants';
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './types';

export const getWebViewUserAgent = () => Constants.getWebViewUserAgentAsync();

const storage = requireNativeModule<{ clear(): void }>('TavroWebStorage');
let openViews = 0;

/** Android's private mode forgets cookies and the cache, but not this. All views share it, so it goes before the first. */
function useEmptyStorage() {
  useLayoutEffect(() => {
    if (!openViews++) storage.clear();
    return () => {
      openViews--;
    };
  }, []);
}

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
  useEmptyStorage();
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
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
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
