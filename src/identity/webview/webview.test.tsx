import { runInNewContext } from 'node:vm';
import { act, renderAsync } from '@testing-library/react-native';
import { createRef } from 'react';
import { Config } from '#/foundation/config';
import { openURL } from '#/platform/links';
import { WebView } from '#/platform/webView';
import type { WebViewHandle } from '#/platform/webView/types';
import { connectToService } from '#/testing/renderWithService';
import { sendWebViewEventToMobile } from '#/webPages/bridge/mobileEvents';
import { getOnShouldStartLoadWithRequestHandler } from './addresses';
import { TavroAppWebview } from './TavroAppWebview';
import { useWebViewInit } from './useWebViewInit';

jest.mock('#/platform/links', () => ({ openURL: jest.fn(async () => {}) }));
jest.mock('#/platform/webView', () => ({ WebView: jest.fn(() => null) }));

const Webapp = Config.webappUrl;
const Elsewhere = 'https://elsewhere.example';

beforeEach(() => jest.clearAllMocks());
afterEach(() => jest.useRealTimers());

test.each([
  [`${Webapp}/releases/wizard/7?step=2`, 'inside'],
  [`${Webapp}/account?next=releases/wizard/`, 'outside'],
  [`${Webapp}/releases/wizard/../../account`, 'outside'],
  [`${Webapp}@elsewhere.example/releases/wizard/`, 'outside'],
  [`${Elsewhere}/releases/wizard/`, 'outside'],
  ['mailto:help@example.com', 'outside'],
  ['tel:123', 'outside'],
  ['intent://releases/wizard/#Intent;end', 'nowhere'],
  ['javascript:alert(1)', 'nowhere'],
  ['tavro://account/settings/delete-account', 'nowhere'],
  ['no address', 'nowhere'],
])('%s opens %s', (url, where) => {
  const gate = getOnShouldStartLoadWithRequestHandler(/releases\/wizard\//);
  expect(gate({ url, isTopFrame: true })).toBe(where === 'inside');
  expect(jest.mocked(openURL).mock.calls).toEqual(where === 'outside' ? [[url]] : []);
});

/** The host, and the pages' own library in front of a window that runs what the host injects. */
async function openPage() {
  const { wrapper, auth } = connectToService();
  const webViewRef = createRef<WebViewHandle>();
  const onInit = jest.fn<void, [ReturnType<typeof useWebViewInit>]>();
  function Screen() {
    const init = useWebViewInit({ name: 'test', webViewRef });
    onInit(init);
    const { onError, handleInitAndErrorEvents } = init.actions;
    return (
      <TavroAppWebview
        ref={webViewRef}
        pathname="/page"
        onError={onError}
        onMessage={({ nativeEvent }) => void handleInitAndErrorEvents(nativeEvent.data)}
      />
    );
  }
  await renderAsync(<Screen />, { wrapper });

  const origins = { sender: Webapp, shown: Webapp };
  const listeners = new Set<(event: unknown) => void>();
  const postMessage = (data: string) =>
    jest.mocked(WebView).mock.lastCall![0].onMessage({ nativeEvent: { data, url: origins.sender } });
  Object.assign(window, {
    ReactNativeWebView: { postMessage },
    addEventListener: (_: string, listener: () => void) => listeners.add(listener),
    removeEventListener: (_: string, listener: () => void) => listeners.delete(listener),
  });
  webViewRef.current = {
    reload: jest.fn(),
    injectJavaScript: (script) =>
      void runInNewContext(script, {
        location: { origin: origins.shown },
        window: { dispatchEvent: (event: unknown) => listeners.forEach((listener) => listener(event)) },
        CustomEvent: function (_: string, init: object) {
          return init;
        },
      }),
  };
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });

  async function send(...request: Parameters<typeof sendWebViewEventToMobile>) {
    let outcome: unknown;
    await act(async () => {
      const answer = sendWebViewEventToMobile(...request).catch((error: Error) => error.message);
      await jest.advanceTimersByTimeAsync(5000);
      outcome = await answer;
    });
    return outcome;
  }
  return { auth, origins, send, init: () => onInit.mock.lastCall![0] };
}

test('the token goes to the web application alone, and never into its log', async () => {
  const { origins, send } = await openPage();
  const logger = { info: jest.fn(), error: jest.fn() };
  expect(await send('AuthGetAccessToken', undefined, logger)).toBe('access-token');
  expect(JSON.stringify(logger.info.mock.calls)).not.toContain('access-token');

  const unanswered = 'Timeout waiting for mobile event response: AuthGetAccessToken';
  Object.assign(origins, { sender: Elsewhere, shown: Webapp });
  expect(await send('AuthGetAccessToken')).toBe(unanswered);
  Object.assign(origins, { sender: Webapp, shown: Elsewhere });
  expect(await send('AuthGetAccessToken')).toBe(unanswered);
});

test.each([
  ['getAccessToken called but user is not authenticated', async () => null],
  ['Network request failed', () => Promise.reject(new TypeError('Network request failed'))],
])('without a token, page and host both fail with "%s"', async (message, getAccessToken) => {
  const { auth, send, init } = await openPage();
  auth.getAccessToken.mockImplementation(getAccessToken);
  expect(await send('AuthGetAccessToken')).toBe(message);
  expect(init().state).toMatchObject({ isLoading: false, error: { message } });
});

test('a failure report without data is still an error; a reload is traced until the page has loaded', async () => {
  const { send, init } = await openPage();
  await send('InitFailed');
  expect(init().state).toEqual({ isLoading: false, error: expect.any(Error), debug: false });

  act(init().actions.reload);
  await send('InitCompleted');
  expect(init().state).toEqual({ isLoading: true, error: undefined, debug: true });
  await send('PageDataLoaded');
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(init().state).toEqual({ isLoading: false, error: undefined, debug: false });
});

test('a page that is loaded again after its failure gets no token that may have been refused', async () => {
  const { auth, send, init } = await openPage();
  await send('AuthGetAccessToken');
  await send('PageDataLoadFailed', 'Not signed in');
  act(init().actions.reload);
  await send('AuthGetAccessToken');
  expect(auth.getAccessToken.mock.calls).toEqual([[undefined], ['access-token']]);
});

test.each(['no JSON', 'null', '7', '{"type":"request:NavigateBack"}'])(
  'the message %s is left to the screen',
  async (text) => {
    const { init } = await openPage();
    expect(await init().actions.handleInitAndErrorEvents(text)).toBe(false);
  },
);
