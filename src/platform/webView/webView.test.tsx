import { runInNewContext } from 'node:vm';
import { render } from '@testing-library/react-native';
import { WebView as NativeWebView, type WebViewProps } from 'react-native-webview';

jest.unmock('#/platform/webView');
jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const { WebView } = jest.requireActual<typeof import('.')>('./index');

function mount(onShouldStartLoadWithRequest = jest.fn(() => false)) {
  const handlers = { onMessage() {}, onError() {}, onHttpError() {}, onShouldStartLoadWithRequest };
  render(<WebView uri="" userAgent="" scriptBeforeContent="" isDebuggable={false} {...handlers} />);
  return (NativeWebView as unknown as jest.Mock<null, [WebViewProps]>).mock.lastCall![0];
}

test('a navigation as Android reports it reaches the gate as one of the top frame', () => {
  const gate = jest.fn(() => false);
  const url = 'https://elsewhere.example/';
  expect(mount(gate).onShouldStartLoadWithRequest!({ url, lockIdentifier: 1 } as never)).toBe(false);
  expect(gate).toHaveBeenCalledWith({ url, isTopFrame: true });
});

test("a view's first page finds nothing that an earlier view stored, and its second keeps what the first did", () => {
  const script = mount().injectedJavaScriptBeforeContentLoaded!;
  const localStorage = new Map([['draft', 'of the former user']]);
  function openView() {
    const session = new Map<string, string>();
    const sessionStorage = { getItem: session.get.bind(session), setItem: session.set.bind(session) };
    return (...scripts: string[]) =>
      runInNewContext(script, { localStorage, sessionStorage, document: { scripts } });
  }
  const openPage = openView();
  openPage();
  localStorage.set('step', '2');
  openPage();
  expect([...localStorage.keys()]).toEqual(['step']);

  // As an old web view does it: the page has begun to store.
  const openPageLate = openView();
  openPageLate('page.js');
  openPageLate();
  expect([...localStorage.keys()]).toEqual(['step']);
});
