/*
 * Embeds a test page in the gallery and serves the requests it posts. A button picks the mode,
 * which mounts the page; its messages go to the shared init and error handler first, and what that
 * leaves is matched against two request types here. Matched requests are answered through the web
 * view ref.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, GenericErrorView, Loading, palette } from '#/designsystem';
import {
  TavroAppWebview,
  getTavroMobileEventRequest,
  openAddressFromPage,
  requestType,
  sendEmptyResponseEventToWebView,
  useWebViewInit,
  type WebViewHandle,
  type WebViewMessageEvent,
} from '#/identity/webview';
import { Row, Stage } from '../Specimens';

function HostedPage({ mode, onClose }: { mode: string; onClose: () => void }) {
  const webViewRef = useRef<WebViewHandle>(null);
  const { state, actions } = useWebViewInit({ name: 'EmbeddedPageSection', webViewRef });

  async function onMessage({ nativeEvent }: WebViewMessageEvent) {
    // A truthy result means the hook has dealt with the event, so it is not matched again below.
    if (await actions.handleInitAndErrorEvents(nativeEvent.data)) return;
    // The empty object stands in when no request can be read; type is then undefined and the
    // handler returns without a reply.
    const { type, data } = getTavroMobileEventRequest(nativeEvent.data) ?? {};
    if (type === requestType('NavigateToUrl')) await openAddressFromPage(String(data));
    else if (type === requestType('NavigateBack')) onClose();
    else return;
    // Reached by the two matched types alone. For NavigateToUrl the reply waits until the opening
    // has settled.
    sendEmptyResponseEventToWebView(type, webViewRef);
  }

  // The web view stays mounted under the cover, so it can go on loading while hidden. Loading wins
  // over an error left from before.
  return (
    <Stage height={680}>
      <TavroAppWebview
        ref={webViewRef}
        pathname={`/bridge-test/${mode}`}
        debug={state.debug}
        onMessage={(event) => void onMessage(event)}
        onError={actions.onError}
        onShouldStartLoadWithRequest={actions.getOnShouldStartLoadWithRequestHandler(/bridge-test\//)}
      />
      {(state.isLoading || !!state.error) && (
        <View style={styles.cover}>
          {state.isLoading ? (
            <Loading />
          ) : (
            <GenericErrorView
              onPressRetry={actions.reload}
              secondaryButton={{ title: 'Cancel', onPress: onClose }}
            />
          )}
        </View>
      )}
    </Stage>
  );
}

/** The local service's test page, which has a button for every request of the bridge. */
export function EmbeddedPageSection() {
  // Undefined means that no page is open. The mode is also the key, so going from first to silent
  // mounts a fresh page with fresh state.
  const [mode, setMode] = useState<string>();
  return (
    <>
      <Row>
        <Button title="Open the test page" variant="secondary" onPress={() => setMode('first')} />
        <Button title="Open a silent page" variant="secondary" onPress={() => setMode('silent')} />
      </Row>
      {mode && <HostedPage key={mode} mode={mode} onClose={() => setMode(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, backgroundColor: palette.neutral[1000] },
});
