// The other side of the bridge. The local service bundles it without the application's `#/`.
import {
  PageEventName,
  requestType,
  responseType,
  type Answer,
  type Envelope,
  type TavroMobileEventType,
} from '../../identity/webview/protocol';

export type PageLogger = Record<'info' | 'error', (message: string, details?: object) => void>;
type HostedWindow = { ReactNativeWebView?: { postMessage(text: string): void } };

/**
 * How long a page waits for the application before its request fails.
 */
const AnswerWithinMs = 5000;

/**
 * Lets a caller tell silence from a refusal, which arrives as a plain `Error`.
 */
export class TimeoutError extends Error {}

function listen(type: string, handler: (data: unknown) => void) {
  const onEvent = (event: Event) => {
    // All messages share one DOM event name, so the type inside `detail` decides who is meant. An
    // event without detail is ignored.
    const { detail } = event as CustomEvent<Envelope | null>;
    if (detail?.type === type) handler(detail.data);
  };
  window.addEventListener(PageEventName, onEvent);
  return () => window.removeEventListener(PageEventName, onEvent);
}

export const listenToMobileEventFromWebView = (
  kind: TavroMobileEventType,
  handler: (data: unknown) => void,
) => listen(requestType(kind), handler);

/**
 * Requests carry no id and are matched with answers by kind alone, so two pending requests of one
 * kind are both settled by the first answer.
 */
export const sendWebViewEventToMobile = (kind: TavroMobileEventType, data?: unknown, logger?: PageLogger) =>
  new Promise<unknown>((resolve, reject) => {
    const timer = setTimeout(() => {
      stopListening();
      const error = new TimeoutError(`Timeout waiting for mobile event response: ${kind}`);
      logger?.error(error.message);
      reject(error);
    }, AnswerWithinMs);

    // Listening begins before the request is posted, so that even an immediate answer is heard.
    const stopListening = listen(responseType(kind), (received) => {
      // The first answer ends both timer and listener, so the timeout cannot be logged after a
      // success.
      clearTimeout(timer);
      stopListening();
      const answer = received as Answer;
      // What a page logs may be forwarded to the remote log.
      const details = kind === 'AuthGetAccessToken' ? {} : { data: answer };
      logger?.info('Received response from mobile', { eventType: responseType(kind), ...details });
      if (answer.reject) reject(new Error(answer.reject));
      else resolve(answer.resolve);
    });

    logger?.info('Sending request to mobile', { eventType: requestType(kind), data });
    // Outside the application there is no `ReactNativeWebView`: nothing is sent, and the promise
    // rejects after five seconds.
    (window as HostedWindow).ReactNativeWebView?.postMessage(
      JSON.stringify({ type: requestType(kind), data }),
    );
  });
