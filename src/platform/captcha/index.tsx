/*
 * Runs the captcha page in an unseen web view and turns its message into `onVerify` or `onError`.
 * A failed load, an HTTP error and a lost render process all end in the same error.
 */
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { captchaUrl, reportOutcome } from './outcome';
import type { CaptchaProps } from './types';

export function Captcha(props: CaptchaProps) {
  // Requests pass only if their address equals this string exactly, so it must keep the form that
  // the view reports.
  const uri = captchaUrl('/captcha', props);
  const failToLoad = () => props.onError(new Error('The captcha could not be loaded'));
  return (
    <View aria-hidden style={styles.invisible}>
      <WebView
        source={{ uri }}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => url === uri}
        onMessage={({ nativeEvent }) => reportOutcome(nativeEvent.data, props)}
        onError={failToLoad}
        onHttpError={failToLoad}
        onRenderProcessGone={failToLoad}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Android doesn't run the page of a view without a size.
  invisible: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
