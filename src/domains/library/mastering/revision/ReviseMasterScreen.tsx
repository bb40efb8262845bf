import { useRef, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { GenericErrorView, Loading, palette } from '#/designsystem';
import { Config } from '#/foundation/config';
import type { ScreenProps } from '#/foundation/navigation';
import { TavroAppWebview, type WebViewHandle } from '#/identity/webview';
import { useReviseMasterWebviewController } from './useReviseMasterWebviewController';

const RevisionWebViewErrorState = (
  buttons: Pick<ComponentProps<typeof GenericErrorView>, 'onPressRetry' | 'secondaryButton'>,
) => (
  <View style={styles.overlay}>
    <GenericErrorView {...buttons} />
  </View>
);

const RevisionWebViewLoadingState = () => (
  <Animated.View exiting={FadeOut.duration(500)} style={styles.overlay}>
    <Loading strokeColor={palette.neutral[100]} />
  </Animated.View>
);

export function ReviseMasterScreen({ route }: ScreenProps<'ReviseMasterScreen'>) {
  const webViewRef = useRef<WebViewHandle>(null);
  const { state, actions } = useReviseMasterWebviewController({ webViewRef });
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <TavroAppWebview
        ref={webViewRef}
        pathname={`/library/master-revision/${encodeURIComponent(route.params.assetId)}`}
        debug={Config.isDevBuild}
        onError={actions.onError}
        onMessage={actions.onMessage}
        onShouldStartLoadWithRequest={actions.onShouldStartLoadWithRequest}
      />
      {!!state.error && (
        <RevisionWebViewErrorState
          onPressRetry={actions.reload}
          secondaryButton={{ title: 'Cancel', onPress: actions.goBack }}
        />
      )}
      {state.isLoading && <RevisionWebViewLoadingState />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.neutral[1000] },
  overlay: { position: 'absolute', inset: 0, backgroundColor: palette.neutral[1000] },
});
