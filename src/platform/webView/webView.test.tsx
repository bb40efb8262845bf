import type { FC } from 'react';
import { render } from '@testing-library/react-native';
import { WebView as NativeWebView, type WebViewProps } from 'react-native-webview';

jest.unmock('#/platform/webView');
jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const mockStorage = { clear: jest.fn() };
jest.mock('expo', () => ({ requireNativeModule: () => mockStorage }));

const { WebView } = jest.requireActual<typeof import('.')>('./index');

function open(onShouldStartLoadWithRequest = jest.fn(() => false)) {
  const handlers = { onMessage() {}, onError() {}, onHttpError() {}, onShouldStartLoadWithRequest };
  return render(<WebView uri="" userAgent="" scriptBeforeContent="" isDebuggable={false} {...handlers} />);
}

test('a navigation as Android reports it reaches the gate as one of the top frame', () => {
  const gate = jest.fn(() => false);
  const url = 'https://elsewhere.example/';
  open(gate);
  const { onShouldStartLoadWithRequest } = jest.mocked(NativeWebView as unknown as FC<WebViewProps>).mock
    .lastCall![0];
  expect(onShouldStartLoadWithRequest!({ url, lockIdentifier: 1 } as never)).toBe(false);
  expect(gate).toHaveBeenCalledWith({ url, isTopFrame: true });
});

test('a view finds nothing that former ones stored, and takes nothing from one that is open beneath', () => {
  const clears = () => mockStorage.clear.mock.calls.length;
  const [before, lower] = [clears(), open()];
  expect(clears()).toBe(before + 1);
  const upper = open();
  expect(clears()).toBe(before + 1);
  upper.unmount();
  lower.unmount();
  open();
  expect(clears()).toBe(before + 2);
});
