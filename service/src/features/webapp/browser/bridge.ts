// Runs in the pages, where it is the global `tavro`. `npm run generate` bundles it.
import { MobileAppWebViewAuthProvider } from '../../../../../src/webPages/auth/MobileAppWebViewAuthProvider';
import { sendWebViewEventToMobile } from '../../../../../src/webPages/bridge/mobileEvents';
import { TavroMobileEventType } from '../../../../../src/identity/webview/protocol';
import { actAsWebView } from './frameShim';

const AnswerWithinMs = 30_000;

const apiUrl = document.currentScript?.dataset.api ?? '';
const auth = new MobileAppWebViewAuthProvider(console);

export { TavroMobileEventType };

export const ready = parent === window ? Promise.resolve() : actAsWebView();

export const send = (kind: TavroMobileEventType, data?: unknown) =>
  sendWebViewEventToMobile(kind, data, console);

/** Runs an operation as the application's user, and gives its data. */
export async function graphql(query: string, variables?: object) {
  const operationName = /^\s*(?:query|mutation)\s+(\w+)/.exec(query)?.[1];
  const response = await fetch(apiUrl, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', authorization: `Bearer ${await auth.getAccessToken()}` },
    body: JSON.stringify({ query, operationName, variables }),
    signal: AbortSignal.timeout(AnswerWithinMs),
  });
  const { data, errors } = (await response.json()) as { data?: unknown; errors?: { message: string }[] };
  if (errors || !data)
    throw new Error(errors?.[0]?.message ?? `The service answered with ${response.status}`);
  return data;
}

/** Signs in through the application, runs the page's own `load`, and reports how that went. */
export async function start(load: () => unknown) {
  await ready;
  try {
    await auth.init();
    await send('InitCompleted');
    await load();
    await send('PageDataLoaded');
  } catch (error) {
    await send('PageDataLoadFailed', String(error));
  }
}
