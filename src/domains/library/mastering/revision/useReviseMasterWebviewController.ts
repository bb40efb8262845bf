import { useApolloClient } from '@apollo/client/react';
import {
  getTavroMobileEventRequest,
  requestType,
  sendEmptyResponseEventToWebView,
  useWebViewInit,
  type WebViewMessageEvent,
  type WebViewRef,
} from '#/identity/webview';
import { refetchPendingItems } from '../../pending';
import { useCloseModal } from '../useCloseModal';

const RevisionPagePattern = /library\/master-revision\//;

export function useReviseMasterWebviewController({ webViewRef }: { webViewRef: WebViewRef }) {
  const { state, actions: bridge } = useWebViewInit({ name: 'useReviseMasterWebviewController', webViewRef });
  const client = useApolloClient();
  const goBack = useCloseModal();

  async function onMessage({ nativeEvent: { data } }: WebViewMessageEvent) {
    if (await bridge.handleInitAndErrorEvents(data)) return;
    const type = getTavroMobileEventRequest(data)?.type;
    if (type !== requestType('NavigateBack')) return;
    sendEmptyResponseEventToWebView(type, webViewRef);
    void refetchPendingItems(client);
    goBack();
  }

  return {
    state,
    actions: {
      onError: bridge.onError,
      onMessage,
      onShouldStartLoadWithRequest: bridge.getOnShouldStartLoadWithRequestHandler(RevisionPagePattern),
      goBack,
      reload: bridge.reload,
    },
  };
}
