import Constants from 'expo-constants';
import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './types';

export const getWebViewUserAgent = () => Constants.getWebViewUserAgentAsync();

export function WebView({
  ref,
  uri,
  scriptBeforeContent,
  isDebuggable,
  onError,
  onHttpError,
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
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
      webviewDebuggingEnabled={isDebuggable}
      // Otherwise the library hands other schemes and new windows to the system without asking the caller.
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      onError={({ nativeEvent }) => onError(nativeEvent)}
      onHttpError={({ nativeEvent }) => onHttpError(nativeEvent)}
      style={{ backgroundColor: 'transparent' }}
    />
  );
}
