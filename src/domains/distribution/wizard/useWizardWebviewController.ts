import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { showFailure } from '#/designsystem';
import { appEvents, TavroInternalEvent } from '#/foundation/events';
import { navigate, ScreenName } from '#/foundation/navigation';
import { isWebAddress } from '#/foundation/web/openOutside';
import {
  getTavroMobileEventRequest,
  requestType,
  sendEmptyResponseEventToWebView,
  useWebViewInit,
  type WebViewMessageEvent,
  type WebViewRef,
} from '#/identity/webview';
import { hardwareBack } from '#/platform/hardwareBack';
import { openURL } from '#/platform/links';
import { DistributionInternalEvent, type UpdatedRelease } from '../events';

const WizardPagePattern = /releases\/wizard\//;

const announceUpdate = (release: UpdatedRelease) =>
  appEvents.emit(DistributionInternalEvent.HasUpdatedRelease, release);

async function handOver(address: unknown) {
  const isOpened =
    isWebAddress(address) &&
    (await openURL(address).then(
      () => true,
      () => false,
    ));
  if (!isOpened) showFailure();
  return isOpened;
}

function openScreen(target: unknown) {
  const { screen, params } = (target ?? {}) as { screen: ScreenName; params?: unknown };
  if (Object.hasOwn(ScreenName, screen))
    navigate(screen, (params && typeof params === 'object' ? params : {}) as never);
}

export function useWizardWebviewController({
  webViewRef,
  releaseId,
}: {
  webViewRef: WebViewRef;
  releaseId: string;
}) {
  const { state, actions: bridge } = useWebViewInit({ name: 'useWizardWebviewController', webViewRef });
  const navigation = useNavigation();
  // A browser's back button can't be blocked, and leaves without a word from the page.
  useEffect(() => hardwareBack.onHistoryStep(() => announceUpdate({ releaseId })), [releaseId]);
  // So may a link or a notification.
  useEffect(
    () => appEvents.on(TavroInternalEvent.General.OpenedFromOutside, () => announceUpdate({ releaseId })),
    [releaseId],
  );

  function goBack() {
    if (navigation.isFocused()) navigation.goBack();
  }

  async function onMessage({ nativeEvent: { data: text } }: WebViewMessageEvent) {
    if (await bridge.handleInitAndErrorEvents(text)) return;
    const { type, data } = getTavroMobileEventRequest(text) ?? {};
    switch (type) {
      case requestType('NavigateBack'):
        announceUpdate({ releaseId });
        goBack();
        break;
      case requestType('NavigateToUrl'):
        if (!(await handOver(data))) return;
        break;
      case requestType('NavigateToMobileScreen'):
        announceUpdate({ releaseId });
        openScreen(data);
        break;
      default:
        return;
    }
    sendEmptyResponseEventToWebView(type, webViewRef);
  }

  return {
    state,
    actions: {
      onError: bridge.onError,
      onMessage,
      onShouldStartLoadWithRequest: bridge.getOnShouldStartLoadWithRequestHandler(WizardPagePattern),
      goBack,
      reload: bridge.reload,
    },
  };
}
